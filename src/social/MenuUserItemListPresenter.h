#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/ScrollView.h"
#include "framework/BaseViewPresenter.h"
#include "ui/Choices.h"
#include "ways/MainView.h"
#include "ways/MenuView.h"

class UserItemEntity;

// All that the owner has, in two lists. Nothing is used from here, but the shop is one tap away.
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
