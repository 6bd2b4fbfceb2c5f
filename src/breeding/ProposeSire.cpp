/*
 * Opens the confirmation only when the server has answered; otherwise the player simply stays on
 * the current screen.
 */
#include "breeding/ProposeSire.h"

#include "framework/state/GlobalValue.h"
#include "net/HttpClient.h"

Routine ProposeSire(int sireId, void (*openConfirm)(const std::string&, const std::string&, int))
{
    const auto comment = co_await HttpClient::PreBreedInfo(sireId, GlobalValue::selectedRacerId, 0);
    if (comment) openConfirm(comment->messageId, comment->racerName, sireId);
}
