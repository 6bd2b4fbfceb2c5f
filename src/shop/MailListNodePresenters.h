/*
 * Declares the rows of the inbox: a common base and one class for each tab. MailList calls Show
 * through the base, which in turn asks IsLimited, so a subclass decides about the plate without
 * drawing it.
 */
#pragma once

#include "data/UserInboxEntity.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "racer/SlugIconProperty.h"
#include "shared/ItemEnums.h"
#include "ui/CommonView.h"

// A letter of the inbox: what lies in it, and since when.
class MailListNodePresenter : public BaseViewPresenter<CommonView> {
public:
    // An override has to call this version, which draws the shared parts.
    virtual void Show(const Row<UserInboxEntity>& letter);

private:
    // Asked only if an item lies in the letter; `limit` is the item's, and the letter may have its
    // own.
    virtual bool IsLimited(const UserInboxEntity& letter, ItemLimitTypeEnum limit) const = 0;

    FIELD(Handle<Image>, Icon);
    FIELD(Handle<Object>, SlugIcon, PlateLimit, PlateRental);
    FIELD(::SlugIconProperty, SlugIconProperty);
    FIELD(Handle<Text>, TitleValue, DescriptionValue);
};

// A letter that waits.
class MailReceiveListNodePresenter : public MailListNodePresenter {
public:
    void Show(const Row<UserInboxEntity>& letter) override;

    // Public because InboxReceivedPresenter subscribes to their clicks.
    FIELD(Handle<Button>, ReceiveButton, TrashButton);

private:
    bool IsLimited(const UserInboxEntity& letter, ItemLimitTypeEnum limit) const override;

    FIELD(Handle<Text>, ExpireText);
};

// A letter that was taken or thrown away.
class MailRecordListNodePresenter : public MailListNodePresenter {
public:
    void Show(const Row<UserInboxEntity>& letter) override;

private:
    bool IsLimited(const UserInboxEntity& letter, ItemLimitTypeEnum limit) const override;

    FIELD(Handle<Object>, ReceivedImage, DeletedImage);
};
