/*
 * Stages the training in the current world: it finds the slug, the rival and the trainer by name,
 * gives them their looks and speeds, and ties sounds and particles to the events of their
 * animations. The menu row decides whether there is a rival and whether the course is in water,
 * while the racer's condition sets the pace. GlobalValue must therefore hold the chosen training
 * and racer before OnStart runs. The effect on the racer's card follows after a fixed delay.
 */
#include "care/TrainingResultPresenter.h"

#include "care/FadingVolume.h"
#include "care/Wayside.h"
#include "data/UserRacerModel.h"
#include "engine/Random.h"
#include "engine/animation/Particles.h"
#include "engine/animation/Skeleton.h"
#include "framework/AudioManager2.h"
#include "framework/enums/BodyShapeEnum.h"
#include "framework/enums/ConditionEnum.h"
#include "framework/enums/GameColor.h"
#include "framework/state/GlobalValue.h"
#include "racer/GameRacerView.h"
#include "racer/RaceAnimBehaviours.h"
#include "shared/Numbers.h"
#include "store/master/MasterTrainingMenuModel.h"
#include "ui/AnimationRelays.h"

namespace {
const ComponentType<TrainingResultPresenter> kType;

Handle<Object> InWorld(const char* name) { return App::Current().stage().Find(name); }

// Looked up at each call. The callers use the row without a check, so the stored id must name an
// existing menu.
Row<MasterTrainingMenuEntity> Training() { return MasterTrainingMenuModel::Get()->FindById(GlobalValue::selectTrainingId); }

// A random speed, so that the slugs do not move in step.
void Run(Handle<Object> slug)
{
    // Drawn once for each slug, so that all animators below it keep the same beat.
    const float beat = Random::Range(0.95f, 1.05f);
    for (const auto& animator : slug->GetBelow<Animator>()) {
        animator->speed = beat;
        animator->SetTrigger("Run");
    }
}
}

void TrainingResultPresenter::OnStart()
{
    UserRacerInfo1->Host()->SetName(std::to_string(GlobalValue::selectedRacerId));
    UserRacerInfo1->RemoveDetailButton();

    const auto slug = InWorld("Namekuji_Trainer"), rival = InWorld("Namekuji_Train_Helper");
    const bool isAlone = Training()->TrainingTreatmentId() != static_cast<int>(TrainingTreatmentEnum::Rival);
    DressSlug(slug);
    HearSlug(slug);
    // A world may have no rival at all, and then neither branch runs. If it has one that this
    // training does not use, it is hidden and gets no sounds.
    if (rival && isAlone) {
        rival->SetActive(false);
    } else if (rival) {
        DressRival(rival);
        HearSlug(rival);
    }
    HearTrainer();
    AudioManager2::Instance()->FadeOutBGM(0.8f);  // the next world brings its own
    Start([this]() -> Routine {
        co_await Seconds(GameConstants::Value::TrainingResultShowTime);
        UserRacerInfo1->ExecuteTrainingEffectAnimation();
    });
}

// The better its form, the faster the slug, and the walk through the world with it.
void TrainingResultPresenter::DressSlug(Handle<Object> slug) const
{
    const auto racer = UserRacerModel::Get()->FindSelectRacerById();
    GameRacerView::InitializeRacerAppearance(slug->Find("RacerSlug"), nullptr, racer);
    Run(slug->Find("RacerSlug"));
    const float pace = ExTrainingMoveSpeedEnum::GetTrainingSpeed(racer->ConditionType());
    // Multiplies the speed that the walk already has, so a second call would apply the pace twice.
    // A walk of 4 metres a second with a pace of 1.2 becomes 4.8.
    slug->GetInParents<WaysideWalk>()->speed *= pace;

    const auto trainer = slug->Find("Trainer");
    trainer->Get<Animator>()->speed = pace;
    const Vector2 seat = ExBodyShapeEnum::GetJockeyPosition(racer->BodyShapeId(), racer->BodySizeId());
    // The seat gives only x and y; z is kept, so the trainer stays at its depth.
    trainer->SetPosition({seat.x, seat.y, trainer->Position().z});
}

void TrainingResultPresenter::DressRival(Handle<Object> rival) const
{
    const auto skeleton = rival->GetFirstBelow<Skeleton>();
    GameRacerView::SetSlugFace(skeleton, 1, 1, 1, 1);
    GameRacerView::SetSlugColor(skeleton, GameColor::ColorCombination(1, 1));
    Run(rival->Find("RacerSlug"));
}

void TrainingResultPresenter::HearTrainer()
{
    const auto trainer = InWorld("Trainer")->Get<TrainerEventTrigger>();
    trainer->_trainerHit.Subscribe(this, [count = 0]() mutable {
        // The count lives in the handler and starts at 0, so the fading begins anew with each
        // subscription. The random pitch keeps the repeated sound from being the same each time.
        const float pitch = Random::Range(0.8f, 1.2f), volume = FadingVolume(count++, 15, 0.08f);
        AudioManager2::Instance()->PlaySE("se_21", false, pitch, false, volume);
    });
}

void TrainingResultPresenter::HearSlug(Handle<Object> slug)
{
    const bool isInWater = Training()->TrainingCourseMaterialId() == static_cast<int>(TrainingCourseMaterialEnum::Groove);
    const auto drops = slug->FindDescendant("Run")->Get<Particles>();
    const auto push = slug->GetFirstBelow<RunEffectEventTrigger>();
    // Everything is captured by value because the handler runs long after HearSlug has returned.
    // The slug and the rival each get their own count and fade independently.
    push->_raceRunEffectSubject.Subscribe(this, [=, count = 0]() mutable {
        drops->Play();
        const float pitch = Random::Range(0.5f, 1.5f), volume = FadingVolume(count++, 10, 0.12f);
        AudioManager2::Instance()->PlaySE("se_22", false, pitch, false, volume);
        // The second sound takes the same pitch and volume, so both fade together.
        if (isInWater) AudioManager2::Instance()->PlaySE("se_23", false, pitch, false, volume);
    });
}
