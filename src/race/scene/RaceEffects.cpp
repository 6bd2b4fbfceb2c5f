/*
 * Starts the effects of a race at their moments. OnStart subscribes to the phases of the
 * commentary and watches the leader: for the loud crowd, the last effort, the picture of a G1
 * finish and the removal of the gate. StartRunning is called from outside when the race starts,
 * after the racers have been placed, and ties splashes and sounds to their strides. OnDestroy
 * silences everything and calms the crowd.
 */
#include "race/scene/RaceEffects.h"

#include "data/UserHoldRaceModel.h"
#include "engine/Random.h"
#include "engine/StreamSources.h"
#include "engine/animation/Animator.h"
#include "engine/animation/Particles.h"
#include "engine/draw/Display.h"
#include "framework/AppDefine.h"
#include "framework/AudioManager2.h"
#include "framework/enums/SlugModelEnums.h"
#include "framework/state/GameDataManager.h"
#include "race/course/Course.h"
#include "race/presentation/RaceStateProcessor.h"
#include "race/scene/RaceGatePresenter.h"
#include "race/scene/RacePlayback.h"
#include "race/sim/GameRacerModel.h"
#include "racer/RaceAnimBehaviours.h"
#include "store/master/MasterRaceCardEntity.h"

namespace {
const ComponentType<RaceEffects> kType;

constexpr int kBlockWithoutGate = 4;
constexpr float kMusicChange = 10;

// A random speed, so that the slugs do not move in step.
void Animate(const Handle<Object>& slug, RaceAnimationEnum animation)
{
    const auto animator = slug->Get<Animator>();
    animator->SetTrigger(std::string(NameOf(animation)));
    animator->speed = Random::Range(0.9f, 1.1f);
}
}

void RaceEffects::OnStart()
{
    using enum RaceCommentaryPhaseEnum;
    const auto card = UserHoldRaceModel::Get()->First()->MasterRaceCard();
    const bool isG1 = card->RaceGradeType() == RaceGradeEnum::G1;
    // Subscribed before Phase12, so when a skip sets off both at once, the crowd comes before the
    // last effort.
    OnceAt(Phase11, [this, isG1] {
        BgNormal->SetActive(false);
        BgHeatUp->SetActive(true);
        Course::Find()->isCheering = true;
        AudioManager2::Instance()->PlaySE(isG1 ? "se_32" : "se_31", true, 1, true);
    });
    OnceAt(Phase12, [this] { StartLastEffort(); });
    if (isG1) TakeGoalPicture(card->Id());
    // The gate is taken away once, when the leader has reached block 4.
    Watch(this, [] { return GameRacerModel::Get()->FindFirstRacer()->CurrentBlockId >= kBlockWithoutGate; })
        .Where([](bool hasLeft) { return hasLeft; }).First()
        .Subscribe(this, [this] { Host()->Get<RaceGatePresenter>()->DiableGate(); });
}

void RaceEffects::OnDestroy()
{
    if (const auto sound = AudioManager2::Instance()) sound->StopAllSE();  // null when the game closes
    if (const auto course = Course::Find()) course->isCheering = false;    // it stays visible behind the result
}

// A skip may jump over phases, hence >=. PhaseForceGoal, set when the player leaves early, starts no effect.
void RaceEffects::OnceAt(RaceCommentaryPhaseEnum phase, std::function<void()> effect)
{
    // First ends the subscription, so an effect runs at most once. A jump straight to Phase15
    // still starts the effects of Phase11 and Phase12.
    RaceCommentaryPhaseStateProcessor::State()
        .Where([phase](RaceCommentaryPhaseEnum now) { return now >= phase && now <= RaceCommentaryPhaseEnum::Phase15; })
        .First().Subscribe(this, std::move(effect));
}

void RaceEffects::StartRunning()
{
    for (const auto& racer : Host()->Get<RacePlayback>()->Racers()) {
        const auto slug = racer->Find("slug");
        Animate(slug, RaceAnimationEnum::Run);
        FollowStrides(slug);
    }
}

void RaceEffects::FollowStrides(Handle<Object> slug)
{
    const auto drops = slug->Find("Run")->Get<Particles>();
    // The first stride from Replay on ends the subscription for good, so the finish is shown again
    // without these splashes and sounds.
    slug->Get<RunEffectEventTrigger>()->_raceRunEffectSubject
        .TakeWhile([] { return RaceStateProcessor::Value() < RaceStateEnum::Replay; })
        .Subscribe(this, [drops] {
            drops->Play();
            AudioManager2::Instance()->PlaySE("se_22", false, Random::Range(0.95f, 1.05f));
        });
}

void RaceEffects::StartLastEffort() const
{
    for (const auto& racer : Host()->Get<RacePlayback>()->Racers()) {
        const auto slug = racer->Find("slug");
        Animate(slug, RaceAnimationEnum::Run_Goal);
        // These are the drops that FollowStrides plays; those of the sprint replace them.
        slug->Find("Run")->SetActive(false);
        slug->Find("Run_Goal")->SetActive(true);
    }
    FocusLine->SetActive(true);
    AudioManager2::Instance()->PlayBGM("bgm_21", true, kMusicChange);
}

// Saves a picture of the winner on the line, to be shown in the ending.
void RaceEffects::TakeGoalPicture(int raceCardId)
{
    Watch(this, [] {
        // At least, not equal: the position moves on in steps and would hardly ever hit the line
        // exactly.
        return GameRacerModel::Get()->FindFirstRacer()->presentPosition.x >= GameDataManager::Instance()->_goalPosition;
    }).Where([](bool isThere) { return isThere; }).First().Subscribe(this, [raceCardId] {
        // The name depends on the card alone, so a later race with the same card writes to the
        // same path.
        const std::string path = AppDefine::ScreenShotPath() + "/" + std::to_string(raceCardId) + ".png";
        App::Current().service<Display>().SavePngOnWorker(path);  // else the race would jerk on the goal line
    });
}
