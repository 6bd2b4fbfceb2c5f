#pragma once

#include "data/UserRacerModel.h"
#include "engine/ui/Dropdown.h"
#include "engine/ui/ScrollView.h"
#include "framework/BaseMonoBehaviour.h"
#include "ui/Choices.h"

// The player's sires as a grid of faces, in two tabs: those he has drawn or borrowed, and those he has raised. A tap
// chooses one for the purpose given by Type; a long tap opens the details.
class SireGridProperty : public BaseMonoBehaviour {
public:
    enum class Type { Breed, RecoverEnergy, RecoverEnergyElements, MenuSellSire, TutorialBreed };

    void Initialize(Type type);
    void HideSelectButtons();  // leaves only the first tab
    SireSlugSortEnum GetSortEnum() const { return ExSireSlugSortEnum::GetSortEnumFromItemString(SortButton->Option()); }

private:
    bool IsOwnTab() const { return Tabs->chosen == 2; }
    UserRacerModel::Racers FindSires() const;
    void OpenTab();
    void ShowSires(const UserRacerModel::Racers& sires);
    void ShowMarks();
    void Choose(const Row<UserRacerEntity>& sire);

    FIELD(Handle<Choices>, Tabs);
    FIELD(Handle<Dropdown>, SortButton);
    FIELD(Handle<Text>, SireCountValue);
    FIELD(Handle<Object>, MaxImage);
    FIELD(Handle<Object>, NoneGiven, NoneRaised);  // messages of an empty tab
    FIELD(Handle<ScrollView>, SireListScrollView);

    Type _type = Type::Breed;
};
