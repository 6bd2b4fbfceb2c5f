/*
 * Sells broodmares or foals when the farm has too few places. One field decides which of the two
 * kinds is listed and which limit applies; the name of the host object tells whether newborn foals
 * are the reason. In that case the player may go back or sell fewer than needed, and the way on
 * after the sale differs. The base class runs the choosing and calls `SendAway` with the result.
 */
#include <algorithm>
#include <numeric>

#include "care/OverSlugPresenter.h"
#include "data/SlugOver.h"
#include "data/UserModel.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/Format.h"
#include "net/HttpClient.h"
#include "shop/GoldChange.h"
#include "store/master/BaseCalculation.h"
#include "store/master/MasterGrasslandModel.h"
#include "ui/Ask.h"
#include "ui/BackButtonPresenter.h"
#include "ui/LevelManager2.h"
#include "ways/WorldLevelManager.h"

namespace {
// The farm is too small for its broodmares, or for its foals: some are sold.
class OverSellSlugPresenter : public OverSlugPresenter {
public:
    void OnStart() override;

private:
    Racers FindSlugs() const override;
    int Limit() const override;
    Routine SendAway(Racers chosen) override;
    void GoHome() const override { LoadFarm(false); }
    bool MayChooseFewer() const override { return _isFoalOver; }
    std::string Warning(const Racers& chosen) const;
    // The flag tells the farm whether it still has too many slugs. Going home passes false, as by
    // then all have a place.
    static void LoadFarm(bool isSlugOver)
    {
        WorldLevelManager::Instance()->ExecuteLoadGarden(nullptr, isSlugOver);
    }

    FIELD(bool, areBroodmares);

    bool _isFoalOver = false;  // newborn foals need the places, and the player may go back to their screen
};
const ComponentType<OverSellSlugPresenter> kType;
}

void OverSellSlugPresenter::OnStart()
{
    // Depends on the exact name of the object: under another name the screen behaves like the
    // ordinary one, without the back button.
    _isFoalOver = Host()->Name() == "OverSellBirthFoal";
    if (_isFoalOver) {
        const auto back = BackButtonPresenter::Of(Host());
        back->EnableShowFooterUI(false);
        back->SetEnabled(true);
        back->Host()->SetActive(true);
    }
    // Comes last, as it may leave for the farm at once if no places are lacking.
    OverSlugPresenter::OnStart();
}

OverSlugPresenter::Racers OverSellSlugPresenter::FindSlugs() const
{
    const auto slugs = UserRacerModel::Get();
    return areBroodmares ? slugs->FindAllBroodMare() : slugs->FindAllFoal();
}

int OverSellSlugPresenter::Limit() const
{
    const auto farm = UserModel::Player()->MasterGrassland();
    return areBroodmares ? farm->BroodmareLimit() : farm->RacerLimit();
}

// Warns if unborn foals would leave with their mothers.
std::string OverSellSlugPresenter::Warning(const Racers& chosen) const
{
    // A single pregnant broodmare among the chosen is enough for the warning.
    const bool isAnyPregnant = std::ranges::any_of(chosen, [](const auto& slug) {
        return bool(UserRacerPregnancyHistoryModel::Get()->FindPregnancyBroodmareByBroodmareId(slug->Id()));
    });
    return isAnyPregnant ? "\n\nおなかの子も いっしょに\nいってしまいます。" : "";
}

Routine OverSellSlugPresenter::SendAway(Racers chosen)
{
    // The sum of the single prices: slugs at 300 and 500 are offered for 800 together.
    const int total = std::accumulate(chosen.begin(), chosen.end(), 0,
                                      [](int sum, const auto& slug) { return sum + slug->SellPrice(); });
    const std::string question = NamesOf(chosen) + Format("を売却しますか？\n売却額合計 {0}",
                                                          {BaseCalculation::MoneyText(total, true, true)});
    // For newborn foals the question ends with the change in gold, otherwise with the warning
    // about unborn foals, if it applies.
    if (!co_await AskYesNoDialog(question + (_isFoalOver ? GoldChange(total) : Warning(chosen)))) co_return;
    // Taken before the request, since the sale may change the slugs that `NeedCount()` counts.
    const int needed = NeedCount();
    if (!co_await HttpClient::SellApi(selectedUserRacerIdList(), 0)) co_return;

    GlobalValue::_sellingUserRacerList = chosen;
    // Only the ordinary sale leads to the farewell world. With newborn foals and 3 places needed,
    // selling 2 removes the top screen from the stack, while selling 3 loads the farm, which is
    // told whether there are still too many broodmares.
    if (!_isFoalOver) WorldLevelManager::ExecuteLoadSellingWorldReturnToGarden();
    else if (std::ssize(chosen) < needed) LevelManager2::Instance()->ClearLastStackObject(1);
    else LoadFarm(SlugOver::Count().broodmares > 0);
}
