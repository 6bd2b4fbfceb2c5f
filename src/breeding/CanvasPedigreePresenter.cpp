/*
 * Lays the rows of GameRacerPedigreeModel over the places of the tree. Setup fills the places
 * once, then the tab decides through Show which parts are visible. Setup must come first, because
 * ShowParts judges by the texts and plates that it has filled.
 */
#include "breeding/CanvasPedigreePresenter.h"

#include <algorithm>

#include "breeding/SharedAncestors.h"
#include "data/GameRacerPedigreeModel.h"

namespace {
const ComponentType<CanvasPedigreePresenter> kType;
}

void CanvasPedigreePresenter::OnStart()
{
    UnbornTitle->SetActive(!UserRacerInfoHeader->IsActive());
    Setup();
    // Only the tab with the value 2 shows factors too; any other value leaves just names and
    // hometowns.
    Watch(this, [this] { return Tabs->chosen == 2; }).Subscribe(this, [this](bool isAll) {
        isAll ? ShowAll() : ShowNameHomeTown();
    });
}

void CanvasPedigreePresenter::Setup() const
{
    const auto shared = SharedAncestors();
    for (const auto& place : HomeTownAndNameValues->GetBelow<AncestorPresenter>()) {
        const std::string& position = place->Host()->Name();
        const auto ancestor =
            GameRacerPedigreeModel::Get()->FindWhere([&](const auto& row) { return row.Pos() == position; });
        // A place whose position has no row is hidden, so an incomplete pedigree leaves gaps.
        place->Host()->SetActive(static_cast<bool>(ancestor));
        if (ancestor) place->Show(*ancestor, std::ranges::find(shared, ancestor->Name()) != shared.end());
    }
}

void CanvasPedigreePresenter::Show(bool areNamesShown, bool areFactorsShown) const
{
    for (const auto& place : HomeTownAndNameValues->GetBelow<AncestorPresenter>())
        place->ShowParts(areNamesShown, areFactorsShown);
}
