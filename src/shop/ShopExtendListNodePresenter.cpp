/*
 * Offers farms and camps for rent and signs their contracts. The base class does the shared work:
 * Offer fills the line, and Contract runs from the tap through the checks, the question and the
 * signature. The subclasses turn their master row into a Facility and decide in Enter where the
 * player goes afterwards. The farm line also serves the case where newborn foals lack a place,
 * which changes both the room check and the way out.
 */
#include "shop/ShopExtendListNodePresenter.h"

#include "data/GameUserAchievementModel.h"
#include "data/SlugOver.h"
#include "data/UserModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "engine/device/Reports.h"
#include "framework/GameConstants.h"
#include "framework/enums/FarmEnums.h"
#include "framework/text/Format.h"
#include "framework/text/StringUtil.h"
#include "framework/touch/ExCustomTrigger.h"
#include "shop/GoldChange.h"
#include "store/master/BaseCalculation.h"
#include "store/master/MasterGrasslandModel.h"
#include "store/master/MasterStableModel.h"
#include "ui/Ask.h"
#include "ui/DrevaltValidation.h"
#include "ui/LevelManager2.h"
#include "ways/WorldLevelManager.h"

using namespace GameConstants::Value;

namespace {
const ComponentType<ShopExtendFarmListNodePresenter> kFarmType;
const ComponentType<ShopExtendStableListNodePresenter> kStableType;

// Takes a signed change, so a cost is passed as a negative number: 50 gems and a change of -20
// show 50⇨30.
std::string GemChange(int change)
{
    const int gems = UserVirtualCurrencyModel::Player()->TotalGemAmount();
    return Format("\n\nプルタブ\n{0}⇨{1}",
                  {BaseCalculation::GemText(gems, true),
                   StringUtil::Emphasize(BaseCalculation::GemText(gems + change, true))});
}
}

void ShopExtendListNodePresenter::Offer(Facility facility, int rentedId)
{
    ItemIcon->sprite = facility.picture;
    ItemNameText->text = facility.name;
    PlacesText->text = facility.ChangeText();
    Price->Show(facility.costType, facility.cost);
    // The facility already rented is offered as a renewal, any other as a new contract. The space
    // tags only pull the letters closer together.
    ContractButtonText->text = facility.id == rentedId ? "更<space=-5>新" : "契<space=-5>約<space=-7>す<space=-15>る";
    // The facility is captured by value, because the tap comes long after Offer has returned.
    // Contract takes it by value too, so its copy lasts across each wait.
    Repeat(this, [=, this] { return Contract(facility); });
}

Routine ShopExtendListNodePresenter::Contract(Facility facility)
{
    co_await ExCustomTrigger::OnClick(ContractButton);
    if (!DrevaltValidation::EnoughCost(facility.costType, facility.cost)) co_return;
    // A facility too small for the present slugs is refused before the question. The farm line
    // skips this when foals wait for a place, and Enter looks at them after the signature instead.
    if (IsRoomNeeded() && facility.IsCrowded()) co_return co_await TellInDialog(facility.crowdedText);
    const std::string question = Format("{0}契約で{1}にします。\nよろしいですか？",
                                        {BaseCalculation::TimeText(ContractYear * MonthsInYear), facility.name});
    const auto change = facility.costType == CostTypeEnum::Gold ? GoldChange(-facility.cost) : GemChange(-facility.cost);
    if (!co_await AskYesNoDialog(question + change)) co_return;
    // Everything below needs a signed contract. A failed signature leaves the line as it was.
    if (!co_await facility.sign(facility.id)) co_return;

    OfferWall::Get().SetCohort(GameConstants::OfferWall::Facilities, UserModel::GetCohortValueFacility());
    co_await TellInDialog(Format("{0}を契約しました。", {facility.name}));
    if (facility.id == static_cast<int>(GrasslandEnum::Colossal))
        GameUserAchievementModel::Get()->ClearAchievement(facility.largest);
    co_await Enter();
}

void ShopExtendFarmListNodePresenter::Show(const Row<MasterGrasslandEntity>& farm)
{
    Offer(Facility::Of(*farm), UserModel::Player()->GrasslandId());
}

Routine ShopExtendFarmListNodePresenter::Enter()
{
    // The contract is already signed here. The foals are counted again, and if some still have no
    // place, the player is told so and does not enter the farm.
    if (isFoalOver && SlugOver::Count().foals > 0) {
        co_await TellInDialog("ちびなめが入りません。\nちびなめを売却するか、\nより大きな牧場を契約してください。");
        co_return LevelManager2::Instance()->ClearLastStackObject(1);  // back to the choice of slugs that leave
    }
    // The footer's selection is cleared because the next scene is entered from the shop, not
    // through a footer button.
    LevelManager2::Instance()->ResetSelectedFooterUI();
    WorldLevelManager::Instance()->ExecuteLoadGarden();
}

void ShopExtendStableListNodePresenter::Show(const Row<MasterStableEntity>& camp)
{
    Offer(Facility::Of(*camp), UserModel::Player()->StableId());
}

Routine ShopExtendStableListNodePresenter::Enter()
{
    LevelManager2::Instance()->ResetSelectedFooterUI();
    WorldLevelManager::Instance()->ExecuteLoadTraining();
    co_return;
}
