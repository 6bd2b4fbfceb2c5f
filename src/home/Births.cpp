/*
 * Goes through the births that are due, one at a time: picks a name, has the server record the
 * birth, and tells the player.
 */
#include "home/Births.h"

#include "data/NameControlManager.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "framework/Format.h"
#include "framework/GlobalValue.h"
#include "net/HttpClient.h"
#include "ui/Ask.h"

Routine BringFoals()
{
    for (const auto& pregnancy : UserRacerPregnancyHistoryModel::Get()->FindAllBirthFoal()) {
        if (!pregnancy->IsPregnancy()) continue;
        const std::string name = NameControlManager::GetNoDuplicatedRandomFullName();
        // The name is chosen before the call because the server receives it, and the message below
        // shows the same one.
        const auto birth = co_await HttpClient::GiveBirthApi(name, pregnancy->FetusId());
        // A failure ends the whole loop, so the foals after this one are not tried either.
        if (!birth) {
            co_await Until([] { return !GlobalValue::_isSystemWindowShown; });  // it says why, and the farm asks again
            co_return;
        }
        co_await TellInDialog(Format("{0}の子が 生まれました。\n名前は「{1}」です。", {pregnancy->BroodmareName(), name}));
    }
}
