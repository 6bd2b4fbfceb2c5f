#pragma once

#include "care/FeedView.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "framework/FeedEnum.h"
#include "home/CurrencyProperty.h"

class MasterItemEntity;

// The meal after a training: four feeds to choose from, one question, and off to the bowl.
class CanvasFeedPresenter : public GameCore::BaseViewPresenter<FeedView> {
public:
    void OnStart() override;

private:
    void SetFeedTexts();
    void SetFeedTexts(FeedEnum feedEnum, Handle<Text> recoveryText, Handle<Text> costText, Handle<Image> costIcon,
                      Handle<Image> limitImage);
    void SetCost(const MasterItemEntity& item, bool isShowUnit, Handle<Text> costText, Handle<Image> costIcon,
                 Handle<Image> limitImage);
    void CreateAdviceWindow();
    void Choose(FeedEnum feedEnum);
    void SetContentFeed();
    Sprite GetFeedSprite(FeedEnum feedEnum) const;
    Routine CreateConfirmWindow();
    void BackToChoice();

    FIELD(Handle<Button>, WaterButton, SwillButton, BetterSwillButton, BestSwillButton);
    FIELD(Handle<Text>, WaterRecoveryText, SwillRecoveryText, BetterSwillRecoveryText, BestSwillRecoveryText);
    FIELD(Handle<Text>, WaterCostText, SwillCostText, BetterSwillCostText, BestSwillCostText);
    FIELD(Handle<Image>, WaterCostImage, SwillCostImage, BetterSwillCostImage, BestSwillCostImage);
    FIELD(Handle<Image>, WaterLimitImage, SwillLimitImage, BetterSwillLimitImage, BestSwillLimitImage);
    FIELD(Sprite, WaterSprite, SwillSprite, BetterSwillSprite, BestSwillSprite);
    FIELD(Handle<Object>, UserRacerInfo1, Window);
    FIELD(Handle<Image>, FeedImage, CostImage, LimitImage);
    FIELD(Handle<Text>, ItemNameText, DescriptionText, CostText, WeightText);
    FIELD(::CurrencyProperty, CurrencyProperty);
};
