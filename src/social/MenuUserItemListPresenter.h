#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/ScrollView.h"
#include "framework/BaseViewPresenter.h"
#include "ui/Choices.h"
#include "ways/MainView.h"
#include "ways/MenuView.h"

class UserItemEntity;

// The player's items and jockeys, in two lists. Nothing can be used here, but a button leads to the shop.
class MenuUserItemListPresenter : public BaseViewPresenter<MainView> {
public:
    void OnStart() override;

private:
    void ShowItemList(Handle<ScrollView> list, const char* emptyError) const;

    FIELD(Handle<Choices>, Tabs);
    FIELD(Handle<ScrollView>, ItemListView, JockeyListView);
    FIELD(Handle<Button>, GoShopButton);
};

class MenuUserItemListNodePresenter : public BaseViewPresenter<MenuView> {
public:
    void Show(const Row<UserItemEntity>& stack);

private:
    FIELD(Handle<Image>, IconImage, PlateJigen, PlateLimit);
    FIELD(Handle<Text>, ItemNameText, QuantityText, DescriptionText, ExpireText);
};
