/*
 * Shows the cups of the races that have been won and lets the player look at one from near. The
 * name of a trophy's object ends with the id of its race card, and this id leads to the wins, the
 * message and the race's texts. OnStart sets up cups and plates; after that LookAtTrophy is
 * repeated, each run going from a tap to the near view and back.
 */
#include "home/TrophyRoomPresenter.h"

#include <algorithm>

#include "data/UserRaceRecordModel.h"
#include "engine/App.h"
#include "engine/Time.h"
#include "engine/ui/Canvas.h"
#include "framework/ExNumber.h"
#include "framework/enums/RaceCardEnum.h"
#include "framework/text/ExString.h"
#include "framework/text/Format.h"
#include "framework/touch/TouchManager.h"
#include "home/TrophyRoomCameraControl.h"
#include "store/master/MasterRaceCardModel.h"
#include "store/master/MasterRacecourseModel.h"
#include "ui/Ask.h"

namespace {
const ComponentType<TrophyRoomPresenter> kType;

constexpr float kTurnSpeed = 24;  // degrees in a second

// The old man's messages about the trophies.
constexpr struct { RaceCardEnum race; const char* messageId; } kMessages[] = {
    {RaceCardEnum::NRATankyoriKinen, "09060101"},       {RaceCardEnum::NamenameOukaSyo, "09060102"},
    {RaceCardEnum::NamenameSatsukiSyo, "09060103"},     {RaceCardEnum::NamenameTaisyoSpring, "09060104"},
    {RaceCardEnum::NRA3SaiMileHai, "09060105"},         {RaceCardEnum::NamenameOaks, "09060106"},
    {RaceCardEnum::NamenameDarby, "09060107"},          {RaceCardEnum::NRAMileZyoouHai, "09060108"},
    {RaceCardEnum::NRAMileKinen, "09060109"},           {RaceCardEnum::NamenameGrandPrix, "09060110"},
    {RaceCardEnum::NamenameTankyoriStakes, "09060111"}, {RaceCardEnum::NamenameSyuukaSyo, "09060112"},
    {RaceCardEnum::NamenameKikkaSyo, "09060113"},       {RaceCardEnum::NamenameTaisyoAutumn, "09060114"},
    {RaceCardEnum::NamenameMileHai, "09060115"},        {RaceCardEnum::NamenameZyoouHai, "09060116"},
    {RaceCardEnum::NamenameWorldCup, "09060117"},       {RaceCardEnum::Namename2SaiStakes, "09060118"},
    {RaceCardEnum::NRA2SaiFillyStakes, "09060119"},     {RaceCardEnum::NRAGrandPrix, "09060120"},
    {RaceCardEnum::NamenameHai, "09060121"},
};

// The id is what follows the last underscore: an object named "Cup_12" belongs to race card 12.
// Renaming a trophy in the scene therefore gives it to another race.
int RaceCardOf(const Handle<Object>& trophy) { return ExNumber::ToInt(ExString::SubStringAfterLast(trophy->Name(), "_"), 0); }

// An empty result means that the race has no message. LookAtTrophy then ignores taps on its
// trophy.
std::string WordsAbout(int raceCardId)
{
    for (const auto& [race, messageId] : kMessages)
        if (static_cast<int>(race) == raceCardId) return messageId;
    return "";
}

// Counts records, not slugs: two wins of one slug in this race make 2.
int CountWins(int raceCardId)
{
    return static_cast<int>(std::ranges::count_if(UserRaceRecordModel::Get()->FindAllByRaceCardId(raceCardId),
                                                  [](const auto& record) { return record->IsWin(); }));
}

Handle<Object> Find(const char* name) { return App::Current().stage().Find(name); }

Routine Turn(Handle<Object> trophy)
{
    // The handle is the loop's only end condition; LookAtTrophy destroys the copy and does not
    // stop this routine itself. The angle grows with time, not with frames, so a full turn takes
    // 360 / 24 = 15 seconds.
    for (float degrees = 0; trophy; degrees += kTurnSpeed * Time::Delta()) {
        trophy->SetEulerAngles({0, degrees, 0});
        co_await NextFrame();
    }
}
}

void TrophyRoomPresenter::OnStart()
{
    ShowWonTrophies();
    Repeat(this, [this] { return LookAtTrophy(); });
}

void TrophyRoomPresenter::ShowWonTrophies() const
{
    const auto plates = Find("Names");
    for (const auto& trophy : App::Current().stage().FindAllByTag("Trophy")) {
        const bool isWon = CountWins(RaceCardOf(trophy)) > 0;
        trophy->SetActive(isWon);
        // Each tagged trophy needs a plate with the same id below "Names"; for id 12 the mark is
        // "Plate_12/Won".
        plates->Find("Plate_" + std::to_string(RaceCardOf(trophy)) + "/Won")->SetActive(isWon);
    }
    // The place of the Derby's trophy is reserved for a foal until the race is won.
    const bool isFree = CountWins(static_cast<int>(RaceCardEnum::NamenameDarby)) == 0;
    for (const auto& reservation : App::Current().stage().FindAllByTag("Reservation")) reservation->SetActive(isFree);
}

Routine TrophyRoomPresenter::LookAtTrophy()
{
    // Taps on other things, or on a trophy without a message, leave the routine waiting here.
    const auto touched = co_await TouchManager::OnTouchGameObjectAsObservable().Where([](const Handle<Object>& object) {
        return object && object->Tag() == "Trophy" && !WordsAbout(RaceCardOf(object)).empty();
    });
    const auto trophy = *touched;
    SetRaceInfomation(RaceCardOf(trophy));
    ShowFromNear(true);
    // A copy is turned and enlarged, so the cup on the shelf keeps its own place and angle. The
    // original is hidden meanwhile, or the cup would be seen twice.
    const auto copy = trophy->Clone(Find("ZoomedTrophy"));
    copy->SetPosition({0, 0, 0});
    copy->SetScale({1, 1, 1});
    trophy->SetActive(false);
    Start(Turn(copy));
    // The near view lasts until the player confirms. The lines below undo it before the next run
    // waits for a tap.
    co_await TellUntilOk(WordsAbout(RaceCardOf(trophy)), {}, CommentaryWindowTypeEnum::OkButtonWithoutSemitransPanel);
    copy->Destroy();
    trophy->SetActive(true);
    ShowFromNear(false);
}

void TrophyRoomPresenter::SetRaceInfomation(int raceCardId) const
{
    const auto race = MasterRaceCardModel::Get()->FindById(raceCardId);
    RaceCourceValue->text = Format("{0} {1}", {race->RacecourseName(), race->RacecourseEntity()->DistanceToString()});
    RaceTitleValue->text = race->NameSingleLine();
    WinCountValue->text = Format("優勝 {0} 回", {CountWins(raceCardId)});
}

// Switches everything that differs between the two views, so each call with true needs a later one
// with false. Without that the camera would stay locked and the plates hidden.
void TrophyRoomPresenter::ShowFromNear(bool isNear) const
{
    const auto camera = Find("Camera");
    camera->Get<TrophyRoomCameraControl>()->EnableCameraMove(!isNear);
    camera->Find("Spotlight")->SetActive(isNear);
    Find("Names")->Get<Canvas>()->SetEnabled(!isNear);
    DetailRootGameObject->SetActive(isNear);
    SelectRootGameObject->SetActive(!isNear);
}
