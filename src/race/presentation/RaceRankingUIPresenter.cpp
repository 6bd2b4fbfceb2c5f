/*
 * Builds a strip with one icon per racer and keeps it sorted. SlotOf and FlipIcons share
 * _isLeftDirection, the side to which the field runs in the live picture. Each icon watches its
 * own SlotOf, so a change of place or direction moves it without further calls. Between start and
 * goal, waves of jumps run through the strip; near the end it slides away upwards.
 */
#include "race/presentation/RaceRankingUIPresenter.h"

#include <glm/geometric.hpp>

#include "engine/App.h"
#include "engine/StreamSources.h"
#include "engine/Templates.h"
#include "engine/Tween.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "framework/enums/ZekkenColorEnum.h"
#include "framework/state/GameDataManager.h"
#include "race/presentation/NearTheEnd.h"
#include "race/presentation/RaceCameraManager.h"
#include "race/presentation/RaceStateProcessor.h"
#include "race/sim/GameRacerModel.h"

namespace {
const ComponentType<RaceRankingUIPresenter> kType;

constexpr const char *kPlayerIcon = "Prefabs/ForRaceScene/RaceUI/RankingUI/PlayerIcon",
                     *kEnemyIcon = "Prefabs/ForRaceScene/RaceUI/RankingUI/EnemyIcon";
constexpr float kFirstSlot = 56, kSlotWidth = 50;  // from the side to which the field runs
constexpr float kMoveSeconds = 1, kLeaveSeconds = 0.5f, kJumpHeight = 10, kJumpSeconds = 0.4f;
constexpr double kWaveInterval = 1.81, kWaveSpeed = 0.05;

Handle<Object> FindLeader()
{
    const auto field = App::Current().stage().Find("Racer");
    return field ? field->Child(static_cast<std::size_t>(GameRacerModel::Get()->FindFirstRacer()->Id() - 1)) : nullptr;
}

// Whether the live camera sees the field run to the left.
bool IsCameraLeftSide()
{
    const auto cameras = RaceCameraManager::Find();
    const auto leader = FindLeader();
    if (!cameras || !cameras->CurrentCamera || !leader) return true;
    const Vector3 way = leader->WorldPosition() - cameras->CurrentCamera->Host()->WorldPosition();
    // The triple product is the share of `way` along the axis at right angles to Right and Up. Its
    // sign changes when the camera goes to the other side of the leader.
    return glm::dot(glm::cross(leader->Right(), way), leader->Up()) <= 0;
}

void Jump(Handle<Object> icon)
{
    // The icon must be at rest here, since the jump ends where it began. The waves leave time for
    // that: from twelfth place in one to first place in the next there are 1.81 - 0.55 = 1.26 s,
    // and a jump takes 0.4 s.
    const Vector2 ground = icon->AnchoredPosition();
    Tween::Sequence(icon)
        .Then(Tween::AnchoredPosition(icon, ground + Vector2(0, kJumpHeight), kJumpSeconds / 2, Ease::OutCubic))
        .Then(Tween::AnchoredPosition(icon, ground, kJumpSeconds / 2, Ease::OutCubic))
        .Then(Tween::PunchScale(icon, {0.2f, 0.3f, 0.1f}, 0.5f, 5, 0.52f));
}
}

void RaceRankingUIPresenter::OnStart()
{
    // At the title, when field and camera stand: the strip must be complete before the race fades in.
    RaceStateProcessor::Reached(RaceStateEnum::Title).Subscribe(this, [this] {
        // Set before the icons are made, because SlotOf needs it to place them.
        _isLeftDirection = IsCameraLeftSide();
        // The order by id puts the icon of racer n at _icons[n - 1], where WaveRoutine looks for
        // it.
        for (const auto& racer : GameRacerModel::Get()->OrderById()) CreateRacerIconPrefab(*racer);
        // Checked only when the leader turns: on a straight the strip keeps its side, whichever camera is live.
        // Late, because the camera may change in the same frame in which the leader stops turning.
        const auto direction = [first = FindLeader()] { return first ? first->Forward().z : 0; };
        Watch(this, direction, FramePhase::Late).Subscribe(this, [this] {
            _isLeftDirection = IsCameraLeftSide();
            FlipIcons();
        });
        Start(FadeOutRankingUI());
    });
    RaceStateProcessor::Reached(RaceStateEnum::Started).Subscribe(this, [this] { Start(WaveRepeat()); });
}

void RaceRankingUIPresenter::CreateRacerIconPrefab(const GameRacerEntity& racer)
{
    const int id = racer.Id();
    const auto icon = Templates::Load(racer.IsPlayer() ? kPlayerIcon : kEnemyIcon)->Clone(Icons);
    const auto gate = ExZekkenColorEnum::ColorValue(static_cast<ZekkenColorEnum>(id));
    const auto image = icon->FindDescendant("RankingIconImage")->Get<Image>();
    image->sprite = image->sprite.Styled(".gate { fill: " + gate.Html() + " }");
    icon->FindDescendant("RankingIconText")->Get<Text>()->text = std::to_string(id);
    _icons.push_back(icon);

    icon->SetAnchoredPosition({SlotOf(id), icon->AnchoredPosition().y});
    // The first value is the slot the icon has just been given, so it is skipped and starts no
    // movement.
    Watch(this, [this, id] { return SlotOf(id); }).Skip(1).Subscribe(this, [this, icon](float x) {
        MoveRankingIcon(icon, x);
    });
}

// Sorted by place; before the start by gate number, from the left.
float RaceRankingUIPresenter::SlotOf(int racerId) const
{
    const auto& ranking = GameDataManager::Instance()->_realTimeRankingList;
    auto place = std::ranges::find(ranking, racerId) - ranking.begin();
    // Both cases give the same order on screen. With twelve racers in a strip 662 wide, number 3
    // has place 2 and x 156 when running left, place 9 and x 662 - 506 = 156 when running right.
    if (!RaceStateProcessor::DidStart()) place = _isLeftDirection ? racerId - 1 : std::ssize(ranking) - racerId;
    const float fromFront = kFirstSlot + static_cast<float>(place) * kSlotWidth;
    return _isLeftDirection ? fromFront : Icons->Size().x - fromFront;
}

void RaceRankingUIPresenter::MoveRankingIcon(Handle<Object> icon, float x) const
{
    const auto get = [icon] { return icon->AnchoredPosition().x; };
    // Reads the height anew each time, so that the tween changes x alone.
    const auto set = [icon](float now) { icon->SetAnchoredPosition({now, icon->AnchoredPosition().y}); };
    Tween::Value(icon, get, set, x, kMoveSeconds, Ease::OutCubic);
}

// Slugs are mirrored, their numbers are not.
void RaceRankingUIPresenter::FlipIcons()
{
    LeftDirectionIcon->SetActive(_isLeftDirection);
    RightDirectionIcon->SetActive(!_isLeftDirection);
    for (const auto& icon : _icons) {
        for (const auto& image : icon->GetBelow<Image>()) image->isMirrored = !_isLeftDirection;
        const auto number = icon->FindDescendant("RankingIconText");
        // The absolute value lets flips repeat: an offset of 8 becomes 8 or -8, whatever its sign
        // was before.
        const float toTail = std::abs(number->AnchoredPosition().x);
        number->SetAnchoredPosition({_isLeftDirection ? toTail : -toTail, number->AnchoredPosition().y});
    }
}

Routine RaceRankingUIPresenter::WaveRepeat()
{
    while (!RaceStateProcessor::DidGoal()) {
        // Not awaited, so the interval counts from the beginning of one wave to the beginning of
        // the next.
        Start(WaveRoutine());
        co_await Seconds(kWaveInterval);
    }
}

// The icons jump one after another, the leader's first.
Routine RaceRankingUIPresenter::WaveRoutine()
{
    // A copy, because the ranking can change during the waits between the jumps.
    for (const int id : std::vector(GameDataManager::Instance()->_realTimeRankingList)) {
        // The child jumps and not the icon itself, whose x MoveRankingIcon may be changing at the
        // same time.
        Jump(_icons.at(static_cast<std::size_t>(id - 1))->Child(0));
        co_await Seconds(kWaveSpeed);
    }
}

Routine RaceRankingUIPresenter::FadeOutRankingUI()
{
    co_await Until(IsNearTheEnd);
    const Vector2 above = Host()->AnchoredPosition() + Vector2(0, Host()->Size().y * 1.5f);
    co_await Tween::AnchoredPosition(Host(), above, kLeaveSeconds, Ease::InQuad);
    Host()->SetActive(false);
}
