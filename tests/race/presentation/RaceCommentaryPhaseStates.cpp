/*
 * Sets up a moment of a race by hand and checks what a commentary state says about it and which
 * phase it wants next. Field sets positions, speeds and ranks, Finish the results with their
 * margins, and Hold the race card. A state can remember what it has said, so some tests make a new
 * one for each comment while others keep one through several situations. Many cases come in pairs
 * just on either side of a limit.
 */
#include "race/presentation/RaceCommentaryPhaseStates.h"

#include <gmock/gmock.h>

#include "data/CourseShapeModel.h"
#include "data/RaceResultModel.h"
#include "data/UserRaceRecordModel.h"
#include "race/presentation/RaceScreenTest.h"

using testing::AnyOf;
using testing::HasSubstr;
using testing::Not;

struct RaceCommentaryPhaseStatesTest : RaceScreenTest {
    // Places number 1 at the first position, and so on. All others are at the last one.
    void Field(const std::vector<float>& positions)
    {
        for (const auto& racer : GameRacerModel::Get()->FindAll()) {
            // With {4, 2}, number 1 gets index 0 and number 12 gets min(12, 2) - 1 = 1, the last
            // position. The list must not be empty: 0 - 1 wraps around in an unsigned type.
            const auto place = std::min(static_cast<std::size_t>(racer->Id()), positions.size()) - 1;
            // The steps before and after are the same, so a position taken between them is the
            // same too.
            racer->prevRunningParameter.position.x = racer->nextRunningParameter.position.x = positions[place];
            racer->presentPosition.x = positions[place];
            // The first three are a little faster than the rest. Tests about speed build on this
            // difference.
            racer->nextRunningParameter.vector.x = racer->Id() <= 3 ? 10 : 9;
            // The rank follows the number and not the position, so positions should be given in
            // descending order.
            racer->PresentOrder = racer->Id();
        }
    }
    Row<GameRacerEntity> Racer(int id) const { return GameRacerModel::Get()->FindById(id); }
    void Finish(float second, float third)
    {
        // Removes the results of the case before. The winner gets no margin.
        RaceResultModel::Get()->DeleteAll();
        RaceResultModel::Get()->UpdateAndAdd(ValueList{ValueMap{{"id", 1}, {"order", 1}},
                                                       ValueMap{{"id", 2}, {"order", 2}, {"goaledMargin", second}},
                                                       ValueMap{{"id", 3}, {"order", 3}, {"goaledMargin", third}}});
    }
    template <class State>
    std::string Said() const { return State().GetComment().text; }
};

TEST_F(RaceCommentaryPhaseStatesTest, TheLastOfThreeCrownsNeedsTheTwoBeforeIt)
{
    Hold(1024);
    const std::string plain = "夏を越して成長を遂げた乙女たちの戦い、\n「なめなめ秋華賞」！";
    EXPECT_EQ(Said<RaceCommentaryPhase1State>(), plain);
    // Race 419 is won, but 519 only by another uri, 18; number 17 came second there. Wins of
    // different slugs do not add up.
    Have<UserRaceRecordModel>(R"([{"id": 1, "uri": 17, "rci": 419, "ro": 1}, {"id": 2, "uri": 17, "rci": 519, "ro": 2},
                                  {"id": 3, "uri": 18, "rci": 519, "ro": 1}])");
    EXPECT_EQ(Said<RaceCommentaryPhase1State>(), plain);
    // Changes the rank of record 2 alone. Now 17 has won both races, and the third crown is within
    // reach.
    Have<UserRaceRecordModel>(R"([{"id": 2, "ro": 1}])");
    EXPECT_EQ(Said<RaceCommentaryPhase1State>(), "もちろん目指すは三冠達成！\n運命の「なめなめ秋華賞」！");
    Hold(101);
    EXPECT_EQ(Said<RaceCommentaryPhase1State>(), "各なめゲートに収まりました");
}

TEST_F(RaceCommentaryPhaseStatesTest, ALateStartIsTheMostImportantNews)
{
    // Two metres between first and last make an uneven start; with 2.1 the gap is 1.9, and the
    // start counts as clean.
    Field({4, 2});
    EXPECT_EQ(Said<RaceCommentaryPhase3State>(), "ちょっとバラついたスタートとなりました");
    Field({4, 2.1f});
    EXPECT_EQ(Said<RaceCommentaryPhase3State>(), "各なめそろっての綺麗なスタート");
    Racer(3)->UpdateField({{"irs", true}});
    EXPECT_THAT(Said<RaceCommentaryPhase3State>(), HasSubstr("シオコショウ"));
    // Number 3 still has its "irs", but the "ils" of number 5 goes before it.
    Racer(5)->UpdateField({{"ils", true}});
    const auto comment = RaceCommentaryPhase3State().GetComment();
    EXPECT_THAT(comment.text, HasSubstr("ツユノアトサキ"));
    EXPECT_EQ(comment.faceId, 2);
}

TEST_F(RaceCommentaryPhaseStatesTest, WhoLeadsIsNamedBeforeTheSecond)
{
    Field({4, 2});
    const std::string said = Said<RaceCommentaryPhase4State>();
    EXPECT_LT(said.find(Racer(1)->Name()), said.find(Racer(2)->Name())) << said;
}

TEST_F(RaceCommentaryPhaseStatesTest, HowTheLeaderComesIntoTheHomeStraight)
{
    // A lead of 8 is enough for the leader to stay in front "のまま", and 7.9 is not. Further down, 1
    // is a narrow lead and 0.9 an open fight.
    Field({20, 12, 5});
    EXPECT_THAT(Said<RaceCommentaryPhase11State>(), HasSubstr("のまま"));
    Field({20, 12.1f, 5});
    EXPECT_THAT(Said<RaceCommentaryPhase11State>(), Not(HasSubstr("のまま")));
    Field({20, 19, 18});
    EXPECT_EQ(Said<RaceCommentaryPhase11State>(), "横一杯にひろがった\nヌメリスターがわずかに先頭");
    Field({20, 19.1f, 18});
    EXPECT_EQ(Said<RaceCommentaryPhase11State>(), "さぁ、直線のたたきあい！");
}

// On the back straight the commentator names all slugs, again and again; elsewhere he makes general remarks.
TEST_F(RaceCommentaryPhaseStatesTest, TheWayThroughTheField)
{
    using enum RaceCommentaryPhaseEnum;
    Hold(518);
    PlaceCourse();
    const auto blocks = CourseShapeModel::Get()->FindAll();
    const auto straight = std::ranges::find_if(blocks, [](const auto& block) { return block->IsBackStraight(); });
    // TotalLength reaches to the end of the block, so one metre less is still on the back straight
    // and one more is past it. The course must have such a block, as the iterator is used
    // unchecked.
    const float onStraight = (*straight)->TotalLength() - 1, offStraight = (*straight)->TotalLength() + 1;
    // Puts the third corner exactly where the leader of the last case is, which must be enough for
    // Phase9.
    GameDataManager::Instance()->_distanceTo3rdCorner = offStraight + 100;

    // Each column is the answer of one state, from Phase5 to Phase8. None means that the state
    // goes on speaking: on the straight the one for Phase6 has more slugs to name.
    const struct { float leader; RaceCommentaryPhaseEnum afterLeader, afterSecond, afterAll, afterJoke; } cases[] = {
        {onStraight, Phase6, None, Phase5, Phase5},
        {offStraight, Phase8, Phase8, Phase8, None},
        {offStraight + 100, Phase9, Phase9, Phase9, Phase9},
    };
    for (const auto& [leader, afterLeader, afterSecond, afterAll, afterJoke] : cases) {
        Field({leader, leader - 10});
        // The comma keeps the order: first the comment, then the question about the next phase,
        // which may depend on what was just said.
        const auto after = [](RaceCommentaryPhaseState&& state) { return state.GetComment(), state.GetNextPhase(); };
        EXPECT_EQ(after(RaceCommentaryPhase5State()), afterLeader) << leader;
        EXPECT_EQ(after(RaceCommentaryPhase6State()), afterSecond) << leader;
        EXPECT_EQ(after(RaceCommentaryPhase7State()), afterAll) << leader;
        EXPECT_EQ(after(RaceCommentaryPhase8State()), afterJoke) << leader;
    }
}

TEST_F(RaceCommentaryPhaseStatesTest, ASecondRoundThroughTheFieldCanBreakOffBeforeItsFirstWord)
{
    using enum RaceCommentaryPhaseEnum;
    GameDataManager::Instance()->_isStraightOnlyCourse = true;
    GameDataManager::Instance()->_distanceTo3rdCorner = 500;
    Field({100, 90});
    RaceCommentaryPhase6State state;
    RaceCommentaryPhaseEnum next = None;
    // Eleven comments name everyone behind the leader in a field of twelve, and then Phase7 is
    // due.
    for (int named = 0; named < 11; ++named) state.GetComment(), next = state.GetNextPhase();
    EXPECT_EQ(next, Phase7);
    // Asked right after Initialize, before any comment. At 100 the round may begin; at 500, the
    // third corner, it breaks off for Phase9. A further round at the same place gives None, so
    // this state does not ask for Phase9 twice.
    const struct { float leader; RaceCommentaryPhaseEnum after; } rounds[] = {{100, None}, {500, Phase9}, {500, None}};
    for (const auto& [leader, after] : rounds) {
        state.Initialize();
        Field({leader, 90});
        EXPECT_EQ(state.GetNextPhase(), after) << leader;
    }
}

TEST_F(RaceCommentaryPhaseStatesTest, AQuickRunIsMentionedWhenTheSlugIsNamed)
{
    Field({100, 90, 80});
    Racer(2)->UpdateField({{"iqr", true}});
    // Phase5 comes first, as in a race. Phase6 then begins with the second, number 2, and must
    // mention its "iqr" along with the name.
    RaceCommentaryPhase5State().GetComment();
    EXPECT_THAT(Said<RaceCommentaryPhase6State>(), AnyOf("おっと、カタツムリダマシが\nかかり気味にあがっていきます！",
                                                         "カタツムリダマシがあがっていく\nこれはかかっているのか？"));
}

// The comments are random: checks which can occur, and which cannot.
TEST_F(RaceCommentaryPhaseStatesTest, TheFightForTheLead)
{
    // One state for the whole test, because it remembers which remarks it has made.
    RaceCommentaryPhase12State state;
    const auto says = [&](const char* words) {
        // A remark with a chance of 1 in 50 stays away for 300 tries in about 0.2 % of runs, so
        // false means very unlikely rather than impossible.
        for (int i = 0; i < 300; ++i)
            if (state.GetComment().text.find(words) != std::string::npos) return true;
        return false;
    };
    // A lead of 0.4 is a fight side by side. Nobody pulls away yet, and nobody closes in.
    Field({100, 99.6f, 90});
    EXPECT_THAT(state.GetComment().text, AnyOf("カタツムリダマシをかわして\nヌメリスターが\n先頭に踊り出た！",
                                              "ここでヌメリスターが\n抜け出した！"));
    EXPECT_FALSE(says("抜け出した"));  // said only once
    EXPECT_TRUE(says("２匹並んだ！\n内にカタツムリダマシ\n外からヌメリスター"));
    EXPECT_FALSE(says("突き放す"));
    EXPECT_FALSE(says("追い上げてくる"));

    // Now the lead is 5, enough for pulling away.
    Field({100, 95, 90});
    EXPECT_TRUE(says("さらにヌメリスターが\n後続を突き放す！"));
    Racer(8)->presentVector.x = 20;  // the fastest, but not in the next step
    EXPECT_TRUE(says("ペタペタも\n飛んできた！"));
    // As fast as the first three in the next step as well, where Field had given it 9.
    Racer(8)->nextRunningParameter.vector.x = 10;
    EXPECT_TRUE(says("ペタペタの脚色もいい！"));
    EXPECT_FALSE(says("飛んできた"));
    // Field had ranked it seventh. As ninth, the favourite is worth a remark.
    Racer(7)->PresentOrder = 9;
    EXPECT_TRUE(says("１番人気イナズマドロン"));
}

TEST_F(RaceCommentaryPhaseStatesTest, TheGoal)
{
    // The margins decide first, from a finish too close to call to a clear win. The last three
    // rows have the same margins and differ in where the winner was at 600 m: first, ninth or
    // tenth.
    const struct { float second, third; int place600, place200; const char* says; } cases[] = {
        {0.1f, 0.05f, 1, 1, "誰が勝ったのか全くわかりません！"},
        {0.2f, 0.1f, 1, 1, "ゴールイン！\n最後とどいたか、踏ん張ったのか！？"},
        {0.2f, 0.2f, 1, 1, "２匹そろってゴールイン！\nどちらが勝ったかわかりません！"},
        {0.4f, 0.1f, 1, 1, "一団となったままゴールイン！\nヌメリスターが体勢有利か！？"},
        {0.8f, 0, 1, 1, "これは鮮やか！\nヌメリスターが逃げ切りました！"},
        {2, 1, 1, 2, "好位から抜け出しゴールイン！\n勝ったのはヌメリスターです！"},
        {2, 1, 9, 2, "今、ヌメリスターがゴールイン！\n見事に差しきりました！"},
        {2, 1, 10, 2, "スゴイ脚でヌメリスターが\n前をとらえました！"},
    };
    for (const auto& [second, third, place600, place200, says] : cases) {
        Finish(second, third);
        // Replaces the whole map, so the places of the case before are gone. Number 1, the winner,
        // is the one entry.
        GameDataManager::Instance()->_remain600mOrder = {{1, place600}};
        GameDataManager::Instance()->_remain200mOrder = {{1, place200}};
        EXPECT_EQ(Said<RaceCommentaryPhase15State>(), says);
    }
}
