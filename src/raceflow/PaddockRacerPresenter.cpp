/*
 * Places the slugs in a ring, turns the whole ring by rotating the parent, and sets animator
 * triggers that fit each slug's condition. OnStart must place them before anything else, since the
 * animations and the watch on the selected racer both look them up in _racers. The flag _isHalted
 * links the timed routines to OnFrame: while one slug halts, the ring stands still.
 */
#include "raceflow/PaddockRacerPresenter.h"

#include "engine/App.h"
#include "engine/NameOf.h"
#include "engine/Random.h"
#include "engine/Templates.h"
#include "engine/Time.h"
#include "engine/animation/Particles.h"
#include "framework/AudioManager2.h"
#include "framework/enums/ConditionEnum.h"
#include "framework/enums/SlugModelEnums.h"
#include "framework/state/GameDataManager.h"
#include "race/sim/GameRacerModel.h"
#include "raceflow/Paddock.h"

namespace {
const ComponentType<PaddockRacerPresenter> kType;

constexpr float kFromMiddle = 8.8f;  // metres
constexpr float kAnimationSeconds = 7.5f, kHaltSeconds = 2.5f;

// The enum's number, an underscore and its name. Renumbering or renaming a value therefore changes
// the trigger that the animator is asked for.
std::string TriggerOf(PaddockAnimationEnum animation)
{
    return std::to_string(static_cast<int>(animation)) + "_" + std::string(NameOf(animation));
}
}

void PaddockRacerPresenter::OnStart()
{
    AudioManager2::Instance()->PlayBGM("bgm_14");
    PlaceRacers();
    SetRacerAnimation();
    Watch(this, [] { return GameDataManager::Instance()->_selectPaddockRacer->Id(); }).Subscribe(this, [this](int racerId) {
        // The world angle includes the ring's turn so far. It is read once per selection, so the
        // name stays on the banner that was behind the slug at that moment.
        const float direction = RacerObject(racerId)->WorldEulerAngles().y;
        for (const auto& paddock : App::Current().stage().FindComponents<Paddock>())
            paddock->Cheer(direction, GameRacerModel::Get()->FindById(racerId)->Name());
    });
    Repeat(this, [this] { return SwitchRacerAnimation(); });
}

void PaddockRacerPresenter::PlaceRacers()
{
    const auto field = GameRacerModel::Get()->OrderById();
    for (const auto& racer : field) {
        const auto place = Object::Make(std::to_string(racer->Id()), Host());
        // An empty object in the middle is turned and the rig put 8.8 metres ahead of it. In a
        // field of twelve, number 4 gets 360 * 3 / 12 = 90 degrees.
        place->SetEulerAngles({0, 360.0f * static_cast<float>(racer->Id() - 1) / static_cast<float>(field.size()), 0});
        const auto rig = Templates::Load("Slugs/Prefabs/PaddockSlugRig")->Clone(place);
        rig->SetPosition({0, 0, kFromMiddle});
        GameRacerView::InitializeRacerAppearance(rig->Find("PaddockSlug"), racer);
        _racers.push_back(rig);
    }
}

Handle<Object> PaddockRacerPresenter::RacerObject(int racerId) const
{
    // Relies on numbers that run from 1 without gaps, in the order of _racers. Number 0 wraps to a
    // huge index and so gives null as well.
    const auto index = static_cast<std::size_t>(racerId - 1);
    return index < _racers.size() ? _racers[index] : nullptr;
}

void PaddockRacerPresenter::OnFrame()
{
    if (_isHalted) return;
    // At 3 degrees per second a full round takes two minutes, halts not counted.
    Host()->SetEulerAngles(Host()->EulerAngles() - Vector3(0, RacersParentRotateSpeed * Time::Delta(), 0));
}

std::string PaddockRacerPresenter::GetPaddockAnimatorParameterName(int formId, int variant)
{
    using enum PaddockAnimationEnum;
    const auto form = static_cast<ConditionEnum>(formId);
    const bool isFirst = variant == 1;
    if (form > ConditionEnum::Form55Down) return "";
    if (form == ConditionEnum::Form100) return TriggerOf(isFirst ? Zekkoutyou1 : Zekkoutyou2);
    // Poor form has a single animation, so the variant makes no difference there.
    const bool isPoor = (form >= ConditionEnum::Form50 && form <= ConditionEnum::Form80Up) || form >= ConditionEnum::Form80Down;
    return TriggerOf(isPoor ? Hutyou : isFirst ? Koutyou1 : Koutyou2);
}

void PaddockRacerPresenter::SetRacerAnimation() const
{
    for (const auto& racer : GameRacerModel::Get()->OrderById())
        RacerObject(racer->Id())->Find("PaddockSlug")->Get<Animator>()->SetTrigger(
            GetPaddockAnimatorParameterName(racer->ConditionId(), Random::Range(1, 3)));
}

// Now and then one of them must stop, and the others wait.
Routine PaddockRacerPresenter::SwitchRacerAnimation()
{
    co_await Seconds(kAnimationSeconds);
    // A lone slug has no others to wait for it, so it never halts.
    if (_racers.size() < 2) co_return;
    const int halting = Random::Range(1, static_cast<int>(_racers.size()));
    _isHalted = true;
    for (int id = 1; const auto& racer : _racers) {
        const bool isThisOne = id++ == halting;
        racer->Find("PaddockSlug")->Get<Animator>()->SetTrigger(
            TriggerOf(isThisOne ? PaddockAnimationEnum::Dappun : PaddockAnimationEnum::Idle));
        const auto effect = racer->Find("Effect_Dappun");
        if (isThisOne) effect->SetActive(true), effect->Get<Particles>()->Play();
    }
    // Not awaited, so the next 7.5 seconds begin with the halt: it lasts 2.5 seconds and 5 of
    // walking follow. The halt must stay shorter than kAnimationSeconds, or the next would begin
    // before this one ends.
    Start(GoOn());
}

Routine PaddockRacerPresenter::GoOn()
{
    co_await Seconds(kHaltSeconds);
    _isHalted = false;
    SetRacerAnimation();
}
