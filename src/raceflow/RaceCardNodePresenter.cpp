/*
 * Fills one row of the race card from a racer: number, name, jockey, weight, running style, odds
 * and the guessed ability marks. The player's own row is recoloured before the marks are written,
 * because ShowGuess then colours single marks over the general colour.
 */
#include "raceflow/RaceCardNodePresenter.h"

#include "data/UserHoldRaceModel.h"
#include "data/UserRaceRecordModel.h"
#include "framework/enums/GameColor.h"
#include "framework/enums/ZekkenColorEnum.h"
#include "framework/text/Format.h"
#include "race/sim/GameRacerEntity.h"
#include "raceflow/AbilityGuess.h"
#include "store/master/MasterJockeyModel.h"
#include "store/master/MasterRaceCardEntity.h"

namespace {
const ComponentType<RaceCardNodePresenter> kType;

// The racer's strategy, or None if it has never run.
StrategyEnum KnownStrategy(const GameRacerEntity& racer)
{
    // The player's slug is judged by its own race records, the others by the class of the held
    // race: in a debut race their strategy stays unknown. Without a held race the card is null and
    // the strategy is shown.
    if (racer.IsPlayer())
        return UserRaceRecordModel::Get()->CareerOf(racer.racerId()).empty() ? StrategyEnum::None : racer.Strategy();
    const auto race = UserHoldRaceModel::Get()->First();
    const auto card = race ? race->MasterRaceCard() : nullptr;
    const bool isDebut = card && (card->RacerClassType() == RacerClassEnum::BEFORE_DEBUT ||
                                  card->RacerClassType() == RacerClassEnum::BEFORE_DEBUT_EARLY);
    return isDebut ? StrategyEnum::None : racer.Strategy();
}
}

void RaceCardNodePresenter::Show(const Row<GameRacerEntity>& racer)
{
    NumberImage->color = ExZekkenColorEnum::ColorValue(static_cast<ZekkenColorEnum>(racer->Id()));
    NumberText->text = std::to_string(racer->Id());
    ExZekkenColorEnum::SetWordsColor(NumberText, racer->Id());
    NameText->text = racer->Name();
    JockeyText->text = racer->Jockey()->ShortName();
    AttributeText->text = Format("{0} {1}歳\n{2}({3})", {racer->Sex(), racer->Age(), racer->weight(),
                                                        racer->DiffWithBestWeightText()});
    const StrategyEnum strategy = KnownStrategy(*racer);
    StyleText->text = ExStrategyEnum::RunningStyleName(strategy);
    StyleText->Host()->SetActive(strategy != StrategyEnum::None);  // the marks take its place
    OddsText->text = racer->OddsString();
    // Must come before ShowGuess, which reads the bestMark that ShowAsOwn replaces. In the reverse
    // order the recolouring would also wipe out the colours of the best and the missing marks.
    if (racer->IsPlayer()) ShowAsOwn();
    ShowGuess(AbilityGuess(*racer));
}

// The best in the field stands out.
void RaceCardNodePresenter::ShowGuess(const std::vector<std::string>& marks) const
{
    for (std::size_t i = 0; i < marks.size(); ++i) {
        // The checked at() throws if there are more marks than text fields, so the plain indexing
        // below stays in range. Marks other than these two keep the colour they had.
        GuessText.at(i)->text = marks[i];
        if (marks[i] == "◎") GuessText[i]->color = bestMark;
        if (marks[i] == "－") GuessText[i]->color = noMark;
    }
}

void RaceCardNodePresenter::ShowAsOwn()
{
    OwnGround->SetActive(true);
    for (const auto& words : {JockeyText, AttributeText, StyleText, OddsText}) words->color = ownWords;
    for (const auto& mark : GuessText) mark->color = ownWords;
    // This overwrites the node's own field, so later calls of ShowGuess use the player's colour
    // too.
    bestMark = ownBestMark;
    NameText->color = GameColor::Green;
}
