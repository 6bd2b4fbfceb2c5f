/*
 * Checks whether the player may do something, and in most cases tells them why not. Refuse shows
 * the message and counts as false, so "condition || Refuse(...)" gives true for an allowed action.
 * The checks that look for something wrong turn this round with "!Refuse(...)": there, true means
 * that the action must stop. The last group of checks returns nothing and throws DrevaltException,
 * which ends the handling of the tap. Callers therefore have to know which of the three kinds they
 * are using.
 */
#include "ui/DrevaltValidation.h"

#include "data/EnergyCalculation.h"
#include "data/GameUserFriendModel.h"
#include "data/ServerTime.h"
#include "data/SlugOver.h"
#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "engine/Utf16.h"
#include "framework/ExDateTime.h"
#include "framework/GameConstants.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/ExString.h"
#include "framework/text/Format.h"
#include "store/master/BaseCalculation.h"
#include "store/master/MasterBaseRacerModel.h"
#include "store/master/MasterGrasslandModel.h"
#include "store/master/MasterItemModel.h"
#include "store/master/MasterStableModel.h"
#include "ui/Ask.h"
#include "ui/CommentaryManager.h"
#include "ui/CommonView.h"
#include "ui/DrevaltException.h"

using namespace GameConstants::Value;

namespace {
// If there are more slugs than places, opens the screen on which the player chooses those that leave, tells how many
// must go, and throws.
void CheckRoom(const UserRacerModel::Racers& slugs, int limit, const char* messageId, auto openChoice)
{
    // Twelve slugs with a limit of ten give 2, the number that the message tells. An exactly full
    // place gives 0 and passes.
    const int over = static_cast<int>(slugs.size()) - limit;
    if (over <= 0) return;
    openChoice();
    // The routine is started on the CommentaryManager, not awaited here, so the throw that follows
    // ends only the player's action.
    CommentaryManager::Instance()->Start(TellUntilOk(messageId, {std::to_string(over)}));
    throw DrevaltException();
}

constexpr std::u16string_view kTransferLetters = u"2345678abcdefghjkmprtuvwxyz";  // no letters that look alike
constexpr std::u16string_view kPasswordLetters = u"1234567890abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ";
constexpr const char* kNoRoomOnFarm = "牧場に空きがありません。";

// A missing row counts as not having enough, even if the amount is 0.
bool Has(const Row<UserItemEntity>& stack, std::int64_t amount) { return stack && stack->amount() >= amount; }

// Returns u'\0' for a character outside the set, and otherwise the character unchanged.
char16_t Filter(char16_t newChar, std::u16string_view letters)
{
    return letters.find(newChar) == letters.npos ? u'\0' : newChar;
}
}

// ---- Does the player have enough?

bool DrevaltValidation::EnoughMoney(std::int64_t needMoney)
{
    return Has(UserItemModel::Get()->FindGoldQuantity(), needMoney) || Refuse("所有Ｇが足りません。");
}

bool DrevaltValidation::EnoughGem(int needGem)
{
    return UserVirtualCurrencyModel::Player()->TotalGemAmount() >= needGem ||
           Refuse("プルタブが足りません。\n\nこの機会に是非プルタブの購入を\nご検討下さい。");
}

bool DrevaltValidation::EnoughFriendPoint(int friendPoint)
{
    return Has(UserItemModel::Get()->FindFriendPoint(), friendPoint) || Refuse("フレンドポイントが足りません。");
}

bool DrevaltValidation::EnoughCost(CostTypeEnum costType, int cost)
{
    switch (costType) {
    case CostTypeEnum::Free: return true;
    case CostTypeEnum::Gem: return EnoughGem(cost);
    case CostTypeEnum::Gold: return EnoughMoney(cost);
    case CostTypeEnum::FriendPoint: return EnoughFriendPoint(cost);
    }
    // Reached only by a value outside the cases above; it is refused without a message.
    return false;
}

bool DrevaltValidation::EnoughItem(int itemId)
{
    return UserItemModel::Get()->IsOwned(*MasterItemModel::Get()->FindById(itemId)) || Refuse("アイテムがありません。");
}

bool DrevaltValidation::EnoughItemOrCost(int itemId)
{
    const auto item = MasterItemModel::Get()->FindById(itemId);
    // Owning the item is enough. Otherwise its price is checked in its own currency, so the
    // refusal is about the currency and not about the item.
    return UserItemModel::Get()->IsOwned(*item) || EnoughCost(item->CostType(), item->Cost());
}

bool DrevaltValidation::EnoughActivePoint(int needs)
{
    if (UserModel::Player()->ActivePoints() >= needs) return true;
    // The result is false whatever becomes of the offer, so the player has to start the action
    // again after drinking.
    offerDrink();
    return false;
}

// ---- Is there room?

bool DrevaltValidation::GachaOverSire(int sireCount)
{
    // The new sires are counted in, and an exactly full place is allowed: if the limit were 50, 48
    // owned and 2 new would pass, but 3 new would not.
    return std::ssize(UserRacerModel::Get()->FindAllSaleOrRentalSire()) + sireCount <= MaxSireCount ||
           Refuse("このままでは父なめ所有数を\nオーバーする可能性があります。\n売却などで父なめ所有数を\n減らして下さい。");
}

bool DrevaltValidation::AvailableReceiveRacer(int baseRacerId, int count)
{
    using enum RacerClassEnum;
    // The counts say how far the slugs exceed their places. With -1 there is one free place; 0
    // means exactly full, so the checks below need a negative number.
    const SlugOver over = SlugOver::Count();
    switch (MasterBaseRacerModel::Get()->FindById(baseRacerId)->ClassType()) {
    case None:
    case FETUS: return true;
    case CHILD: return over.foals < 0 || Refuse(kNoRoomOnFarm);
    case SALE_BROODMARE:
    case BROODMARE: return over.broodmares < 0 || Refuse(kNoRoomOnFarm);
    case SALE_SIRE:
    case SIRE:
    case RENTAL_SIRE: return GachaOverSire(count);
    default: return over.racers < 0 || Refuse("調教所に空きがありません。");
    }
}

bool DrevaltValidation::FriendAcceptCapacityMax()
{
    const auto friends = GameUserFriendModel::Get();
    // Open requests take up places too: with 30 places, 25 friends and 4 requests leave room for
    // one more, while 25 and 5 are refused.
    const auto taken = std::ssize(friends->FindAllFriends()) + std::ssize(friends->FindAllRequestFriends());
    return taken < UserModel::Player()->CurrentMaxFriends() ||
           Refuse("フレンド枠がオーバーするため、\n承認できませんでした。\n\n※フレンド枠は、フレンド数と\n申請数の合計となります。");
}

// ---- Is the action allowed?

bool DrevaltValidation::BreedableBroodmareAge(int broodmareAge)
{
    return (broodmareAge >= MinBroodmarePregnancyAvailableAge && broodmareAge <= MaxBroodmarePregnancyAvailableAge) ||
           Refuse("この母なめは子作りできません。");
}

bool DrevaltValidation::SearchFriend(const std::string& invitationId, const std::string& userInvitationId)
{
    // Comes first, so that the player's own id gets its own message, whatever its length.
    if (invitationId == userInvitationId) return Refuse("自分自身を招待することはできません。");
    return ToUtf16(invitationId).size() > 8 || Refuse("招待IDが正しくありません。");
}

bool DrevaltValidation::ValidateInheriting(const std::string& id, const std::string& password)
{
    // The id must be exactly 8 long. The listed characters are also absent from kTransferLetters,
    // so input that went through CheckForValidCharacter cannot contain them.
    if (!ExString::IsRangeByLength(id, 8, 8) || id.find_first_of("19ilnoqs") != std::string::npos)
        return Refuse("引き継ぎIDに誤りがあります。");
    return ExString::IsRangeByLength(password, 6, 20) || Refuse("引き継ぎパスワードに誤りがあります。");
}

bool DrevaltValidation::FacilitiesContract()
{
    const auto owner = UserModel::Player();
    // Both contracts need at least one month left. Nothing is shown here, so telling the player is
    // up to the caller.
    return owner->GrasslandMonthsLeft() >= 1 && owner->StableMonthsLeft() >= 1;
}

bool DrevaltValidation::IsChangedDayForDailyTime()
{
    return BaseCalculation::GetDifferentDays(UserModel::Player()->LastDailyTime()) > 0;
}

// ---- Is something wrong?

bool DrevaltValidation::NameChecker(NameType type, const std::string& name, int minLength, int maxLength)
{
    // Returns true for a bad name. Owners may use anything except one-byte characters, while slugs
    // and crowns need full-width katakana; the message names the rule that applies.
    const bool isOwner = type == NameType::Owner;
    const bool hasItsLetters = isOwner ? !ExString::ContainsOneByteChar(name) : ExString::IsZenkakuKatakana(name);
    if (hasItsLetters && ExString::IsRangeByLengthWithTrim(name, minLength, maxLength)) return false;
    return !Refuse(Format("名前が正しくありません。\n{0}で{1}～{2}文字です。",
                          {isOwner ? "全角" : "全角カタカナ", minLength, maxLength}));
}

bool DrevaltValidation::OwnerName(const std::string& name)
{
    return NameChecker(NameType::Owner, name, 1, MaxOwnerNameLength);
}

bool DrevaltValidation::SlugName(const std::string& slugName)
{
    return NameChecker(NameType::Slug, slugName, MinSlugNameLength, MaxSlugNameLength);
}

bool DrevaltValidation::CrownName(const std::string& name)
{
    return NameChecker(NameType::Crown, name, 1, MaxCrownNameLength);
}

bool DrevaltValidation::EqualSlugName(const std::string& slugName)
{
    // True means that the name is taken. The message appears only then, because && skips Refuse
    // for a free name.
    return UserRacerModel::Get()->IsExistUserRacerByName(slugName) && !Refuse("同じ名前のなめがいます。");
}

bool DrevaltValidation::Raced(int racerId)
{
    return UserRacerModel::Get()->FindById(racerId)->IsRaced() && !Refuse("今月はもうレースに出走できません。");
}

// ---- These throw DrevaltException

void DrevaltValidation::Common(const std::string& message)
{
    // The result of Refuse is not needed, since the throw ends the check in any case.
    Refuse(message);
    throw DrevaltException();
}

void DrevaltValidation::Trained(int racerId)
{
    if (UserRacerModel::Get()->FindById(racerId)->IsTrained()) Common("今月はもう調教できません。");
}

void DrevaltValidation::InRangeBattleCreateTime(DateTime universal)
{
    constexpr double kMinute = 60;
    // Both times are in seconds, so the limits in minutes are multiplied by 60: a battle in 10
    // minutes is 600 ahead. Times exactly on a limit are accepted.
    const double ahead = ExDateTime::ToEpochSeconds(universal) - ExDateTime::SecondsSinceEpoch();
    if (ahead < MinMinutesToBattle * kMinute || ahead > MaxMinutesToBattle * kMinute)
        Common(GameConstants::DialogMessage::InvalidBattleTime);
}

void DrevaltValidation::ExpireLocalDate(DateTime local)
{
    // Throws without a message; a time equal to the server's still passes.
    if (local < ServerTime::Now()) throw DrevaltException();
}

void DrevaltValidation::EnoughFarmCapacity(Row<MasterGrasslandEntity> masterGrassland)
{
    const auto slugs = UserRacerModel::Get();
    // If both kinds are over their limits, the throw here means that only the screen for
    // broodmares opens. The foals are checked on the next attempt.
    CheckRoom(slugs->FindAllBroodMare(), masterGrassland->BroodmareLimit(), "10060107",
              CommonView::CreateOverSellBroodMareUI);
    CheckRoom(slugs->FindAllFoal(), masterGrassland->RacerLimit(), "10060107",
              [] { CommonView::CreateOverSellFoalUI("", true); });
}

void DrevaltValidation::EnoughStableCapacity(Row<MasterStableEntity> masterStable)
{
    CheckRoom(UserRacerModel::Get()->FindAllRacer(), masterStable->RacerLimit(), "10060108",
              CommonView::CreateOverRetireRacerUI);
}

void DrevaltValidation::OverMaxEnergy(Row<UserRacerEntity> addRacer)
{
    const auto sire = UserRacerModel::Get()->FindById(GlobalValue::_selectEnergyRecoveryBaseSireId);
    // A copy, so that trying out the new racer does not change the player's selection.
    std::vector<int> chosen = GlobalValue::_energyRecoveryElementOrderHolderList;
    chosen.push_back(addRacer->Id());
    const auto recovery = EnergyCalculation::GetEnergyRecoveryAndGold(sire->Id(), chosen);
    // The recovery is that of all the chosen racers together with the new one. Reaching MaxEnergy
    // exactly is allowed; only going beyond it is refused.
    if (sire->Energy() + recovery.energy > MaxEnergy) Common("これ以上は回復出来ません。");
}

// ---- Filters

char16_t DrevaltValidation::CheckForValidCharacter(char16_t newChar) { return Filter(newChar, kTransferLetters); }
// Passwords accept every digit and both cases: 'A' passes here, but becomes u'\0' in the filter
// for ids.
char16_t DrevaltValidation::CheckForValidPasswordCharacter(char16_t newChar) { return Filter(newChar, kPasswordLetters); }
