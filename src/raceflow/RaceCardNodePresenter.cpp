#include "raceflow/RaceCardNodePresenter.h"

#include "data/UserHoldRaceModel.h"
#include "data/UserRaceRecordModel.h"
#include "framework/Format.h"
#include "framework/GameColor.h"
#include "framework/StringUtil.h"
#include "framework/ZekkenColorEnum.h"
#include "race/sim/GameRacerEntity.h"
#include "raceflow/AbilityGuess.h"
#include "store/master/MasterJockeyModel.h"
#include "store/master/MasterRaceCardEntity.h"

namespace {
const ComponentType<RaceCardNodePresenter> kType;

// How it has run before. Nobody knows that of those who never did.
StrategyEnum KnownStrategy(const GameRacerEntity& racer)
{
    if (racer.IsPlayer()) {
        const auto& career = UserRaceRecordModel::Get()->CareerOf(racer.racerId());
        return career.empty() ? StrategyEnum::None : static_cast<StrategyEnum>(career.back()->raceStrategyId());
    }
    const auto race = UserHoldRaceModel::Get()->First();
    const auto card = race ? race->MasterRaceCard() : nullptr;
    const bool isDebut = card && (card->RacerClassType() == RacerClassEnum::BEFORE_DEBUT ||
                                  card->RacerClassType() == RacerClassEnum::BEFORE_DEBUT_EARLY);
    return isDebut ? StrategyEnum::None : racer.Strategy();
}

// The best in the field stands out.
std::string Emphasised(std::string guess)
{
    const std::string best = "◎", red = StringUtil::Color(best, GameColor::Red);
    for (std::size_t at = 0; (at = guess.find(best, at)) != guess.npos; at += red.size()) guess.replace(at, best.size(), red);
    return guess;
}

std::string Guess(const GameRacerEntity& racer)
{
    const StrategyEnum strategy = KnownStrategy(racer);
    const std::string guess = Emphasised(AbilityGuess(racer));
    return strategy == StrategyEnum::None ? guess : guess + "\n" + ExStrategyEnum::RunningStyleName(strategy);
}
}

void RaceCardNodePresenter::Show(const Row<GameRacerEntity>& racer) const
{
    NumberImage->color = ExZekkenColorEnum::ColorValue(static_cast<ZekkenColorEnum>(racer->Id()));
    NumberText->text = std::to_string(racer->Id());
    NameText->text = racer->Name();
    JockeyText->text = racer->Jockey()->ShortName();
    AttributeText->text = Format("{0} {1}歳\n{2}({3})", {racer->Sex(), racer->Age(), racer->weight(),
                                                        racer->DiffWithBestWeightText()});
    GuessText->text = Guess(*racer);
    OddsText->text = racer->OddsString();
    if (racer->IsPlayer()) ShowAsOwn();
}

void RaceCardNodePresenter::ShowAsOwn() const
{
    OwnGround->SetActive(true);
    for (const auto& words : {JockeyText, AttributeText, GuessText, OddsText}) words->color = ownWords;
    NameText->color = GameColor::Green;
}
