/*
 * Builds the whole result screen in OnStart. FillPlaces must come first, since the place, the
 * prize, the music and the list read RealOrder. The player's result and the race card are fetched
 * next, because the helpers use both without asking whether they are set. Order gives the sequence
 * of the lines, while RealOrder is the place that is shown and may be shared in a dead heat.
 */
#include "raceflow/RaceResultPresenter.h"

#include "data/RaceResultModel.h"
#include "data/UserBattleModel.h"
#include "data/UserHoldRaceModel.h"
#include "data/UserRacerEntity.h"
#include "framework/AudioManager2.h"
#include "framework/ExCollection.h"
#include "framework/enums/BodyShapeEnum.h"
#include "framework/enums/ZekkenColorEnum.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/Format.h"
#include "race/sim/GameRacerModel.h"
#include "race/sim/RaceUtils.h"
#include "raceflow/JockeyComment.h"
#include "raceflow/RaceMissions.h"
#include "racer/GameRacerView.h"
#include "store/master/MasterJockeyModel.h"
#include "store/master/MasterRaceCardEntity.h"
#include "ui/CommentaryManager.h"
#include "ui/FillList.h"

namespace {
const ComponentType<RaceResultPresenter> kType;
const ComponentType<RaceResultOrderListNodePresenter> kNode;

// If dead heats were not calculated, each place is its own.
void FillPlaces()
{
    // Only a RealOrder below 1 is filled in, so places that were already calculated are kept.
    for (const auto& finisher : RaceResultModel::Get()->FindAll())
        if (finisher->RealOrder() < 1) finisher->SetRealOrder(finisher->Order());
}

// A fat slug carries its jockey higher.
Vector2 SeatOn(const GameRacerEntity& racer)
{
    constexpr float kMetre = 70;
    // Scales the seat to the units of the anchored position: an offset of 0.5 moves the rider by
    // 35.
    return ExBodyShapeEnum::GetJockeyPosition(racer.BodyShapeId(), racer.BodySizeId()) * kMetre;
}
}

void RaceResultPresenter::OnStart()
{
    FillPlaces();
    _player = RaceResultModel::Get()->FindPlayer();
    _raceCard = UserHoldRaceModel::Get()->First()->MasterRaceCard();
    // The global keeps its former value if the result has no UserRacer.
    if (const auto racer = _player->UserRacer()) GlobalValue::beforeExhaustion = racer->Exhaustion();

    ShowPlayer();
    CommentaryManager::Instance()->ShowWindow(CommentaryWindowTypeEnum::WindowOnlyWithoutArrow, JockeyComment());
    PlayMusic();
    Repeat(this, [this] { return OnClickNextButton(); });
    PreparePost();
    RaceMissions::CheckMission();
    RaceMissions::CheckAchievement();
    ShowFinishers();
}

void RaceResultPresenter::OnDestroy() { AudioManager2::Instance()->StopAllSE(); }

void RaceResultPresenter::ShowPlayer() const
{
    const int place = _player->RealOrder();
    const auto battle = UserBattleModel::FindHeld();
    UserRacerInfoHeader->SetName(battle ? battle->NameOfHeader() : std::to_string(_player->RacerId()));
    // The label's own text serves as the pattern and is overwritten, so a second call would find
    // no placeholder to fill.
    PlayerRaceOrderValue->text = Format(PlayerRaceOrderValue->text, {place});
    PlayerRacePriceValue->text = _raceCard->GetPrizeMoneyText(place);
    Prize->SetActive(!battle);  // battles have no prize

    const auto racer = GameRacerModel::Get()->FindPlayer();
    GameRacerView::InitializeRacerAppearance(Slug, racer);
    // The style depends on the racer's Id, as it does for the icons in the list, so the slug can
    // be matched with its line.
    const std::string gate = ExZekkenColorEnum::StyleSheet(racer->Id());
    Rider->sprite = Rider->sprite.Styled(gate);
    RiderMark->sprite = racer->Jockey()->Mark().Styled(gate);
    // The seat is added to the position the rider already has; calling this twice would lift him
    // twice.
    Rider->Host()->SetAnchoredPosition(Rider->Host()->AnchoredPosition() + SeatOn(*racer));
    if (place == 1) GameRacerView::LetSlugBeam(Slug);
}

// The list opens at the player's slug, with the two that were before it.
void RaceResultPresenter::ShowFinishers() const
{
    constexpr int kSeenBefore = 2;
    const auto finishers = ExCollection::OrderBy(RaceResultModel::Get()->FindAll(), &RaceResultEntity::Order);
    const auto lines = FillList<RaceResultOrderListNodePresenter>(RaceResultOrderListScrollView, finishers);
    // The number of lines to scroll past: a slug with Order 5 gives 5 - 1 - 2 = 2, so the third
    // and fourth stay visible above it. The height of the first line stands for that of each line.
    const auto passed = static_cast<float>(_player->Order() - 1 - kSeenBefore);
    RaceResultOrderListScrollView->Content->SetAnchoredPosition({0, passed * lines.front()->Host()->Size().y});
}

void RaceResultPresenter::PlayMusic() const
{
    const auto audio = AudioManager2::Instance();
    // A shared first place counts as a win here. Among wins, a race without a grade gets a tune of
    // its own.
    if (_player->RealOrder() > 1) audio->PlayBGM("bgm_26", false);
    else audio->PlayBGM(_raceCard->RaceGradeType() == RaceGradeEnum::None ? "bgm_24" : "bgm_25");
    audio->PlaySE("se_27", true);
}

void RaceResultOrderListNodePresenter::Show(const Row<RaceResultEntity>& finisher) const
{
    const bool isPlayer = finisher->RacerType() == RaceRacerTypeEnum::PLAYER;
    OrderValue->text = std::to_string(finisher->RealOrder());
    RaceOrderValue->text = std::to_string(finisher->Id());
    NameValue->text = finisher->RacerName();
    // Asks for Order, not RealOrder, so a single line shows the running time. In a dead heat for
    // first, the second line shows place 1 but still a margin.
    TimeValue->text = finisher->Order() == 1 ? RaceUtils::RunningtimeText(finisher->RunningTime())
                                             : finisher->goaledMarginToString();
    IconValue->sprite = IconValue->sprite.Styled(ExZekkenColorEnum::StyleSheet(finisher->Id()));
    PlayerPlateValue->SetActive(isPlayer);
    // Other finishers keep the colours that their node came with.
    if (!isPlayer) return;
    OrderValue->color = TimeValue->color = PlayerColor;
    NameValue->color = PlayerNameColor;
}
