/*
 * Checks, case by case, whether the current month still leaves something to do. A case fills the
 * user, slug and pregnancy tables, calls UpdateCanActionFlag and compares the global flag with the
 * expected one.
 */
#include "ui/ActionChecker.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "framework/state/GlobalValue.h"
#include "store/master/MasterRacerGrowthSpeedsModel.h"
#include "support/PlayerTest.h"

struct ActionCheckerTest : PlayerTest {};

TEST_F(ActionCheckerTest, AMonthIsDoneWhenNobodyCanDoAnything)
{
    Have<MasterRacerGrowthSpeedsModel>(R"([{"id": 1, "growthSpeedId": 1, "month": 20, "increase": 1}])");
    // The age in months is egt minus bgt. A foal born in 32 is 19 months old in month 51, short of
    // the 20 in the growth table, while one born in 31 has reached them.
    const struct { const char* what; const char* slug; const char* pregnancy; int month; bool isLeft; } cases[] = {
        {"in April she can be mated", R"({"cli": 12, "bgt": 0})", "[]", 51, true},
        {"in May she cannot", R"({"cli": 12, "bgt": 0})", "[]", 52, false},
        {"she is too young", R"({"cli": 12, "bgt": 16})", "[]", 51, false},
        {"she is pregnant", R"({"cli": 12, "bgt": 0})", R"([{"id": 1, "bi": 1, "pgt": 51}])", 51, false},
        {"a foal that must still grow", R"({"cli": 10, "gsi": 1, "bgt": 32})", "[]", 51, false},
        {"a foal that can move", R"({"cli": 10, "gsi": 1, "bgt": 31})", "[]", 51, true},
        {"it has only raced", R"({"cli": 1, "ird": true})", "[]", 50, true},
        {"it has raced and trained", R"({"cli": 1, "ird": true, "itd": true})", "[]", 50, false},
    };
    for (const auto& [what, slug, pregnancy, month, isLeft] : cases) {
        UserRacerModel::Get()->DeleteAll();
        UserRacerPregnancyHistoryModel::Get()->DeleteAll();
        Have<UserModel>(R"([{"id": 1, "egt": )" + std::to_string(month) + "}]");
        // substr(1) drops the opening brace so that the id can go in front: {"cli": 12, "bgt": 0}
        // becomes [{"id": 1, "cli": 12, "bgt": 0}].
        Have<UserRacerModel>(R"([{"id": 1, )" + std::string(slug).substr(1) + "]");
        Have<UserRacerPregnancyHistoryModel>(pregnancy);
        ActionChecker::UpdateCanActionFlag();
        EXPECT_EQ(GlobalValue::_isRemainActionInMonth, isLeft) << what;
    }
}
