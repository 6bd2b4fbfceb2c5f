/*
 * Lets the player pick a drug and returns it, or null. Choose loops over three steps: Touched
 * waits for a card or a way back, the validation checks that the player can afford the drug, and
 * IsWanted asks for consent. Nothing is bought here, and the shelf stays open at the end; its
 * caller hides it.
 */
#include "breeding/DrugShelf.h"

#include "data/UserItemModel.h"
#include "framework/touch/ExCustomTrigger.h"
#include "store/master/MasterItemModel.h"
#include "ui/Ask.h"
#include "ui/BackKey.h"
#include "ui/CanvasTemplate.h"
#include "ui/DrevaltValidation.h"

namespace {
const ComponentType<DrugCard> kCard;
const ComponentType<DrugDetail> kDetail;
const ComponentType<DrugShelf> kShelf;

RoutineOf<bool> Ask(Row<MasterItemEntity> drug, std::string price)
{
    // A drug that costs nothing or is already owned gets the question without a price.
    const bool isFree = drug->Cost() == 0 || UserItemModel::Get()->IsOwned(*drug);
    if (isFree) return AskYesNo("04070102", {drug->Name()});
    return AskYesNo("04070101", {price, drug->Name()});
}
}

// The values of ItemEnum serve as item ids.
Row<MasterItemEntity> DrugCard::Item() const { return MasterItemModel::Get()->FindById(static_cast<int>(drug)); }

RoutineOf<Row<MasterItemEntity>> DrugShelf::Choose()
{
    for (const auto& card : Host()->GetBelow<DrugCard>()) card->Price->Show(*card->Item());
    Host()->SetActive(true);
    co_await Tell("04060101");
    while (const auto card = co_await Touched()) {
        const auto drug = card->Item();
        // A drug out of reach or a no leads back to the shelf; only going back ends the loop
        // without a drug.
        if (!DrevaltValidation::EnoughItemOrCost(drug->Id())) continue;
        const bool isWanted = co_await IsWanted(card);
        if (isWanted) co_return drug;
    }
    co_return nullptr;
}

// Null when the player goes back.
RoutineOf<Handle<DrugCard>> DrugShelf::Touched() const
{
    // The taps are added in the order of the cards, so the index of the first tap finds its card.
    // With two cards, 0 and 1 are cards, while 2 and 3 are the button and the back key.
    const auto cards = Host()->GetBelow<DrugCard>();
    std::vector<Stream<Unit>> taps;
    for (const auto& card : cards) taps.push_back(ExCustomTrigger::OnClick(card->Host()->Get<Button>()).AsUnit());
    taps.push_back(ExCustomTrigger::OnClick(SelectDrugBackButton, "se_17").AsUnit());
    taps.push_back(OnBackKey(SelectDrugBackButton->Host(), MayGoBack));
    const auto touched = static_cast<std::size_t>(co_await FirstOf(taps));
    co_return touched < cards.size() ? cards[touched] : nullptr;
}

// Shows the drug above the adviser's veil while he asks about it.
RoutineOf<bool> DrugShelf::IsWanted(Handle<DrugCard> card)
{
    const auto question = CanvasTemplate{"Prefabs/Breed/DrugQuestion", CanvasTemplate::Apart}();
    const auto detail = question->GetFirstBelow<DrugDetail>();
    detail->Show(*card);
    // Show must have run before, since the question quotes the words of the price tag that it
    // fills.
    const bool isWanted = co_await Ask(card->Item(), detail->Price->Words());
    question->Destroy();
    co_return isWanted;
}

void DrugDetail::Show(const DrugCard& card) const
{
    const auto drug = card.Item();
    Picture->sprite = card.Picture->sprite;
    NameText->text = drug->Name();
    DescriptionText->text = drug->Description();
    Price->Show(*drug);
}
