#pragma once

#include "breeding/AncestorPresenter.h"
#include "framework/BasePresenter.h"
#include "ui/Choices.h"

// The ancestors of a slug, or of one that a mating would bring: whoever opens this has asked the server for them. Those
// who stand in it twice are red.
class CanvasPedigreePresenter : public BasePresenter {
public:
    void OnStart() override;

    void ShowNameHomeTown() const { Show(true, false); }
    void ShowAll() const { Show(true, true); }
    void ShowInbredFactor() const { Show(false, true); }

private:
    void Setup() const;
    void Show(bool areNamesShown, bool areFactorsShown) const;

    FIELD(Handle<Object>, UserRacerInfoHeader, UnbornTitle);
    FIELD(Handle<Object>, HomeTownAndNameValues);  // a place for each position in the tree, by the server's name for it
    FIELD(Handle<Choices>, Tabs);                  // only names, or all
};
