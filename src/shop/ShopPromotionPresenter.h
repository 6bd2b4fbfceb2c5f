#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "ways/ShopView.h"

// The details of a promotion, whose id ends the screen's name.
class ShopPromotionPresenter : public BaseViewPresenter<ShopView> {
public:
    void OnStart() override;

private:
    FIELD(Handle<Image>, PromotionImage);
    FIELD(Handle<Text>, PeriodText, DescriptionText);
    FIELD(Handle<Button>, ShopButton);
};
