#include "race/presentation/RaceCommentaryPhaseStates.h"

#include "framework/state/GameDataManager.h"
#include "framework/text/Lines.h"
#include "race/sim/GameRacerModel.h"

namespace {
const Lines kLateStart{"おっと、{0}が\n出遅れた！", "{0}、\nちょっとダッシュがつかないか"};
const Lines kRocketStart{"{0}が\n勢いよく飛び出した！", "{0}、\nこれは好スタート！"};
constexpr float kEven = 2;  // metres from the first to the last
}

RaceCommentaryPhaseState::Comment RaceCommentaryPhase3State::Say()
{
    const auto field = GameRacerModel::Get();
    GameDataManager::Instance()->_previousTopRacer = Leader();
    const auto late = field->FindWhere([](const GameRacerEntity& racer) { return racer.isLateStart(); });
    if (late) return {kLateStart.Draw(late->Name()), 2};
    const auto fast = field->FindWhere([](const GameRacerEntity& racer) { return racer.isRocketStart(); });
    if (fast) return {kRocketStart.Draw(fast->Name())};
    const bool isEven = Gap(Leader(), field->FindLastRacer()) < kEven;
    return {isEven ? "各なめそろっての綺麗なスタート" : "ちょっとバラついたスタートとなりました"};
}
