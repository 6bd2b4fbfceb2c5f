/*
 * Starts and stops the recordings that two global flags ask for, and labels the video of the race
 * with year, month and name before it is shown.
 */
#include "race/scene/RaceRecording.h"

#include "data/UserModel.h"
#include "engine/device/Recorder.h"
#include "engine/device/Reports.h"
#include "framework/GameConstants.h"
#include "framework/state/GlobalValue.h"
#include "store/master/MasterRaceCardEntity.h"

void RaceRecording::Start()
{
    if (GlobalValue::_isRecordVoice) Recorder::Get().StartVoice();
    if (!GlobalValue::_isRecordRace) return;
    OfferWall::Get().Report(GameConstants::OfferWall::Option, "録画", 1);
    Recorder::Get().Start();
}

void RaceRecording::Stop(const MasterRaceCardEntity& card)
{
    if (!GlobalValue::_isRecordRace) return;
    Recorder& recorder = Recorder::Get();
    recorder.Stop();
    recorder.StopVoice();
    // Twelve units of game time make a year, and years count from 1: 11 gives year 1, 12 gives
    // year 2.
    const int year = UserModel::Player()->ElapsedGameTime() / 12 + 1;
    recorder.SetMetadata("elapsed_years", std::to_string(year) + "年目");
    // The card's month counts from 0, so 0 is written as 1.
    recorder.SetMetadata("racecard_month", std::to_string(card.Month() + 1) + "月");
    recorder.SetMetadata("racecard_name", card.NameSingleLine());
    recorder.ShowLast();
}
