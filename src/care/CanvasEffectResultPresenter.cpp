/*
 * Shows what a meal or a rest has changed, as a value before and after, and then loads the next
 * world. OnStart picks the routine by whether ResultFeed is active. The old values come from
 * global state that must be filled before the change, since the racer's row already holds the new
 * ones. Both routines end in LoadTraining, unless a meal leads to the exhaustion world or back
 * into the tutorial.
 */
#include "care/CanvasEffectResultPresenter.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/NameOf.h"
#include "engine/TableOf.h"
#include "engine/Tween.h"
#include "engine/animation/Animator.h"
#include "engine/animation/Skeleton.h"
#include "framework/AudioManager2.h"
#include "framework/enums/SlugModelEnums.h"
#include "framework/state/GameDataManager.h"
#include "framework/state/GlobalValue.h"
#include "net/HttpClient.h"
#include "racer/GameRacerView.h"
#include "racer/UserRacerGameObjectUtil.h"
#include "store/master/MasterItemModel.h"
#include "store/master/SlugUtil.h"
#include "ui/AnimationRelays.h"
#include "ui/Ask.h"
#include "ui/DrevaltValidation.h"
#include "ways/TutorialLevelManager.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<CanvasEffectResultPresenter> kType;

constexpr double kSecondsToFirstBite = 0.6;
constexpr float kExhausted = 100;
constexpr int kClosedEyes = 5, kRaisedBrows = 2, kSmile = 1;

struct Rest { ExhaustionRecoveryEnum key; const char *message, *clothes; };
constexpr auto kRests = TableOf<Rest>({
    {ExhaustionRecoveryEnum::None, "02090101", ""},
    {ExhaustionRecoveryEnum::RestOneMonth, "02090101", ""},
    {ExhaustionRecoveryEnum::RestTwoMonth, "02090102", "coat"},
    {ExhaustionRecoveryEnum::Spa, "02090103", "towel"},
});
}

void CanvasEffectResultPresenter::OnStart() { Start(ResultFeed->IsActive() ? ShowMeal() : ShowRest()); }

Routine CanvasEffectResultPresenter::ShowMeal()
{
    const auto racer = UserRacerModel::Get()->FindSelectRacerById();
    const int before = GameDataManager::Instance()->_beforeFeedingWeight;
    // Weight minus its difference from the best gives the best weight: 102 with a difference of 2
    // gives 100. A weight of 105 before the meal is then shown with a difference of 5.
    const int ideal = racer->Weight() - racer->DiffWithBestWeightText();
    WeightValuetext->text = SlugUtil::GetWeightText(before, before - ideal, false, 0) + " → " + racer->WeightString(true, 0);

    // The slugs already on the stage go first, so that only the eating one is seen.
    for (const auto& slug : UserRacerGameObjectUtil::Get()) slug->Destroy();
    const auto meal = TrainingView::SpawnEatingPrefab();
    GameRacerView::InitializeSlugAppearance(meal, racer, true);
    meal->GetFirstBelow<Animator>()->Play(NameOf(SlugAnimationClipEnum::eating_start));
    const auto items = MasterItemModel::Get();
    const auto item = items->FindById(static_cast<int>(GlobalValue::selectFeed));
    const bool isWater = item == items->FindByFeedEnum(FeedEnum::Water);
    // Runs beside the message, so that the sound begins with the first bite while the text is
    // already there.
    const Running sound = Start([isWater]() -> Routine {
        co_await Seconds(kSecondsToFirstBite);
        AudioManager2::Instance()->PlaySE(isWater ? "se_24" : "se_25", true);
    });
    co_await Tell(isWater ? "02060101" : "02060102", {item->Name()},
                  CommentaryWindowTypeEnum::WindowOnlyWithoutSemitransPanel);
    // Both stops are needed: this one keeps the sound from starting if the message closes within
    // 0.6 seconds, the next one ends a sound that is already playing.
    sound.Stop();
    AudioManager2::Instance()->StopAllSE();

    // Checked before the tutorial, so an exhausted slug is sent to rest even in that phase.
    if (racer->IsMaxExhaustion()) co_return WorldLevelManager::Instance()->ExecuteLoadExhaustion(racer);
    if (UserModel::Player()->GameStateType() == GameStateEnum::TUTORIAL_PHASE3)
        co_return TutorialLevelManager::Instance()->ExecuteLoadTrainingWorld();
    co_await LoadTraining();
}

Routine CanvasEffectResultPresenter::ShowRest()
{
    const auto racer = UserRacerModel::Get()->FindSelectRacerById();
    // The key must be stored before this world loads; CanvasExhaustionPresenter does so when a
    // card is chosen.
    const auto& [recovery, message, clothes] = kRests[GameDataManager::Instance()->_selectExhaustionRecovery];
    const int before = GlobalValue::beforeExhaustion;
    ExhaustionValuetext->text =
        SlugUtil::GetExhaustionText(before, false, 0) + " → " + racer->GetExhaustionString(true, 0);
    // The gauge runs from 0 to 1, so an exhaustion of 80 stands at 0.8. It starts at the old value
    // and moves to the new one below.
    BeforeSlider->value = static_cast<float>(before) / kExhausted;

    const auto slug = App::Current().stage().Find("AdultSlug");
    const auto skeleton = slug->Get<Skeleton>();
    GameRacerView::InitializeSlugAppearance(slug, racer, false);
    GameRacerView::SetSlugFace(skeleton, kClosedEyes, kRaisedBrows, racer->NoseId(), kSmile);
    skeleton->FindSlot("Clothes")->attachment = clothes;

    // Only a stage with a hot spring has this trigger; elsewhere there is nothing to listen to.
    if (const auto tube = App::Current().stage().FindComponent<HotSpringEventTrigger>())
        tube->_onHitBambooTube.Subscribe(this, [] { AudioManager2::Instance()->PlaySE("se_26"); });

    // Awaited before the gauge moves, so that the player does not miss the change in the dark.
    co_await WorldLevelManager::Instance()->ComeToLight();
    // The tween's functions hold this copy of the handle and not the presenter itself.
    const auto gauge = BeforeSlider;
    Tween::Value(gauge, [gauge] { return gauge->value; }, [gauge](float value) { gauge->value = value; },
                 static_cast<float>(racer->Exhaustion()) / kExhausted, 1);
    // The tween is not awaited, so the message appears while the gauge is still moving.
    co_await TellUntilOk(message, {}, CommentaryWindowTypeEnum::OkButtonWithoutSemitransPanel);
    co_await LoadTraining();
}

// On a new day, fetches the day's news first. If that fails it still leads home, and the next way home tries again.
Routine CanvasEffectResultPresenter::LoadTraining() const
{
    if (DrevaltValidation::IsChangedDayForDailyTime()) co_await HttpClient::GetDailyInfoApi();
    // The racer is looked up only now, after the fetch, and not handed over from before it.
    WorldLevelManager::Instance()->ExecuteLoadTraining(UserRacerModel::Get()->FindSelectRacerById());
}
