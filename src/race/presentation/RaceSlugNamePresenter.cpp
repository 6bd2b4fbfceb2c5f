#include "race/presentation/RaceSlugNamePresenter.h"

#include "data/RaceResultModel.h"
#include "engine/StreamSources.h"
#include "engine/Tween.h"
#include "engine/ui/Screen.h"
#include "framework/Format.h"
#include "framework/GameDataManager.h"
#include "race/presentation/RaceCameraManager.h"
#include "race/presentation/RaceStateProcessor.h"
#include "race/sim/GameRacerModel.h"
#include "race/sim/RaceUtils.h"

namespace {
const ComponentType<RaceSlugNamePresenter> kType;

constexpr Vector3 kHudOffset(0, 3, 0);
constexpr float kClearMargin = 0.8f;  // metres
constexpr float kSeconds = 0.7f;
// Where tags are free to hang, from the top: below the strip and above the button; on the left, above the commentator's head.
constexpr float kHighest = 96, kLowest = 886, kMargin = 8;
constexpr float kHeadBegins = 780, kHeadWidth = 180;

template <class Part>
void Glow(Handle<Part> part, float alpha)
{
    Tween::Sequence(part).Then(Tween::Alpha(part, alpha, kSeconds)).Then(Tween::Alpha(part, 0, kSeconds)).Loop();
}

bool IsInPicture(Vector3 place)
{
    const auto cameras = RaceCameraManager::Find();
    if (!cameras || !cameras->CurrentCamera) return false;
    const Vector3 seen = cameras->CurrentCamera->WorldToScreen(place);
    const bool isRaceSeen = Camera::Shown().back() == cameras->CurrentCamera;  // and nobody from near
    return isRaceSeen && seen.z > 0 && seen.x > 0 && seen.x < Screen::kSize.x;
}

void HangAt(Handle<Object> info, Vector3 place)
{
    info->SetActive(IsInPicture(place));
    if (!info->IsActive()) return;
    const Vector3 seen = RaceCameraManager::Find()->CurrentCamera->WorldToScreen(place);
    const float height = info->Size().y, lowest = seen.x < kHeadWidth ? kHeadBegins : kLowest;
    const float y = std::clamp(seen.y, Screen::kSize.y - lowest + height, Screen::kSize.y - kHighest - height);
    const bool isBesideHead = seen.x >= kHeadWidth && y - height < Screen::kSize.y - kHeadBegins;
    info->SetAnchoredPosition({seen.x, y});
    for (const auto& plate : info->Children()) {  // of a slug at the edge, its plates are still read
        const float half = plate->Size().x / 2 + kMargin;
        const float x = std::clamp(seen.x, half + (isBesideHead ? kHeadWidth : 0), Screen::kSize.x - half);
        plate->SetAnchoredPosition({x - seen.x, plate->AnchoredPosition().y});
    }
}
}

void RaceSlugNamePresenter::OnStart()
{
    NameValue->text = GameRacerModel::Get()->FindPlayer()->Name();
    _leader = LeaderValue->text;
    Glow(Plate, 0.7f);
    Glow(NameValue, 1);
    ShowPlace();
}

// From the gate to the line: behind it all run out.
void RaceSlugNamePresenter::ShowPlace()
{
    const auto player = GameRacerModel::Get()->FindPlayer();
    const auto place = [player] {
        const bool isOver = player->presentPosition.x >= GameDataManager::Instance()->_goalPosition;
        return RaceStateProcessor::DidStart() && !isOver ? player->PresentOrder : 0;
    };
    const std::string pattern = std::exchange(PlaceValue->text, WordAtGate);
    Watch(this, place).Where([](int now) { return now > 0; })
        .Subscribe(this, [=, this](int now) { PlaceValue->text = Format(pattern, {now}); });
}

void RaceSlugNamePresenter::OnLate()
{
    if (!_targetGameObject) return;
    HangAt(RacerInfo, _targetGameObject->WorldPosition() + kHudOffset);
    if (RaceUtils::IsTopRacerThroughXXXm(GameDataManager::Instance()->_distanceToLastStraight)) NameLeader();
}

// In the last straight, where the strip has left: the commentator speaks of names, and slugs bear numbers. His tag hangs
// beside the race, for over a slug it would lie on the face of the next one. A clear winner keeps it.
void RaceSlugNamePresenter::NameLeader()
{
    const auto field = GameRacerModel::Get();
    const auto results = RaceResultModel::Get();
    const bool isOver = field->FindFirstRacer()->presentPosition.x >= GameDataManager::Instance()->_goalPosition;
    const auto leader = isOver ? field->FindById(results->FindByOrder(1)->Id()) : field->FindFirstRacer();
    const auto slug = _targetGameObject->Parent()->Child(static_cast<std::size_t>(leader->Id() - 1));
    const bool isKnown = isOver ? results->FindByOrder(2)->GoaledMargin() >= kClearMargin
                                : IsInPicture(slug->WorldPosition());
    LeaderInfo->SetActive(!leader->IsPlayer() && isKnown);
    LeaderValue->text = Format(_leader, {leader->Id(), leader->Name()});
}
