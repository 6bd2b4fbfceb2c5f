/*
 * Stores the pedigrees that the server works out, and updates sires and broodmares after breeding.
 * PreBreedInfo and PedigreeApi fill the same pedigree table through their steps, and the other
 * steps change or delete single rows.
 */
#include "data/GameRacerPedigreeModel.h"
#include "data/SaleBroodmareModel.h"
#include "data/UserRacerModel.h"
#include "framework/enums/DataEnums.h"
#include "net/HttpClient.h"
#include "net/TableSteps.h"

// Also checks for the texts that PreBreedInfo returns, before it changes the table.
const Step HttpClient::Pedigree{[](const Reply& reply) {
    for (const char* const word : {"bs", "n"}) reply.NeedText(word);
    reply.NeedList("il");
    GameRacerPedigreeModel::Get()->UpdateAndSave(reply["il"]);
}};

Stream<HttpClient::BreedComment> HttpClient::PreBreedInfo(int sireId, int broodmareId, int itemId)
{
    static constexpr Api<JsonClass(int sireId, int broodmareId, int itemId)> kPlan{
        "PUT b/p", {"si", "bi", "ii"}, {Pedigree}};
    // The two texts belong to no table, so they go straight to the caller. Pedigree has already
    // checked that they exist.
    return kPlan(sireId, broodmareId, itemId).Select([](const JsonClass& reply) {
        return BreedComment{reply.NeedText("bs"), reply.NeedText("n")};
    });
}

const Step HttpClient::Sire = TableSteps::Merge<UserRacerModel>("sur");

// The sire was only lent, or has no energy left.
const Step HttpClient::UsedUpSire{[](const Reply& reply) { UserRacerModel::Get()->DeleteRacer(reply["ruri"]); }};

const Step HttpClient::ShownPedigree{[](const Reply& reply) {
    // A reply has its pedigree under `pb` or `pu`. If both are missing, `pu` is asked for and
    // NeedPart throws.
    const JsonClass pedigree = reply.NeedPart(reply["pb"].IsNull() ? "pu" : "pb");
    pedigree.NeedList("pl");
    GameRacerPedigreeModel::Get()->UpdateAndAdd(pedigree["pl"]);
}};

Stream<Unit> HttpClient::PedigreeApi(int userRacerId, DataModelEnum type)
{
    static constexpr Api<void(std::string type, int racerId)> kAsk{"GET p/{0}/{1}", {ShownPedigree}};
    // For racer 12, MASTER asks for p/b/12, and another type for p/u/12.
    return kAsk(type == DataModelEnum::MASTER ? "b" : "u", userRacerId);
}

// The id comes from the call's first argument, so the reply needs no rows.
const Step HttpClient::BoughtBroodmare{
    [](const Reply& reply) { SaleBroodmareModel::Get()->UpdateBuyBroodmare(reply.Argument(0)); }};

// Deletes the sires that were used to refill another one.
const Step HttpClient::Materials{[](const Reply& reply) {
    for (const int id : reply.NeedIds("ruri")) UserRacerModel::Get()->DeleteById(id);
}};
