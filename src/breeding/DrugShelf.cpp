#include "breeding/DrugShelf.h"

#include "data/UserItemModel.h"
#include "framework/ExCustomTrigger.h"
#include "store/master/MasterItemModel.h"
#include "ui/Ask.h"
#include "ui/BackKey.h"
#include "ui/DrevaltValidation.h"

namespace {
const ComponentType<DrugCard> kCard;
const ComponentType<DrugShelf> kShelf;

RoutineOf<bool> IsWanted(Row<MasterItemEntity> drug, std::string price)
{
    const bool isFree = drug->Cost() == 0 || UserItemModel::Get()->IsOwned(*drug);
    if (isFree) return AskYesNo("04070102", {drug->Name()});
    return AskYesNo("04070101", {price, drug->Name()});
}
}

Row<MasterItemEntity> DrugCard::Item() const { return MasterItemModel::Get()->FindById(static_cast<int>(drug)); }

RoutineOf<Row<MasterItemEntity>> DrugShelf::Choose()
{
    for (const auto& card : Host()->GetBelow<DrugCard>()) card->Price->Show(*card->Item());
    Window->SetActive(false);
    Host()->SetActive(true);
    co_await Tell("04060101");
    while (const auto card = co_await Touched()) {
        const auto drug = card->Item();
        if (!DrevaltValidation::EnoughItemOrCost(drug->Id())) continue;
        ShowDetail(*card);
        const bool isWanted = co_await IsWanted(drug, DrugPrice->Words());
        if (isWanted) co_return drug;
        Window->SetActive(false);
    }
    co_return nullptr;
}

// None when the player goes back.
RoutineOf<Handle<DrugCard>> DrugShelf::Touched() const
{
    const auto cards = Host()->GetBelow<DrugCard>();
    std::vector<Stream<Unit>> taps;
    for (const auto& card : cards) taps.push_back(ExCustomTrigger::OnClick(card->Host()->Get<Button>()).AsUnit());
    taps.push_back(ExCustomTrigger::OnClick(SelectDrugBackButton, "se_17").AsUnit());
    taps.push_back(OnBackKey(SelectDrugBackButton->Host(), MayGoBack));
    const auto touched = static_cast<std::size_t>(co_await FirstOf(taps));
    co_return touched < cards.size() ? cards[touched] : nullptr;
}

void DrugShelf::ShowDetail(const DrugCard& card) const
{
    const auto drug = card.Item();
    Window->SetActive(true);
    DrugImage->sprite = card.Picture->sprite;
    ItemNameText->text = drug->Name();
    DescriptionText->text = drug->Description();
    DrugPrice->Show(*drug);
}
