/*
 * Asks with the price, sends the sale and records the slug for the farewell. A no and a failed
 * request both give false.
 */
#include "care/SellSlug.h"

#include "data/UserRacerPregnancyHistoryModel.h"
#include "framework/state/GlobalValue.h"
#include "net/HttpClient.h"
#include "store/master/BaseCalculation.h"
#include "ui/Ask.h"

RoutineOf<bool> SellSlug(Row<UserRacerEntity> slug)
{
    const int price = slug->SellPrice();
    const auto foal = UserRacerPregnancyHistoryModel::Get()->FindPregnancyBroodmareByBroodmareId(slug->Id());
    // A pregnant broodmare gets a different question.
    const std::string question = foal ? "01100104" : "01100101";
    if (!co_await AskYesNo(question, {BaseCalculation::MoneyText(price, true, true)})) co_return false;
    const auto sale = co_await HttpClient::SellApi({slug->Id()}, price);
    // Only set after a success; the farewell world reads it, so it must be in place before the
    // caller loads that world.
    if (sale) GlobalValue::_sellingUserRacerList = {slug};
    co_return bool(sale);
}
