/*
 * Repeats the finished race with changes to the player's slug. Each entrant is copied and prepared
 * afresh, the others with an empty Otherwise; gates are then exchanged if asked, and the margins
 * at the goal give the result. The racers in the model stay as they are.
 */
#include "race/sim/RaceAgain.h"

#include "data/CourseShapeModel.h"
#include "data/UserHoldRaceModel.h"
#include "race/sim/GameRacerModel.h"
#include "store/master/MasterRaceCardEntity.h"

namespace {
Runner EnterAgain(GameRacerEntity racer, const MasterRaceCardEntity& card, const Otherwise& otherwise)
{
    racer.UpdateField(otherwise.fields);
    // The skill step is left out because it draws random rolls; the copy keeps the skills it
    // already has.
    racer.UpdatePropertyByDistance(card);
    racer.UpdatePropertyInStart();
    const auto& more = otherwise.more;
    racer.RunningState::CalcRealParameterValues(racer.Speed() + more.speed, racer.Stamina() + more.stamina,
                                                racer.Accleration() + more.acceleration, racer.Spirit() + more.spirit);
    Runner runner = racer.ToRunner();
    runner.isTireless = otherwise.isTireless;
    runner.hasFreeWay = otherwise.hasFreeWay;
    return runner;
}
}

float LeadIf(const Otherwise& otherwise)
{
    const auto card = UserHoldRaceModel::Get()->First()->MasterRaceCard();
    int player = GameRacerModel::Get()->FindPlayer()->Id();
    std::vector<Runner> field;
    for (const auto& racer : GameRacerModel::Get()->OrderById())
        field.push_back(EnterAgain(*racer, *card, racer->Id() == player ? otherwise : Otherwise()));
    if (otherwise.gate > 0) {
        const auto in = [&](int gate) -> Runner& { return field.at(static_cast<std::size_t>(gate) - 1); };
        // Slots go by gate and each id must fit its slot, so the runners change places and then
        // their ids change back. With the player at 3 and gate 7, slot 7 ends up with the player's
        // runner under id 7.
        std::swap(in(player), in(otherwise.gate));
        std::swap(in(player).id, in(otherwise.gate).id);
        player = otherwise.gate;
    }
    const auto finishers = SimulateRace(field, {CourseShapeModel::Get()->Blocks(), card->HasSlope()}).finishers;

    if (finishers.front().id == player) return finishers.size() > 1 ? finishers[1].goaledMargin : 0;
    float behind = 0;
    for (const Finisher& finisher : finishers) {
        // Each margin is the gap to the finisher before, so they add up: 0, 1.5 and 2 with the
        // player third give -3.5.
        behind += finisher.goaledMargin;
        if (finisher.id == player) break;
    }
    return -behind;
}
