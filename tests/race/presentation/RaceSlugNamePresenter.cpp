#include "race/presentation/RaceSlugNamePresenter.h"

#include "data/RaceResultModel.h"
#include "engine/Templates.h"
#include "engine/ui/Screen.h"
#include "race/presentation/RaceScreenTest.h"

struct RaceSlugNamePresenterTest : RaceScreenTest {};

TEST_F(RaceSlugNamePresenterTest, HangsOverTheSlugForEveryCamera)
{
    const auto slug = Object::Make("slug"), plate = Templates::Load("Prefabs/ForRaceScene/RaceSlugName")->Clone();
    plate->Get<RaceSlugNamePresenter>()->SetUp(slug);
    const auto camera = cameras->CurrentCamera->Host(), info = plate->FindDescendant("RacerInfo");
    camera->SetWorldPosition({0, 3, -20});
    Play(0.6);
    EXPECT_TRUE(Sees("イナズマドロン"));
    EXPECT_TRUE(Sees("あなた"));
    EXPECT_EQ(info->AnchoredPosition(), Vector2(320, 568));
    Photograph("race/name_plate");

    slug->SetWorldPosition({2, 0, 0});
    Play(0.1);
    EXPECT_GT(info->AnchoredPosition().x, 320);
    slug->SetWorldPosition({5, 0, 0});  // at the edge of the picture: its name is not cut
    Play(0.1);
    const auto name = plate->FindDescendant("Plate");
    EXPECT_LT(Screen::MiddleOf(*name).x + name->Size().x / 2, Screen::kSize.x);

    constexpr float kCommentatorEnds = 180;
    slug->SetWorldPosition({-2, -3, 0});  // low on the left: it makes room for his head
    Play(0.1);
    EXPECT_LT(info->AnchoredPosition().x - name->Size().x / 2, kCommentatorEnds);
    EXPECT_GE(Screen::MiddleOf(*name).x - name->Size().x / 2, kCommentatorEnds);

    slug->SetWorldPosition({0, 0, -30});  // behind the camera
    Play(0.1);
    EXPECT_FALSE(info->IsActive());
}

TEST_F(RaceSlugNamePresenterTest, InTheLastStraightTheLeaderIsNamed)
{
    GameRacerModel::Get()->FindPlayer()->UpdateField({{"sp", 470}});  // a rival wins
    GameRacerModel::Get()->CalcRealParameterValues();
    Run(100);
    const auto plate = Templates::Load("Prefabs/ForRaceScene/RaceSlugName")->Clone()->Get<RaceSlugNamePresenter>();
    plate->SetUp(replay->Host()->Child(6));
    const auto camera = cameras->CurrentCamera->Host();
    const auto lookAtLeader = [&] {
        const auto leader = GameRacerModel::Get()->FindFirstRacer();
        const Vector3 place = replay->Host()->Child(static_cast<std::size_t>(leader->Id() - 1))->WorldPosition();
        camera->SetWorldPosition(place + Vector3(0, 20, -40));
        camera->TurnTo(place);
        Play(0.1);
        return std::to_string(leader->Id()) + "番 " + leader->Name();
    };
    EXPECT_FALSE(Sees(lookAtLeader()));
    Run(GameDataManager::Instance()->_distanceToLastStraight + 20);
    Play(0.1);
    EXPECT_TRUE(Sees(lookAtLeader()));
    EXPECT_TRUE(Sees(std::to_string(GameRacerModel::Get()->FindPlayer()->PresentOrder) + "位"));

    Run(GameDataManager::Instance()->_goalPosition + 3);
    for (const auto& [margin, isNamed] : {std::pair(0.5f, false), std::pair(2.0f, true)}) {
        RaceResultModel::Get()->FindByOrder(2)->UpdateField({{"goaledMargin", margin}});
        Play(0.1);
        const int winner = RaceResultModel::Get()->FindByOrder(1)->Id();
        EXPECT_EQ(Sees(std::to_string(winner) + "番 " + GameRacerModel::Get()->FindById(winner)->Name()), isNamed);
    }
}
