/*
 * Declares the calls to the game's server, most of them as constants that can be called like
 * functions. Such a constant holds the verb and path, then the names of the body's fields if there
 * are any, then the steps that work on the reply. A number in braces in the path is the position
 * of an argument, counted from 0; the arguments without one go to the field names in order.
 * `Api<JsonClass(...)>` gives the caller the reply, `Api<void(...)>` only the outcome. Calls that
 * do not fit this pattern are declared as ordinary functions.
 */
#pragma once

#include "engine/Row.h"
#include "net/Api.h"
#include "shared/GameStateEnum.h"

class GameBattleCreateEntity;
class UserRacerEntity;
// An enum class declared without a type has int as its underlying type, so the full definition
// must not choose another one.
enum class DataModelEnum;

// All calls to the game's server. A screen awaits a call and tests the result: if it is false, the call has failed, and
// the player was told why.
class HttpClient {
protected:
    // ---- The steps of the replies. First those that change a table
    static const Step OwnerRow, Currency, Items, Inbox, CompletedMissions, FriendLinks;
    // The steps are only declared here, so the constexpr calls below cannot read their values and
    // can merely refer to them. HeldRace and RaceResult read the same key of the reply into
    // different tables.
    static const Step Racers, Skills, AwakeningSkills, Factors, Pregnancies, Records, HeldRace, RaceResult;
    // List these only for a reply that contains the whole table, because rows that it lacks are
    // lost.
    static const Step NewOwner, NewRacers, NewSkills, NewFactors, Weather, InboxAnew;  // replace all rows
    static const std::initializer_list<const Step*> PlayerTables;  // those that can be fetched one by one
    static const Step BattleRacers, BattleMembers, Battles, NewBattle, BattlesAnew;
    static const Step LeftBattleRacer, BattleEntered, BattleRun;

    // Then the rest
    static const Step LoginBonus, BackUpCode, OneTable, Purse, WeeklyMission, ActionPoints, NoSelection;
    static const Step Jockeys, EndedRaces, Resting, Rested, RecordAsBefore;
    static const Step Retired, BroodmareOffers, BoughtBroodmare, Sire, UsedUpSire, Materials, Pedigree, ShownPedigree;
    static const Step Farewell, Sold, Drawn, Ticket, Lotteries;
    static const Step TakenFromInbox, AllTakenFromInbox, Discarded, InboxHistory;
    static const Step FriendList, Visitors, FoundFriend, RequestTakenBack, RequestDeclined, FriendLeft;

    static Stream<JsonClass> AskForAccount(const char* path);

public:
    // ---- The account
    static constexpr std::size_t CLIENT_PASSWORD_LENGTH = 4;
    static Stream<JsonClass> AuthNewApi();
    static Stream<JsonClass> AuthLoginApi();
    static Stream<JsonClass> OpenFarmAgainApi();  // a new account for the existing farm, if there is one
    static Stream<GameStateEnum> UpdateGameStateHomeApi();
    static constexpr Api<JsonClass()> GetDailyInfoApi{"GET u/d", {Inbox, OwnerRow, Currency, LoginBonus}};
    static Stream<Unit> ContactFormApi(const std::string& json);  // a letter to the support desk

    // ---- Moving the account to another device
    static Stream<JsonClass> CreateContinuationCodeApi(const std::string& password);
    // Gives the caller no reply; the code reaches the game through the step BackUpCode.
    static constexpr Api<void()> CreateBackUpCodeApi{"GET c", {BackUpCode}};
    // Call these three in this order. The device keeps its own account until all data of the other are there.
    static Stream<JsonClass> ExecuteContinuationApi(const std::string& id, const std::string& password);
    // Takes the reply of the call before it, which is why the order is fixed.
    static Stream<JsonClass> GetAllUserDataApi(const JsonClass& continuation);
    static Stream<std::string> ConfirmContinuationApi(const std::string& id, const std::string& password,
                                                      const std::string& oldToken);

    // ---- Fetching again the tables whose last change was not saved: see UnsavedTables
    static constexpr Api<JsonClass(std::string tableName)> GetUserDataApi{"GET rd/ta/{0}", {OneTable}};
    static constexpr Api<JsonClass()> GetUserDataSetApi{"GET rd/u", {Purse}};
    // GetUserDataApi would build the same path from "user_battles", but it would run OneTable
    // instead of BattlesAnew.
    static constexpr Api<JsonClass()> GetBattlesApi{"GET rd/ta/user_battles", {BattlesAnew}};

    // ---- What is the same for all players
    static Stream<JsonClass> DownloadMasterDataApi(const std::string& newMasterHash);
    static Stream<JsonClass> DownloadVersionApi();

    // ---- The tutorial. The server keeps the current step in the owner's game state
    static constexpr Api<JsonClass(std::string ownerName)> Start{"POST t/s", {"n"}, {NewOwner}};
    // Replaces racers, skills and factors, so that nothing from before remains beside the slug
    // chosen here.
    static constexpr Api<JsonClass(int baseRacerId)> Phase0{
        "POST t/p0", {"bri"}, {OwnerRow, NewRacers, NewSkills, NewFactors, Weather}};
    // Both arguments go into the body, by position: "uri" gets `userRacerId` and "n" gets
    // `racerName`. Swapping the names would still compile.
    static constexpr Api<JsonClass(int userRacerId, std::string racerName)> Phase1{
        "PUT t/p1", {"uri", "n"}, {OwnerRow, Racers, Items, Currency}};
    static constexpr Api<JsonClass(int userRacerId)> Phase2{"PUT t/p2", {"uri"}, {OwnerRow, Racers}};
    static Stream<JsonClass> Phase2a();
    static Stream<JsonClass> Phase3();
    static Stream<JsonClass> Phase4();
    // The braces after the path hold steps here, not field names, so this POST sends no fields.
    // Racers, skills and factors are merged, where Phase0 replaced them.
    static constexpr Api<JsonClass()> Phase6{
        "POST t/p6", {OwnerRow, Racers, Skills, Factors, Weather, Retired, BroodmareOffers}};
    static Stream<JsonClass> Phase7();
    static Stream<JsonClass> Phase8(int sireId, int broodmareId);
    static constexpr Api<JsonClass()> Finish{"PUT t/f", {OwnerRow, Inbox, Currency, NoSelection}};

    // ---- The owner
    static Stream<std::vector<Row<UserRacerEntity>>> AdvanceMonthApi();  // returns the slugs that had to retire
    static constexpr Api<void(int masterStableId)> ExtendStableApi{"PUT u/s/{0}", {OwnerRow, Currency}};
    // Brings back changed items, where ExtendStableApi brings back changed currency.
    static constexpr Api<void(int masterGrasslandId)> ExtendGrasslandApi{"PUT u/g/{0}", {OwnerRow, Items}};
    // No argument appears in the path, so both go into the body: "cn" gets the name and "ipcn" the
    // flag.
    static constexpr Api<JsonClass(std::string newCrownName, bool isPrefixCrownName)> ChangeCrownNameApi{
        "PUT u/c", {"cn", "ipcn"}, {OwnerRow}};
    static constexpr Api<void(int userRacerId)> ChangeOwnerImageApi{"PUT u/o/{0}", {OwnerRow}};
    static constexpr Api<void(int shopItemId)> PurchaseItemApi{"POST u/psi/{0}", {Items, Currency}};
    static constexpr Api<void(int amount)> GiveGemApi{"POST u/gg/{0}", {Currency}};
    static void DeleteExpiredItemApi(const Ids& idList);  // ignores the reply
    static constexpr Api<void()> GetWeeklyMissionApi{"GET u/wm", {WeeklyMission}};
    static constexpr Api<JsonClass(int missionId)> CompleteMissionApi{
        "POST u/cm/{0}", {Items, Currency, CompletedMissions, Inbox}};
    static constexpr Api<void()> RecoverActivePointApi{"POST u/r/ap", {Items, OwnerRow, ActionPoints}};
    // The counterpart of RecoverActivePointApi: the reply updates the currency in place of the
    // items.
    static constexpr Api<void()> RecoverActivePointByPtApi{"POST u/r/apv", {Currency, OwnerRow, ActionPoints}};

    // ---- Care
    static constexpr Api<void(int userRacerId, int trainingId)> TrainingApi{"POST ur/{0}/t/{1}", {Racers, OwnerRow}};
    static constexpr Api<void(int userRacerId, int itemGroupId)> FeedItemApi{"POST ur/{0}/f/{1}", {Racers, Items}};
    // Differs from FeedItemApi by the "fv" in the path and by the Currency step: FeedBuyApi(7, 3)
    // becomes "POST ur/7/fv/3". Its second argument is an item, there it is a group of items. Both
    // are ints, so the compiler does not notice a mix-up.
    static constexpr Api<void(int userRacerId, int itemId)> FeedBuyApi{"POST ur/{0}/fv/{1}", {Racers, Items, Currency}};
    static constexpr Api<void(int userRacerId, int itemId)> RecoverExhaustion{
        "POST ur/{0}/rx/{1}", {Racers, Items, OwnerRow, Resting}};
    // The variant of RecoverExhaustion that updates the currency and leaves the table of items
    // alone.
    static constexpr Api<void(int userRacerId, int itemId)> RecoverExhaustionUseVirtualCurrency{
        "POST ur/{0}/rxv/{1}", {Racers, OwnerRow, Currency, Resting}};
    static constexpr Api<void(int userRacerId)> RetireApi{"PUT ur/{0}/r", {Farewell}};
    // A list has no place in the path, so the ids go into the body as "uril".
    static constexpr Api<void(Ids userRacerIdList)> MultipleRetireApi{
        "PUT ur/rr", {"uril"}, {Sold, Pregnancies, Items}};
    // Runs the same steps as MultipleRetireApi, so a change to Sold affects both. Only this one
    // sends a price, as "amt".
    static constexpr Api<void(Ids userRacerIdList, int sellprice)> SellApi{
        "POST ur/s", {"uril", "amt"}, {Sold, Pregnancies, Items}};

    // ---- Races. RaceResultHttpClient sends their results
    static Stream<JsonClass> HoldRaceApi();
    static Stream<Unit> GetEndedRaceApi();
    // Fills the table of race results through RaceResult. HeldRace would put the same rows into
    // the table of held races.
    static constexpr Api<JsonClass()> GetRaceResultApi{"GET r/sr", {RaceResult}};  // of the last race, once more

    // ---- Battles
    static constexpr Api<void(int userRacerId, int battleRacerTypeId)> RegisterBattleUserRacerApi{
        "POST bur/ur/{0}/brt/{1}", {BattleRacers, Racers, BattleEntered}};
    static Stream<Unit> CreateRaceApi(int battleUserRacerId, const GameBattleCreateEntity& gameBattleCreate);
    // Has no steps and so changes no table; the caller has to read the battle from the reply.
    static constexpr Api<JsonClass(int invitationId)> SearchBattleApi{"GET ub/bi/{0}"};
    // Without steps and without a reply for the caller, this only tells whether the server agreed.
    static constexpr Api<void(int userBattleId, int userRacerId)> SearchBattleDetailApi{"GET ub/{0}/bur/{1}/s"};
    static constexpr Api<void(int userBattleId, int battleUserRacerId)> GetJoinRacersApi{
        "GET ub/{0}/bur/{1}", {BattleRacers, BattleMembers, Battles}};
    // GetJoinRacersApi, this call and JoinRaceApi share one path, and only the verb tells them
    // apart: GET reads the racers, PUT starts, POST joins.
    static constexpr Api<void(int userBattleId, int battleUserRacerId)> StartBattleRacersApi{
        "PUT ub/{0}/bur/{1}", {Items, HeldRace, BattleRacers, BattleMembers, Battles}};
    // The "put" is a fixed part of the path; the verb is POST. Unlike RegisterBattleUserRacerApi
    // it has no steps, so the tables stay as they were.
    static constexpr Api<void(int userRacerId, int battleRacerTypeId)> UpdateRegisterSlugApi{
        "POST bur/put/ur/{0}/brt/{1}"};
    // Uses NewBattle where its two neighbours on the same path use Battles.
    static constexpr Api<void(int userBattleId, int battleUserRacerId)> JoinRaceApi{
        "POST ub/{0}/bur/{1}", {OwnerRow, Items, Racers, BattleRacers, BattleMembers, NewBattle}};
    // SaveRaceResultApi(12, 3) becomes "PUT ub/12" with 3 as "ro" in the body.
    static constexpr Api<void(int userBattleId, int order)> SaveRaceResultApi{
        "PUT ub/{0}", {"ro"}, {Racers, BattleRacers, Battles, BattleRun}};
    // Expects the id of the racer in the battle, while SaveRaceResultApi expects that of the
    // battle. Both are plain ints.
    static constexpr Api<void(int battleUserRacerId)> UpdateRaceResultApi{"PUT ub/put/{0}"};
    static constexpr Api<void(int battleUserRacerId)> UnRegisterSlugApi{"DELETE bur/dl/{0}", {LeftBattleRacer}};

    // ---- Breeding
    struct BreedComment { std::string messageId, racerName; };  // what is said of a planned mating
    static Stream<BreedComment> PreBreedInfo(int sireId, int broodmareId, int itemId);
    // The three ids go into the body in this order, as "si", "bi" and "ii". The long list of steps
    // is needed because one mating touches the parents, the items, the currency and the young.
    static constexpr Api<void(int sireId, int broodmareId, int itemId)> BreedingApi{
        "POST b/b", {"si", "bi", "ii"},
        {Sire, Items, Racers, Pregnancies, Skills, Factors, UsedUpSire, Currency}};
    // Changes no table; the recommendation is in the reply that the caller gets.
    static constexpr Api<JsonClass(int broodmareId)> RecommendSireApi{"GET b/r/{0}"};
    static Stream<Unit> PedigreeApi(int userRacerId, DataModelEnum type);
    static constexpr Api<void(int selectBroodmareId, int monthsBeforeBirth)> PurchaseSaleBroodmareApi{
        "POST br/{0}/sb", {"mbb"}, {BoughtBroodmare, Items, Racers, Skills, Factors}};
    // The numbers in the path follow the arguments, not their order in the path.
    // GiveBirthApi("Dash", 7) becomes "PUT ur/7/n" with "Dash" as "n".
    static constexpr Api<JsonClass(std::string newName, int userRacerId)> GiveBirthApi{
        "PUT ur/{1}/n", {"n"}, {OwnerRow, Racers, Pregnancies}};
    static constexpr Api<void(int userRacerId)> ChildToRacerApi{"PUT ur/{0}/tr", {OwnerRow, Racers}};
    static constexpr Api<void(int userRacerId)> BroodmareRacerToParentApi{"PUT ur/{0}/btp", {Racers, Factors}};
    // The flag goes into the body as "ipbs". Items are updated here, but not in
    // BroodmareRacerToParentApi.
    static constexpr Api<void(int userRacerId, bool isPaid2BecomeSire)> SireRacerToParentApi{
        "PUT ur/{0}/stp", {"ipbs"}, {Items, Racers, Factors}};
    // The racer to recover is in the path, and the list of materials goes into the body as "mids".
    static constexpr Api<void(int userRacerId, Ids materialRacerIdList)> RecoverEnergyApi{
        "POST ur/{0}/re", {"mids"}, {Materials, Racers, Items}};

    // ---- Lotteries
    static Stream<JsonClass> GachaApi(int gachaId);
    static constexpr Api<void()> GachaGroupApi{"GET g/g", {Lotteries}};

    // ---- The inbox
    static constexpr Api<JsonClass(int id)> GetInboxItemListApi{"GET u/ib/l/{0}", {InboxAnew}};
    // Although it is a GET, it takes the message out of the inbox and updates the tables with its
    // contents.
    static constexpr Api<void(int id)> ReceiveInboxItemApi{
        "GET u/ib/{0}", {Items, Ticket, Racers, Skills, Factors, TakenFromInbox, Currency}};
    // The "a" stands where ReceiveInboxItemApi has the id; an int never prints as "a", so the two
    // paths cannot collide. This call also updates the owner, but has no Ticket step.
    static constexpr Api<JsonClass()> ReceiveAllInboxItemApi{
        "GET u/ib/a", {AllTakenFromInbox, Items, Racers, Skills, Factors, Currency, OwnerRow}};
    static constexpr Api<JsonClass(int id)> DiscardInboxItemApi{"DELETE u/ib/d/{0}", {Discarded}};
    static constexpr Api<JsonClass()> GetInboxHistoryListApi{"GET u/ib/h/l", {InboxHistory}};

    // ---- Friends
    static constexpr Api<JsonClass()> GetFriendListApi{"GET f/l", {FriendList}};
    static constexpr Api<JsonClass(std::string friendUserCode)> SearchFriendApi{"GET f/sf/{0}", {FoundFriend}};
    // Has no steps, so an invitation does not change the tables of this device.
    static constexpr Api<void(std::string friendUserCode)> InviteFriendApi{"PUT f/if/{0}"};
    static constexpr Api<void(std::string friendUserCode)> CancelRequestApi{"PUT f/ci/{0}", {RequestTakenBack}};
    // Updates both the stored links and the displayed list, as the new friend has to appear in
    // each.
    static constexpr Api<JsonClass(std::string friendUserCode)> AcceptFriendApi{
        "PUT f/af/{0}", {FriendLinks, FriendList}};
    static constexpr Api<void(std::string friendUserCode)> DeclineFriendApi{"PUT f/df/{0}", {RequestDeclined}};
    // Shares its step with DeclineFriendApi but has no friend code, so RequestDeclined has to work
    // for one request and for all.
    static constexpr Api<void()> DeclineAllFriendApi{"PUT f/daf", {RequestDeclined}};
    static constexpr Api<JsonClass(std::string friendUserCode)> CancelFriendApi{"PUT f/cf/{0}", {FriendLeft}};
    static constexpr Api<void()> GetFriendAfterRace{"POST f/as"};
};
