/*
 * Takes an exhausted slug from its meal to a rest and back to the camp, once for each kind of
 * rest, and lets a tired one bathe straight from the camp. The meal comes first because the rests
 * are offered after it, once its reply has cleared ihg. A rest is refused by the server, then
 * accepted, and the exhaustion in its reply must arrive in the slug's row.
 */
#include "care/Rest.h"

#include <gmock/gmock.h>

#include "care/CareTest.h"

struct RestTest : CareTest {};

TEST_F(RestTest, AnExhaustedSlugMustRestAfterItsMeal)
{
    Have<UserItemModel>(R"([{"id": 1, "ii": 12, "igi": 12, "qty": 1}])");
    const struct { const char *card, *request, *picture, *question; } cases[] = {
        {"RefleshMonthButton", "POST ur/3/rx/10", "rest_one_month", "来月"},
        {"RelfeshTwoMonthButton", "POST ur/3/rx/11", "rest_two_months", "そのあいだ"},
        {"HotSpringButton", "POST ur/3/rx/12", "rest_hot_spring", "1枚"},
    };
    for (const auto& [card, request, picture, question] : cases) {
        SCOPED_TRACE(card);
        // Undoes the case before, whose replies left ex at 50 and ihg false.
        Have<UserRacerModel>(R"({"id": 3, "ex": 100, "ihg": true})");
        GoToMeal();
        Photograph("feed");
        Answer("POST ur/3/f/6", R"({"ur": {"id": 3, "ihg": false}, "ui": []})");
        Tap("公園の水");
        Tap("はい");
        Play(3);
        Listen();

        Play(2);
        Listen();
        Photograph("rests");
        Refuse(request);
        Tap(card);
        Tap("はい");
        Tap("OK");
        Answer(request, R"({"ur": {"id": 3, "ex": 50}, "u": {"id": 1}, "ui": []})");
        Tap(card);
        Play(1);
        Photograph("rest_question");
        // Each rest asks in its own words, so a piece of the text tells whether the right question
        // is shown.
        EXPECT_THAT(app.stage().Find("CommentValue")->Get<Text>()->text, testing::HasSubstr(question));
        Tap("はい");
        Play(4);
        Photograph(picture);
        Refuse("GET u/d");  // a failure of this call must not stop the player
        Tap("OK");
        ArriveAtCamp();
        EXPECT_EQ(Slug()->Exhaustion(), 50);
    }
}

TEST_F(RestTest, ATiredOneMayBatheForGems)
{
    GoToCamp();
    Tap("RecoveryButton");
    // Declining sends nothing, so no reply is prepared before it.
    Tap("いいえ");
    Refuse("POST ur/3/rxv/12");
    Tap("RecoveryButton");
    Tap("はい");
    Tap("OK");
    // The bath takes 3 of the 1250 gems. Its path has rxv, where the rests after a meal have rx.
    Answer("POST ur/3/rxv/12", R"({"ur": {"id": 3, "ex": 0}, "u": {"id": 1, "thspc": 100}, "vc": {"id": 1, "p": 0, "f": 1247}})");
    Tap("RecoveryButton");
    Play(1);
    Photograph("bath_question");
    Tap("はい");
    Play(3);
    EXPECT_TRUE(app.stage().Find("Bamboo_Tube_Child"));
    Tap("OK");
    ArriveAtCamp();
}
