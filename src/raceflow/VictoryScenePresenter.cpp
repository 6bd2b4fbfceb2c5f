/*
 * Sets up the celebration of a won race and leads on to what follows it. OnStart picks the music,
 * dresses slug and jockey, switches on decorations and starts Celebrate. That routine runs the
 * toss, waits for a touch and goes on to the race result or, for a G1 race, to the newspaper. The
 * held race and the player's racer come from shared models, which must be filled before the scene
 * starts.
 */
#include "raceflow/VictoryScenePresenter.h"

#include "data/UserHoldRaceModel.h"
#include "engine/Tween.h"
#include "engine/animation/Animator.h"
#include "engine/animation/Particles.h"
#include "engine/space/Camera.h"
#include "framework/AudioManager2.h"
#include "framework/enums/SlugModelEnums.h"
#include "framework/enums/ZekkenColorEnum.h"
#include "framework/touch/ExCustomTrigger.h"
#include "race/sim/GameRacerModel.h"
#include "raceflow/NewspaperPresenter.h"
#include "store/master/MasterJockeyModel.h"
#include "store/master/MasterRaceCardEntity.h"
#include "store/master/MasterRacecoursePlaceModel.h"
#include "ui/AnimationRelays.h"
#include "ui/LevelManager2.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<VictoryScenePresenter> kType;

constexpr float kTossHeight = 0.5f, kTossSeconds = 0.9f;

Row<MasterRaceCardEntity> Card() { return UserHoldRaceModel::Get()->First()->MasterRaceCard(); }
RaceGradeEnum Grade() { return Card()->RaceGradeType(); }
}

void VictoryScenePresenter::OnStart()
{
    const auto audio = AudioManager2::Instance();
    audio->PlayBGM(Grade() == RaceGradeEnum::None ? "bgm_24" : "bgm_25");
    audio->PlaySE("se_27");
    InitializeRacerAppearance();
    Decorate();
    LevelManager2::Instance()->ClearAllUI();
    Start(Celebrate());

    const auto press = Camera::Main()->Host()->GetFirstBelow<NewsPaperEventTrigger>();
    press->_onCameraFlash.Subscribe(this, [this] {
        AudioManager2::Instance()->PlaySE("se_30");
        Effect_Flash->Get<Particles>()->Play();
    });
}

void VictoryScenePresenter::InitializeRacerAppearance() const
{
    const auto winner = GameRacerModel::Get()->FindPlayer();
    GameRacerView::InitializeRacerAppearance(AdultSlug, winner);
    // Must follow the dressing, which would put the slug's own eyes, eyebrow and mouth back.
    GameRacerView::LetSlugBeam(AdultSlug);
    AdultSlug->Get<Animator>()->Play(NameOf(SlugAnimationClipEnum::touch_do));

    // Jockey and cap are separate pictures, so both get the same style, chosen by the racer's id
    // in the race.
    const std::string gate = ExZekkenColorEnum::StyleSheet(winner->Id());
    Jockey->picture = winner->Jockey()->Tossed("cheers").Styled(gate);
    Cap->picture = winner->Jockey()->Tossed("cap").Styled(gate);
}

void VictoryScenePresenter::Decorate() const
{
    // The levels add up: G1 shows all three, G2 the first two, and any other grade just the first.
    Level_1->SetActive(true);
    Level_2->SetActive(Grade() == RaceGradeEnum::G1 || Grade() == RaceGradeEnum::G2);
    Level_3->SetActive(Grade() == RaceGradeEnum::G1);
    // The children of Places are named by racecourse place id; a place without such a child gets
    // no scenery of its own.
    if (const auto look = Places->Find(std::to_string(Card()->RacecoursePlaceEntity()->Id()))) look->SetActive(true);
}

// Touches count only after some seconds, so that the player does not leave by accident.
Routine VictoryScenePresenter::Celebrate()
{
    const auto jockey = Jockey->Host();
    const Vector3 highest = jockey->Position() + Vector3(0, kTossHeight, 0);
    // Half of the toss time is given to the way up: 0.45 of 0.9 seconds.
    Tween::Position(jockey, highest, kTossSeconds / 2).Swing();
    const auto word = GameRacerView::CreateVictoryUI();
    const auto worlds = WorldLevelManager::Instance();
    worlds->ComeToLight();
    co_await Seconds(3);
    co_await ExCustomTrigger::OnScreenTouch(this);
    Effect_Flash->SetActive(false);
    word->DestroyNow();
    if (Grade() != RaceGradeEnum::G1) co_return worlds->ExecuteLoadRaceResult();
    // The tween has to end first, or it would move the jockey away from the position set next.
    Tween::KillAll(jockey);
    jockey->SetPosition(highest);  // so that the photo shows the slug's whole face
    co_await GameRacerView::CreateNewspaperUI()->Get<NewspaperPresenter>()->NewspaperRoutine();
}
