/*
 * Words the player's gold before and after a change, without changing it.
 */
#include "shop/GoldChange.h"

#include "data/UserItemModel.h"
#include "framework/text/Format.h"
#include "framework/text/StringUtil.h"
#include "store/master/BaseCalculation.h"

std::string GoldChange(std::int64_t change)
{
    const auto gold = UserItemModel::Get()->FindGoldQuantity();
    const std::int64_t now = gold ? gold->amount() : 0;
    // A cost is passed as a negative number: 500 now and a change of -200 give 300. Without a gold
    // entry the sum starts at 0.
    return Format("\n\n所有Ｇ\n{0}\n⇨\n{1}",
                  {BaseCalculation::MoneyText(now, true, true),
                   StringUtil::Emphasize(BaseCalculation::MoneyText(now + change, true, true))});
}
