/*
 * Defines the steps that carry the game's own tables from a reply into the models. Each ties a
 * short key of the reply to one model. Merge and Replace use the same keys for some models, so the
 * step that a call lists decides whether the old rows survive. The calls in the header refer to
 * these steps by name.
 */
#include "net/HttpClient.h"

#include "data/UserCompletedMissionModel.h"
#include "data/UserFriendModel.h"
#include "data/UserHoldRaceModel.h"
#include "data/UserInboxModel.h"
#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRaceRecordModel.h"
#include "data/UserRacecourseWeatherModel.h"
#include "data/UserRacerAwakeningSkillModel.h"
#include "data/UserRacerInbredFactorModel.h"
#include "data/UserRacerModel.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "data/UserRacerSkillModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "net/TableSteps.h"

using namespace TableSteps;

// Updates the only row, whatever id the server sends.
const Step HttpClient::OwnerRow{
    .apply = [](const Reply& reply) {
        // Without a player row, or if "u" is not a single dictionary, there is nothing to update
        // in place, and the rows go through the ordinary merge.
        const auto values = reply.GetDictionary("u");
        if (values && UserModel::Player()) UserModel::Player()->UpdateField(*values);
        else UserModel::Get()->UpdateAndAdd(reply["u"]);
    },
    .table = Table<UserModel>,
    .rows = "u"};
const Step HttpClient::Currency = Merge<UserVirtualCurrencyModel>("vc");
const Step HttpClient::Items = Merge<UserItemModel>("ui");
const Step HttpClient::Inbox = Merge<UserInboxModel>("uib");
const Step HttpClient::CompletedMissions = Merge<UserCompletedMissionModel>("ucm");
const Step HttpClient::FriendLinks = Merge<UserFriendModel>("uf");

const Step HttpClient::Racers = Merge<UserRacerModel>("ur");
const Step HttpClient::Skills = Merge<UserRacerSkillModel>("urs");
const Step HttpClient::AwakeningSkills = Merge<UserRacerAwakeningSkillModel>("aurs");
const Step HttpClient::Factors = Merge<UserRacerInbredFactorModel>("urif");
const Step HttpClient::Pregnancies = Merge<UserRacerPregnancyHistoryModel>("urph");
const Step HttpClient::Records = Merge<UserRaceRecordModel>("urr");
const Step HttpClient::HeldRace = Merge<UserHoldRaceModel>("utsi");
// Reads the same key as HeldRace but fills another model. A call must list the one that fits the
// meaning of its reply.
const Step HttpClient::RaceResult = Merge<UserSaveRaceResultModel>("utsi");

// Unlike OwnerRow, this does not keep the existing row, which suits the start of a new game.
const Step HttpClient::NewOwner = Replace<UserModel>("u");
const Step HttpClient::NewRacers = Replace<UserRacerModel>("ur");
const Step HttpClient::NewSkills = Replace<UserRacerSkillModel>("urs");
const Step HttpClient::NewFactors = Replace<UserRacerInbredFactorModel>("urif");
const Step HttpClient::Weather = Replace<UserRacecourseWeatherModel>("urw");
// Messages that the reply no longer contains disappear from the table.
const Step HttpClient::InboxAnew = Replace<UserInboxModel>("uib");
