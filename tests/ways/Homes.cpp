/*
 * Plays through the two homes of the slugs, the farm and the camp, and checks who is seen there,
 * how the player gets about and how a month ends. The fixture fills the models, loads the farm and
 * clicks the advisor's messages away; the tests go on from there. They change data with Have,
 * prepare replies with Answer or Refuse, tap, and let time run before they look. The order counts:
 * data must be in the models before a load, and a reply must be prepared before the tap that asks
 * for it.
 */
#include "data/UserAccountModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/space/BoxCollider.h"
#include "engine/space/Camera.h"
#include "engine/ui/Screen.h"
#include "engine/ui/Text.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/Format.h"
#include "racer/UserRacerGameObjectUtil.h"
#include "racer/WorldCamera.h"
#include "support/GameTest.h"
#include "ui/CommentaryManager.h"
#include "ui/FadeManager.h"
#include "ways/WorldLevelManager.h"

// Slugs 1 and 2, with "cli" 12 and 10, live on the farm, and slug 3, with "cli" 4, in the camp.
// Tests that look up or tap a slug by its number rely on this.
struct HomesTest : GameTest {
    HomesTest()
    {
        Have<UserModel>(R"([{"id": 1, "gs": 1, "egt": 27, "gi": 2, "si": 1, "gct": 20, "sct": 20, "ap": 8, "n": "ミドリ"}])");
        Have<UserRacerModel>(R"([
            {"id": 1, "n": "サクラ", "cli": 12, "se": 2, "bgt": -48, "ci1": 4, "ci2": 4, "eyi": 5, "ebi": 2, "ni": 1, "mi": 1, "cpi": 3},
            {"id": 2, "n": "コハル", "cli": 10, "se": 2, "bgt": 20, "ci1": 3, "ci2": 3},
            {"id": 3, "n": "イナズマ", "cli": 4, "se": 1, "bgt": -20, "ci1": 6, "ci2": 6, "eyi": 6, "ebi": 3, "ni": 2, "mi": 1, "cpi": 5}])");
        WorldLevelManager::Instance()->ExecuteLoadGarden();
        Rest(4);
    }

    // Plays for a while, then reads all messages of the advisor.
    void Rest(double seconds)
    {
        // The limit of 20 pages ends the loop even if the window never closes, so a test fails
        // instead of hanging.
        Play(seconds);
        for (int pages = 0; pages < 20 && CommentaryManager::Instance()->IsShowWindow(); ++pages) Touch();
    }

    // Two rectangles overlap when their middles are closer than half the sum of their sizes, both
    // across and up. Tags 100 and 60 wide overlap across if the middles are less than 80 apart; at
    // exactly 80 they only meet, which is allowed. The scale in x serves for both directions.
    static bool DoTagsTouch(const Object& slug, const Object& other)
    {
        const auto a = slug.FindDescendant("RacerInfo"), b = other.FindDescendant("RacerInfo");
        const Vector2 way = Screen::MiddleOf(*a) - Screen::MiddleOf(*b);
        const Vector2 room = (a->Size() * a->Scale().x + b->Size() * b->Scale().x) / 2.0f;
        return std::abs(way.x) < room.x && std::abs(way.y) < room.y;
    }
    // Estimates where the eyes are on the screen, starting from the slug's position and going
    // along the camera's own right and up, so that the offset stays sideways and upright in the
    // picture. The height for an adult grows with its body: at a scale of 1.5 it is 1.2 * 1.5 =
    // 1.8. A slug without "AdultSlug" gets fixed offsets.
    static Vector2 EyesOf(const Object& slug)  // y goes up from the bottom left
    {
        const auto adult = slug.Find("AdultSlug"), eye = Camera::Main()->Host();
        const float height = adult ? 1.2f * adult->Find("Namekuji_Body")->Scale().y : 0.86f;
        // An adult that is turned round has its eyes on the other side, hence the change of sign.
        const Vector2 head(!adult ? 0.34f : adult->EulerAngles().y == 0 ? 0.6f : -0.6f, height);
        return Camera::Main()->WorldToScreen(slug.WorldPosition() + eye->Right() * head.x + eye->Up() * head.y);
    }
    // Takes the anchored x as the middle of the tag, counted from the left edge. A tag 200 wide at
    // scale 1 may have its middle from 99.5 on, as half a unit is allowed for rounding. Only left
    // and right are checked.
    static bool IsNameInWindow(const Object& slug)
    {
        constexpr float kRounding = 0.5f;
        const auto tag = slug.FindDescendant("RacerInfo");
        const float half = tag->Size().x * tag->Scale().x / 2 - kRounding, middle = tag->AnchoredPosition().x;
        return middle >= half && middle <= Screen::kSize.x - half;
    }
    // Here the anchor is the middle of the tag's lower edge: the tag reaches half its width to
    // both sides, but its whole height upwards. The place must be given in the same coordinates,
    // as EyesOf does.
    static bool IsNameOn(Vector2 place, const Object& other)
    {
        const auto tag = other.FindDescendant("RacerInfo");
        const Vector2 way = place - tag->AnchoredPosition(), size = tag->Size() * tag->Scale().x;
        return std::abs(way.x) < size.x / 2 && way.y > 0 && way.y < size.y;
    }
};

TEST_F(HomesTest, TheFarmShowsItsSlugsAndLeadsToTheCamp)
{
    EXPECT_TRUE(UserRacerGameObjectUtil::Get("1"));
    EXPECT_TRUE(UserRacerGameObjectUtil::Get("2"));
    EXPECT_FALSE(UserRacerGameObjectUtil::Get("3"));
    Photograph("farm");
    Answer("GET u/d", R"({"uib": [], "u": {"id": 1}, "vc": {"id": 1, "p": 0, "f": 1250}, "lb": {"cbi": 0, "tbi": 0}})");
    Tap("合宿所へ");
    Rest(4);
    EXPECT_TRUE(UserRacerGameObjectUtil::Get("3"));
    EXPECT_TRUE(Sees("牧場へ"));
    Photograph("camp");
}

// Fills homes of each size with as many slugs as possible, some with long names.
TEST_F(HomesTest, EverySlugShowsItsFaceAndItsNameInHomesOfEachSize)
{
    // Creates slugs whose names and looks follow from their ids, with "values" as the common rest
    // of the JSON. Id 9 gets name 9 % 7 = 2, "ノンビリヤ", "se" 9 % 2 + 1 = 2, and 3 for both "ci1" and
    // "ci2".
    const auto settle = [](int first, int last, const char* values) {
        constexpr const char* kNames[] = {"イナズマドロン", "コハル", "ノンビリヤ", "オープニングムスメ", "ポン", "ナメナメ", "シズク"};
        for (int id = first; id <= last; ++id) {
            const auto slug = Format(R"("id": {0}, "n": "{1}", "se": {2}, "ci1": {3}, "ci2": {3}, )",
                                     {id, kNames[id % 7], id % 2 + 1, id % 7 + 1});
            Have<UserRacerModel>("[{" + slug + values + "}]");
        }
    };
    const auto expectAllSeen = [this](std::size_t count) {
        constexpr float kHalfAnEye = 8;
        const auto slugs = UserRacerGameObjectUtil::Get();
        EXPECT_EQ(slugs.size(), count);
        for (const auto& slug : slugs) {
            SCOPED_TRACE(slug->Name());
            EXPECT_TRUE(Reaches(slug->Name()));
            EXPECT_TRUE(IsNameInWindow(*slug));
            // The first box hit by a ray through the eyes must be the slug's own, otherwise
            // another one stands in front of its face.
            EXPECT_EQ(BoxCollider::FindNearest(Camera::Main()->RayFromScreen(EyesOf(*slug))), slug);
            for (const auto& other : slugs) {
                // Includes the slug's own tag, which must not hide its eyes either. The point lies
                // half an eye higher, so a tag over the upper part counts too.
                EXPECT_FALSE(IsNameOn(EyesOf(*slug) + Vector2(0, kHalfAnEye), *other)) << other->Name();
                // A tag overlaps itself, so the slug is left out of this comparison.
                EXPECT_FALSE(slug != other && DoTagsTouch(*slug, *other)) << other->Name();
            }
        }
    };
    // Makes 4 + 12 = 16 slugs for the farm and 8 for the camp, just what the largest homes show: 4
    // * 4 and 2 * 4. For smaller homes there are more slugs than places, and the count must stop
    // at the limit.
    settle(1, 4, R"("cli": 12, "bgt": -48)");
    settle(5, 16, R"("cli": 10, "bgt": 20)");
    settle(17, 24, R"("cli": 4, "bgt": -20, "cnst": 3, "gsi": 5)");  // tall slugs
    for (const int size : {1, 2, 3, 4}) {
        SCOPED_TRACE(size);
        Have<UserModel>("[{" + Format(R"("id": 1, "gi": {0}, "si": {0})", {size}) + "}]");
        WorldLevelManager::Instance()->ExecuteLoadGarden();
        Rest(4);
        Photograph(Format("farm-full{0}", {size}));
        expectAllSeen(4 * size);
        WorldLevelManager::Instance()->ExecuteLoadTraining();
        Rest(4);
        Photograph(Format("camp-full{0}", {size}));
        expectAllSeen(2 * size);
    }
}

TEST_F(HomesTest, AMonthPassesBesideTheSameSlug)
{
    Answer("POST u/m", R"({"u": {"id": 1, "egt": 28, "ap": 7}, "ur": [], "urw": [], "rtr": [], "uib": [{"id": 5}]})");
    EXPECT_FALSE(Reaches("MailBadge"));
    Tap("2");
    Play(1);
    Tap("次の月へ");
    // The texts only label a failure and aren't compared with the screen; "はい" is tapped for
    // whatever question is open.
    for (const char* question : {"コハル could move to the camp", "サクラ has no mate"}) {
        Rest(1);
        SCOPED_TRACE(question);
        Tap("はい");
    }
    Rest(5);
    // The fixture starts at 27, so 28 shows that the reply has reached the model.
    EXPECT_EQ(UserModel::Player()->ElapsedGameTime(), 28);
    EXPECT_TRUE(Sees("5"));
    EXPECT_TRUE(Reaches("MailBadge"));
    EXPECT_TRUE(Sees("zoomui_2"));
}

// The second click may come before the reply, or just after it.
TEST_F(HomesTest, ADoubleClickEndsOneMonth)
{
    for (const int id : {1, 2}) UserRacerModel::Get()->DeleteById(id);  // the farmer would ask about these
    int month = 27;
    // The second click follows 0 to 9 frames after the first, so up to 9 / 60 = 0.15 seconds
    // later.
    for (int frames = 0; frames < 10; ++frames) {
        const std::string owner = R"({"id": 1, "egt": )" + std::to_string(++month) + "}";
        Answer("POST u/m", R"({"ur": [], "urw": [], "rtr": [], "u": )" + owner + "}");
        // Forgets the requests of earlier rounds, so that the count below covers this month alone.
        server.asked.clear();
        // Noted before the first tap, because the second click goes to a place on the screen,
        // whatever is there by then.
        const Vector2 button = Screen::MiddleOf(*app.stage().Find("NextDateButton"));
        Tap("次の月へ");
        for (int i = 0; i < frames; ++i) app.Tick(1.0 / 60);
        TapAt(button);
        Rest(5);
        EXPECT_EQ(std::ranges::count(server.asked, "POST", &HttpRequest::method), 1) << frames;
    }
}

TEST_F(HomesTest, ATabThatTheServerRefusesLeavesTheHomeAsItWas)
{
    Refuse("GET g/g");
    Tap("メニュー");
    Play(1);
    Tap("なめクジ");
    Tap("OK");
    Play(1);
    // The home must still be there and usable once the error is confirmed, so the menu is opened a
    // second time.
    EXPECT_TRUE(Sees("合宿所へ"));
    Tap("メニュー");
    Play(1);
    EXPECT_TRUE(Sees("Canvas - MenuTop"));
}

TEST_F(HomesTest, ASlugOfTheCampIsSeenFromNear)
{
    WorldLevelManager::Instance()->ExecuteLoadTraining();
    Rest(4);
    // Noted before zooming in, as Back has to bring the camera to exactly this position again.
    const auto home = Camera::Main()->Host()->WorldPosition();
    Tap("3");
    Play(1);
    EXPECT_TRUE(Sees("zoomui_3"));
    EXPECT_TRUE(WorldCamera::IsZoomedIn());
    Back();
    Play(1);
    EXPECT_FALSE(Sees("zoomui_3"));
    EXPECT_EQ(Camera::Main()->Host()->WorldPosition(), home);
}

// Otherwise, on the way back from the trophy room, the camera would fly to this slug.
TEST_F(HomesTest, WhoComesHomeAnewHasNoSlugSelected)
{
    Tap("2");
    Play(1);
    EXPECT_EQ(GlobalValue::selectedRacerId, 2);
    WorldLevelManager::Instance()->ExecuteLoadGarden();  // as from the shop
    Rest(4);
    // The selection is global and would outlive the old world, so the load itself has to set it
    // back to 0.
    EXPECT_EQ(GlobalValue::selectedRacerId, 0);
}

// The smallest camp has places for two racers. If both farm and camp are too full, only the farm is mentioned.
TEST_F(HomesTest, ACrowdedFarmSaysWhoIsTooMany)
{
    const std::string racers = R"({"id": 4, "cli": 4}, {"id": 5, "cli": 4}, {"id": 6, "cli": 4})";
    const std::string broodmares = R"(, {"id": 7, "cli": 12}, {"id": 8, "cli": 12})";
    const struct { std::string slugs; bool isSlugOver; const char* said; } cases[] = {
        {racers, true, "合宿所が ぎゅうぎゅうじゃ。"}, {racers + broodmares, true, "牧場が ぎゅうぎゅうじゃ。"}, {racers, false, ""}};
    for (const auto& [slugs, isSlugOver, said] : cases) {
        Have<UserRacerModel>("[" + slugs + "]");
        WorldLevelManager::Instance()->ExecuteLoadGarden(nullptr, isSlugOver);
        // Play and not Rest, which would click away the message that is read next.
        Play(4);
        const auto words = App::Current().stage().Find("CommentValue");
        // Only as many bytes as expected are compared, so the message may go on after its first
        // sentence.
        EXPECT_EQ(words ? words->Get<Text>()->text.substr(0, std::string(said).size()) : "", said);
        EXPECT_EQ(Sees("合宿所へ"), !isSlugOver);
        // Closes the window, so that the next round doesn't begin under it.
        if (isSlugOver) Tap("OK");
    }
}

// The second load may begin during the fade-out, in the dark, or during the fade-in.
TEST_F(HomesTest, OfTwoWorldsTheOneLoadedLaterIsShown)
{
    const auto worlds = WorldLevelManager::Instance();
    const auto camp = [&] { worlds->ExecuteLoadTraining(); };
    const auto garden = [&] { worlds->ExecuteLoadGarden(); };
    // From the second round on, the camp of the round before is the starting point, so the farm is
    // really a change of world.
    for (const double seconds : {0.0, 0.1, 0.25, 0.4, 0.5}) {
        garden();
        Play(seconds);
        camp();
        Play(2);
        EXPECT_EQ(worlds->CurrentSceneEnum(), CurrentSceneEnum::HomeTrainingRoom) << seconds;
        EXPECT_TRUE(Sees("牧場へ")) << seconds;
        // A fade that the first load began must not be left over, or the screen would stay
        // covered.
        EXPECT_FALSE(FadeManager::IsFading().Value()) << seconds;
    }
}
