/*
 * Tests the way from the paddock to the race card and what the card shows: favourites, guessed
 * abilities, running styles and the jockey's advice. Most tests call `Enter`, which logs in with a
 * race already held and waits for the paddock, and then `GoToCard`, which skips it. `GoToCard`
 * needs the paddock on the screen. The test of the odds enters a field directly and needs no
 * screen.
 */
#include "raceflow/RaceCardPresenter.h"

#include "data/UserHoldRaceModel.h"
#include "data/UserRaceRecordModel.h"
#include "home/TitleLanding.h"
#include "race/sim/GameRacerModel.h"
#include "raceflow/AbilityGuess.h"
#include "raceflow/RaceEntryTest.h"
#include "raceflow/RaceField.h"
#include "ui/CommentaryManager.h"
#include "ui/LevelManager2.h"

struct RaceCardPresenterTest : RaceEntryTest {
    // Both tables must be filled before the login, which takes the player back into the held race.
    // The wait ends as soon as the paddock is up, and after 50 × 0.1 = 5 seconds at the latest
    // without failing by itself.
    void Enter(int raceCardId)
    {
        Have<UserHoldRaceModel>("[" + HeldRace(raceCardId) + "]");
        Have<UserModel>(R"([{"id": 1, "gs": 101}])");
        TitleLanding::ExecuteLogin();  // as after a restart of the game
        for (int i = 0; i < 50 && !IsInPaddock(); ++i) Play(0.1);
    }
    void GoToCard()
    {
        Tap("スキップ");
        Play(1);
    }
    bool IsInPaddock() const { return LevelManager2::Instance()->CheckActiveInStackObject("Canvas - RacePaddock"); }
    static StrategyEnum Strategy() { return GameRacerModel::Get()->FindPlayer()->Strategy(); }
};

TEST_F(RaceCardPresenterTest, OfEqualOddsTheFirstIsTheFavourite)
{
    // The rows carry no id and are found by their position, from 1. Slugs 2 and 3 share the odds
    // of 24, so 2 is first and 3 second. Marks break ties the same way: by `sp`, 3 leads with 60,
    // then 1 comes before 2 at 50, and 6 is fourth with 12.
    const auto field = Json::Read(R"([{"os": 31, "sp": 50, "st": 70}, {"os": 24, "sp": 50, "st": 80, "rt": "h"},
        {"os": 24, "sp": 60, "st": 60, "w": 450, "iw": 400}, {"os": 99, "sp": 10, "ci": 11},
        {"os": 98, "sp": 11}, {"os": 97, "sp": 12}])");
    RaceField::Enter(*field->List(), {});
    const struct { int racerId, popularity; std::vector<std::string> guess; } cases[] = {
        {1, 3, {"○", "○", "◎", "◎"}}, {2, 1, {"▲", "◎", "○", "○"}}, {3, 2, {"◎", "▲", "▲", "▲"}},
        {4, 6, {"－", "△", "△", "△"}}, {6, 4, {"△", "－", "－", "－"}}};
    for (const auto& [racerId, popularity, guess] : cases) {
        const auto racer = GameRacerModel::Get()->FindById(racerId);
        EXPECT_EQ(racer->Popularity(), popularity) << racerId;
        EXPECT_EQ(AbilityGuess(*racer), guess) << racerId;
    }
}

TEST_F(RaceCardPresenterTest, TheJockeyHasAWordOnEachStrategy)
{
    Enter(523);
    GoToCard();
    EXPECT_TRUE(CommentaryManager::Instance()->IsShowWindow());
    Play(3);
    Touch();
    Play(0.5);
    EXPECT_FALSE(CommentaryManager::Instance()->IsShowWindow());
    // The last strategy is tapped twice: choosing it again keeps it, and the jockey still speaks.
    const std::pair<const char*, StrategyEnum> strategies[] = {
        {"逃げ", StrategyEnum::Nige}, {"追込", StrategyEnum::Oikomi}, {"追込", StrategyEnum::Oikomi}};
    for (const auto& [name, strategy] : strategies) {
        Tap(name);
        Play(3);
        EXPECT_EQ(Strategy(), strategy);
        EXPECT_TRUE(CommentaryManager::Instance()->IsShowWindow());
    }
    Photograph("race-card-advice");
    Touch();
    Play(0.5);
    Photograph("race-card");
    Tap("詳細");
    Play(0.5);
    Photograph("race-detail");
    Back();
    Play(0.5);
    EXPECT_TRUE(Sees("レース開始"));
}

TEST_F(RaceCardPresenterTest, AStyleIsKnownFromTheRacesBefore)
{
    // Rival 3 has `str` 1 + 3 % 4 = 4 in the held race, hence the fourth arrow. The player's own
    // style stays blank until a record exists, whose `rs` of 2 fills the second. Card 101 shows
    // neither.
    const struct { int raceCardId; const char *records, *ownStyle, *rivalsStyle; } cases[] = {
        {101, "[]", "", ""}, {523, "[]", "", "◁◁◁◀"}, {523, R"([{"id": 1, "uri": 3, "rs": 2}])", "◁◀◁◁", "◁◁◁◀"}};
    for (const auto& [raceCardId, records, ownStyle, rivalsStyle] : cases) {
        Have<UserRaceRecordModel>(records);
        Enter(raceCardId);
        GoToCard();
        const auto styleOf = [&](int racerId) {
            const auto row = app.stage().Find("RaceCardScrollView")->FindDescendant(std::to_string(racerId));
            return row->FindDescendant("StyleText")->Get<Text>()->text;
        };
        EXPECT_EQ(styleOf(7), ownStyle) << raceCardId;
        EXPECT_EQ(styleOf(3), rivalsStyle) << raceCardId;
        EXPECT_EQ(Strategy(), GameRacerModel::Get()->FindPlayer()->GetBestStrategy()) << "however it ran last";
    }
}

// Without any touch: nine seconds for each slug, and five at the end.
TEST_F(RaceCardPresenterTest, ThePaddockLeadsToTheCardOnce)
{
    Enter(523);
    // Twelve slugs take 12 × 9 = 108 seconds, so the paddock is still there; with the last five it
    // ends at 113, before the next check at 115.
    Play(108);
    EXPECT_TRUE(IsInPaddock());
    Play(7);
    EXPECT_FALSE(IsInPaddock());
    EXPECT_TRUE(Sees("レース開始"));
}

TEST_F(RaceCardPresenterTest, AVisitToThePaddockGoesRoundAndEndsOnce)
{
    Enter(523);
    GoToCard();
    Play(3);
    Touch();
    Tap("パドック");
    Play(2);
    // Twelve steps back in a field of twelve pass the first slug and must go on from the last.
    for (int i = 0; i < 12; ++i) Tap("PrevRacerButton");
    EXPECT_TRUE(IsInPaddock());
    Photograph("paddock");
    Back();
    Back();
    Play(0.05);
    // This press comes while the paddock is already closing and must not leave a second screen.
    Back();
    Play(2);
    EXPECT_TRUE(Sees("レース開始"));
}
