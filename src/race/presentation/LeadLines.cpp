#include "race/presentation/LeadLines.h"

#include <algorithm>

#include "framework/GameDataManager.h"
#include "race/sim/GameRacerModel.h"

namespace {
using Racer = Row<GameRacerEntity>;

float Position(const Racer& racer) { return racer->nextRunningParameter.position.x; }
float Speed(const Racer& racer) { return racer->nextRunningParameter.vector.x; }
float FromRail(const Racer& racer) { return std::abs(racer->nextRunningParameter.position.y); }
std::string Name(const Racer& racer) { return racer ? racer->Name() : ""; }

constexpr float kSafeLead = 5, kSideBySide = 0.5f;  // metres
constexpr float kAlike = 0.2f, kQuicker = 0.3f;     // metres a second
constexpr int kLookBackEvery = 4;                   // sentences: a favourite far behind is not the race

// Where he is when the leader arrives, if all run on like this and tire when their spurt is over.
float AtGoal(const Racer& racer, const Racer& leader)
{
    const float seconds = (GameDataManager::Instance()->_goalPosition - Position(leader)) / std::max(1.0f, Speed(leader));
    const float tired = std::max(0.0f, seconds - std::max(0.0f, racer->nextRunningParameter.spirit));
    return Position(racer) + Speed(racer) * seconds - racer->PlusSpeed() * tired;
}

// Who can still win, the best first.
std::vector<Racer> FindRivals(const Racer& leader)
{
    auto rivals = GameRacerModel::Get()->FindAll();
    const auto atGoal = [&](const Racer& racer) { return AtGoal(racer, leader); };
    const float enough = atGoal(leader) - kSafeLead;
    std::erase_if(rivals, [&](const Racer& racer) { return racer == leader || atGoal(racer) <= enough; });
    std::ranges::sort(rivals, std::greater(), atGoal);
    return rivals;
}
}

RaceCommentaryPhaseState::Comment LeadLines::Draw(int count) const
{
    const auto field = GameRacerModel::Get();
    const Racer leader = field->FindFirstRacer(), second = field->FindSecondRacer(), third = field->FindThirdRacer();
    if (RaceCommentaryPhaseState::IsLeaderNew()) {
        const Racer before = std::exchange(GameDataManager::Instance()->_previousTopRacer, leader);
        return {.text = newLeader.Draw(leader->Name(), before->Name()), .isNews = true};
    }

    auto rivals = FindRivals(leader);  // of whom he names nobody who falls back
    const float leadOverSecond = Position(leader) - Position(second), leadOverThird = Position(leader) - Position(third);
    const bool isSafe = leadOverSecond >= kSafeLead && rivals.empty();
    std::erase_if(rivals, [&](const Racer& racer) { return Speed(racer) < Speed(leader) - kAlike; });
    if (!rivals.empty() && count % rivalEvery == 1) {
        const bool isNextBest = rivals.size() > 1 && count / rivalEvery % 2 == 1;
        const Racer rival = rivals.at(isNextBest ? 1 : 0);
        Lines fitting = closer;
        if (Speed(rival) >= Speed(leader) + kQuicker) fitting += charger;
        return {fitting.Draw("", "", "", rival->Name())};
    }

    const float topSpeed = std::max({Speed(second), Speed(third), Speed(field->FindFourthRacer())});
    const bool isLeaderInside = FromRail(leader) < FromRail(second);
    const auto favourite = GameRacerModel::Get()->FindWhere([](const auto& racer) { return racer.Popularity() == 1; });

    Lines fitting = always;
    fitting += isSafe ? safe : doubtful;
    if (isSafe && Speed(leader) >= topSpeed) fitting += breaksAway;
    if (leadOverThird <= 1) fitting += allTogether;
    if (leadOverSecond <= kSideBySide) fitting += sideBySide;
    if (favourite && favourite->PresentOrder >= 9 && count % kLookBackEvery == 2) fitting += favouriteBehind;
    return {fitting.Draw(leader->Name(), Name(isLeaderInside ? leader : second), Name(isLeaderInside ? second : leader),
                         "", Name(favourite))};
}
