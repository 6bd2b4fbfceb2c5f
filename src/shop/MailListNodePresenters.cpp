/*
 * Fills a letter's row. The base version of Show draws what both kinds have in common and asks the
 * subclass about the limit plate; each subclass calls it first and then adds its own parts. Since
 * rows are reused, the optional objects are switched on or off for each letter, never just on.
 */
#include "shop/MailListNodePresenters.h"

#include "framework/text/Format.h"
#include "store/master/MasterBaseRacerModel.h"
#include "store/master/MasterItemModel.h"

namespace {
const ComponentType<MailReceiveListNodePresenter> kReceiveType;
const ComponentType<MailRecordListNodePresenter> kRecordType;

// Null for a slug, whose relation id is a key among the racers.
Row<MasterItemEntity> ItemIn(const UserInboxEntity& letter)
{
    const bool isSlug = letter.RelationType() == UserInboxRelationEnum::Racers;
    return isSlug ? nullptr : MasterItemModel::Get()->FindById(letter.RelationId());
}
}

void MailListNodePresenter::Show(const Row<UserInboxEntity>& letter)
{
    const auto item = ItemIn(*letter);
    const auto racer = item ? nullptr : MasterBaseRacerModel::Get()->FindById(letter->RelationId());
    const Sprite picture = item ? item->IconSpriteFromAssetBundle() : Sprite();
    // A racer gets the default picture too, but the next line hides it.
    Icon->sprite = picture ? picture : Sprite("ItemTexture/default");
    Icon->Host()->SetActive(!racer);
    SlugIcon->SetActive(static_cast<bool>(racer));
    SlugIconProperty.Initialize(racer);
    PlateRental->SetActive(racer && racer->ClassType() == RacerClassEnum::RENTAL_SIRE);
    // A racer has no item whose limit could be read, so the plate is off.
    PlateLimit->SetActive(item && IsLimited(*letter, item->LimitType()));
    TitleValue->text = Format("{0} {1} x {2}{3}", {letter->UpdateTimeToString(), letter->ItemName(),
                                                   letter->AmountToString(), letter->ItemUnit()});
    DescriptionValue->text = letter->Description();
}

void MailReceiveListNodePresenter::Show(const Row<UserInboxEntity>& letter)
{
    MailListNodePresenter::Show(letter);
    ExpireText->text = letter->EndTimeToString();
    TrashButton->Host()->SetActive(letter->IsEnableDelete());
}

bool MailReceiveListNodePresenter::IsLimited(const UserInboxEntity&, ItemLimitTypeEnum limit) const
{
    // The letter's own limit doesn't count here; its end time has a text of its own.
    return limit != ItemLimitTypeEnum::NoLimit;
}

void MailRecordListNodePresenter::Show(const Row<UserInboxEntity>& letter)
{
    MailListNodePresenter::Show(letter);
    // Both marks stay off for a status other than these two.
    ReceivedImage->SetActive(letter->StatusType() == UserInboxStatusEnum::DeletedByReceipt);
    DeletedImage->SetActive(letter->StatusType() == UserInboxStatusEnum::DeletedByDiscard);
}

bool MailRecordListNodePresenter::IsLimited(const UserInboxEntity& letter, ItemLimitTypeEnum limit) const
{
    // Either limit is enough: that of the item, if it is Expire, or a date on the letter itself.
    return limit == ItemLimitTypeEnum::Expire || letter.LimitType() == UserInboxLimitTypeEnum::DateTime;
}
