/*
 * Takes what an inbox letter holds. OpenLetter picks one of three routines by the letter's
 * relation type: slugs, tickets, or items for everything else. Each routine checks first and calls
 * the server only then, so a refused letter is not claimed. What follows depends on a successful
 * receipt: a message, a name form or another scene.
 */
#include "shop/OpenLetter.h"

#include "data/UserItemModel.h"
#include "data/UserRacerModel.h"
#include "framework/GameConstants.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/Format.h"
#include "net/HttpClient.h"
#include "store/master/MasterBaseRacerModel.h"
#include "store/master/MasterItemModel.h"
#include "ui/Ask.h"
#include "ui/CommonView.h"
#include "ui/DrevaltValidation.h"
#include "ways/WorldLevelManager.h"

using namespace GameConstants::DialogMessage;

namespace {
// If a check or the server refuses, the player has already been told why.
Routine UseTicket(Row<UserInboxEntity> letter, Row<MasterItemEntity> ticket)
{
    // A letter marked as a ticket whose item has another category ends here without a message or a
    // server call.
    if (ticket->ItemCategory() != ItemCategoryEnum::Ticket) co_return;
    if (UserRacerModel::Get()->HasTooManySires()) co_return co_await TellInDialog(OverSire);
    const bool yes = co_await AskYesNoDialog(Format(ReceivedGachaTicket, {letter->ItemName()}), HorizontalAlign::Left);
    if (!yes) co_return;
    // The lotteries are fetched before the letter is claimed. If this call fails, the ticket is
    // still in the inbox.
    const auto lotteries = co_await HttpClient::GachaGroupApi();
    if (!lotteries) co_return;
    const auto draw = co_await HttpClient::ReceiveInboxItemApi(letter->Id());
    if (!draw) co_return;

    // The flags are set before the scene starts to load. They tell it that a ticket pays, whether
    // the player came from the garden, and which lottery to open.
    const auto worlds = WorldLevelManager::Instance();
    GlobalValue::isTicketGacha = true;
    GlobalValue::isGardenScene = worlds->CurrentSceneEnum() == CurrentSceneEnum::HomeGarden;
    GlobalValue::selectGachaId = ticket->RelationId();
    worlds->ExecuteLoadGachaWorld();
}

Routine TakeItem(Row<UserInboxEntity> letter, Row<MasterItemEntity> item)
{
    // Kept in 64 bits, so the sum below is too. With a maximum of 99 and 95 owned, a letter of 4
    // is accepted (99), while one of 5 is refused (100).
    const std::int64_t owned = UserItemModel::Get()->FindAmountByItemId(item->Id());
    if (owned + letter->Amount() > item->MaxQuantity())
        co_return co_await TellInDialog(Format("{0}は\nこれ以上受け取れません。", {item->Name()}));
    const auto receipt = co_await HttpClient::ReceiveInboxItemApi(letter->Id());
    if (receipt) co_await TellInDialog(Format(ReceiveItem, {letter->ItemName()}));
}

Routine TakeSlug(Row<UserInboxEntity> letter)
{
    if (!DrevaltValidation::AvailableReceiveRacer(letter->RelationId(), letter->Amount())) co_return;
    const auto receipt = co_await HttpClient::ReceiveInboxItemApi(letter->Id());
    if (!receipt) co_return;

    // The class comes from the master data of the racer, since the letter carries only its id.
    const auto racerClass = MasterBaseRacerModel::Get()->FindById(letter->RelationId())->ClassType();
    if (racerClass == RacerClassEnum::CHILD) {
        // The last row of the player's racers is taken as the new foal, so this must come after
        // the receipt.
        CommonView::CreateMailReceiveRacerName(UserRacerModel::Get()->FindAll().back()->Id());
        co_return;
    }
    co_await TellInDialog(Format(ReceiveItem, {letter->ItemName()}));
    if (racerClass == RacerClassEnum::BROODMARE || racerClass == RacerClassEnum::SALE_BROODMARE)
        WorldLevelManager::Instance()->ExecuteLoadGarden();
}
}

Routine OpenLetter(Row<UserInboxEntity> letter)
{
    if (letter->RelationType() == UserInboxRelationEnum::Racers) co_return co_await TakeSlug(letter);
    const auto item = MasterItemModel::Get()->FindById(letter->RelationId());
    if (!item) co_return;  // an item of a later version of the game
    co_await (letter->RelationType() == UserInboxRelationEnum::Tickets ? UseTicket(letter, item) : TakeItem(letter, item));
}
