#pragma once

#include "breeding/AncestorPresenter.h"
#include "framework/BasePresenter.h"
#include "ui/Choices.h"

// The ancestors of a slug, or of the foal that a mating would bring. GameRacerPedigreeModel must have been filled from
// the server before. Ancestors that appear twice are red.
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
    FIELD(Handle<Object>, HomeTownAndNameValues);  // a place for each position in the tree, under the server's name
    FIELD(Handle<Choices>, Tabs);                  // only names, or all
};
