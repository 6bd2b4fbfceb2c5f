/*
 * Writes the facts of a race into the labels of a panel. Show fills them from the card alone;
 * ShowHeld calls it first and then overwrites the weather, the going and, for a battle, the
 * conditions, so that order must stay. A panel may lack the prize, the plate or the weather image,
 * so these are tested before use.
 */
#include "raceflow/RaceFacts.h"

#include "data/UserBattleModel.h"
#include "data/UserHoldRaceModel.h"
#include "data/UserRacecourseWeatherModel.h"
#include "framework/GameConstants.h"
#include "raceflow/BattleConditions.h"
#include "racer/Labels.h"
#include "store/master/MasterRaceCardEntity.h"
#include "store/master/MasterRacecourseModel.h"

namespace {
void SetWord(Handle<Text> label, const char* word, Color color)
{
    // The colour needs a test of its own, as the label may be absent.
    SetText(label, word);
    if (label) label->color = color;
}
}

// Leaves the going untouched, so a caller without a held race follows up with ShowGoing: the race
// list passes an empty text.
void RaceFacts::Show(const MasterRaceCardEntity& card) const
{
    SetText(RaceNameValue, card.NameSingleLine());
    SetText(RaceDistanceValue, card.RacecourseEntity()->DistanceToString());
    SetText(RaceClassValue, card.RaceClassName());
    SetText(PrizeMoneyValue, card.ShowMoney());
    if (Prize) Prize->SetActive(card.FirstPrizeMoney() > 0);
    SetText(RaceAgeConditionValue, card.AgeCondition());
    SetText(RaceSexConditionValue, card.SexName());
    SetText(RaceOtherConditionsValue, "");
    SetText(RaceCourseNameValue, card.RacecourseName());
    SetText(RaceInOutValue, card.RacecourseInOutName());
    SetWord(RaceTightTurnValue, GameConstants::String::TightTurn, card.TightTurnTextColor());
    SetWord(RaceSlopeValue, GameConstants::String::Slope, card.SlopeTextColor());
    if (RaceClassPlate) RaceClassPlate->color = ExRaceGradeEnum::TextColor(card.RaceGradeType());

    const auto weather = UserRacecourseWeatherModel::Get()->FindByRaceCard(card);
    // A place without a weather row gives None, which ShowWeather draws as sun through its default
    // case.
    ShowWeather(weather ? weather->Weather() : RacecourseWeatherEnum::None);
}

void RaceFacts::ShowWeather(RacecourseWeatherEnum weather) const
{
    if (!WeatherValue) return;
    switch (weather) {
    case RacecourseWeatherEnum::Rainy: WeatherValue->sprite = Weather_Rain; break;
    case RacecourseWeatherEnum::Cloudy: WeatherValue->sprite = Weather_Cloud; break;
    default: WeatherValue->sprite = Weather_Sun;
    }
}

void RaceFacts::ShowGoing(const std::string& going) const { SetText(RaceCourseConditionValue, going); }

void RaceFacts::ShowHeld(const UserHoldRaceEntity& race) const
{
    Show(*race.MasterRaceCard());
    // Replaces the weather that Show has just looked up with the one stored in the held race.
    ShowWeather(race.RaceCourseWeatherType());
    ShowGoing(ExRaceCourseConditionEnum::Name(race.RaceCourseConditionType()));

    const auto battle = UserBattleModel::FindHeld();
    if (!battle) return;
    // An AgeId of 0 or less blanks the condition that the card had put there.
    SetText(RaceAgeConditionValue, battle->AgeId() > 0 ? battle->AgeText() : "");
    SetText(RaceSexConditionValue, battle->SexText());
    SetText(RaceOtherConditionsValue, BattleConditions::Of(*battle).OtherText());
}
