#include "data/UserRacerModel.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "net/HttpClient.h"
#include "net/TableSteps.h"

// The slug is resting now, whatever the reply says.
const Step HttpClient::Resting{[](const Reply& reply) {
    UserRacerModel::Get()->FindById(reply.Argument(0))->UpdateField({{"ir", true}});
}};

const Step HttpClient::Farewell{[](const Reply& reply) { UserRacerModel::Get()->DeleteRacer(reply.Argument(0)); },
                                TableSteps::Table<UserRacerModel>};

// Deletes the slugs in the reply, not those in the arguments.
const Step HttpClient::Sold{
    [](const Reply& reply) {
        const auto racers = UserRacerModel::Get();
        for (const int id : reply.NeedIds("ur")) {
            const auto racer = racers->FindById(id);
            if (racer && racer->RacerClassType() == RacerClassEnum::FETUS)
                UserRacerPregnancyHistoryModel::Get()->DeleteByFetusId(id);
            racers->DeleteRacer(id);
        }
    },
    TableSteps::Table<UserRacerModel>};
