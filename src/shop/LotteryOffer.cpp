/*
 * Shows one lottery as a button with its price. ShowAll deals a group's lotteries out to the
 * offers, and in each offer a repeated routine waits for the button and starts the purchase.
 */
#include "shop/LotteryOffer.h"

#include "data/UserModel.h"
#include "framework/touch/ExCustomTrigger.h"
#include "shop/LotteryDraw.h"

namespace {
const ComponentType<LotteryOffer> kType;
}

void LotteryOffer::Show(const Row<GachaEntity>& lottery)
{
    _lottery = lottery;
    Host()->SetActive(bool(_lottery));
    if (!_lottery) return;
    Host()->SetName(std::to_string(_lottery->Id()));
    ButtonText->text = _lottery->CountToString();
    Price->Show(_lottery->CostType(), _lottery->Cost());
    if (Bonus) ShowBonus();
    // In the tutorial this class doesn't react to the button.
    if (!UserModel::Player()->IsGameStateTutorial()) Repeat(this, [this] { return Buy(); });
}

void LotteryOffer::ShowBonus() const
{
    Bonus->SetActive(_lottery->IsExistedComment() || _lottery->IsBonus());
    // A comment goes before the bonus count if the lottery has both.
    BonusText->text = _lottery->IsExistedComment() ? _lottery->Comment() : _lottery->BonusCountToString();
}

void LotteryOffer::ShowAll(const std::vector<Handle<LotteryOffer>>& offers,
                           const std::vector<Row<GachaEntity>>& lotteries)
{
    // With four offers and two lotteries, the last two offers get null and hide.
    for (std::size_t i = 0; i < offers.size(); ++i)
        offers[i]->Show(i < lotteries.size() ? lotteries[i] : Row<GachaEntity>());
}

Routine LotteryOffer::Buy() const
{
    co_await ExCustomTrigger::OnClick(GachaButton);
    co_await LotteryDraw::Buy(_lottery);
}
