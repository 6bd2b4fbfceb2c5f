#pragma once

#include "data/UserRacerModel.h"
#include "engine/ui/Dropdown.h"
#include "engine/ui/ScrollView.h"
#include "framework/BaseMonoBehaviour.h"
#include "ui/Choices.h"

// The player's sires as a grid of faces, in two tabs: those who were drawn or lent, and those he has raised himself.
// What a tap does depends on what they are chosen for; a long one opens their details.
class SireGridProperty : public BaseMonoBehaviour {
public:
    enum class Type { Breed, RecoverEnergy, RecoverEnergyElements, MenuSellSire, TutorialBreed };

    void Initialize(Type type);
    void HideSelectButtons();  // only the first tab is open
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
    FIELD(Handle<Object>, NoneGiven, NoneRaised);  // what an empty tab says
    FIELD(Handle<ScrollView>, SireListScrollView);

    Type _type = Type::Breed;
};
