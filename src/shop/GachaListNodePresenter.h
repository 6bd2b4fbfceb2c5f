/*
 * Keeps the group and shows its name for a line of the lottery list, while derived lines add the
 * rest and choose the banner.
 */
#pragma once

#include "data/GachaGroupModel.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "ways/GachaView.h"

// A group of lotteries, with its banner.
class GachaListNodePresenter : public BaseViewPresenter<GachaView> {
public:
    virtual void Show(const Row<GachaGroupEntity>& group);

protected:
    // Reads _group, so the Show of this class has to run before it.
    void ShowBanner(bool isDailyGacha);

    Row<GachaGroupEntity> _group;

    FIELD(Handle<Text>, GachaTitleText);
    FIELD(Handle<Image>, BannerImage);
};
