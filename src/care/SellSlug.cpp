#include "care/SellSlug.h"

#include "data/BaseCalculation.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "framework/GlobalValue.h"
#include "net/HttpClient.h"
#include "ui/Ask.h"

RoutineOf<bool> SellSlug(Row<UserRacerEntity> slug)
{
    const int price = slug->SellPrice();
    const bool isPregnant = UserRacerPregnancyHistoryModel::Get()->FindPregnancyBroodmareByBroodmareId(slug->Id()) != nullptr;
    if (!co_await AskYesNo(isPregnant ? "01100104" : "01100101", {BaseCalculation::MoneyText(price, true, true)})) co_return false;
    const auto sale = co_await HttpClient::SellApi({slug->Id()}, price);
    if (sale) GlobalValue::_sellingUserRacerList = {slug};
    co_return bool(sale);
}
