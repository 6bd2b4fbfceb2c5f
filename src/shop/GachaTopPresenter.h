#pragma once

#include "engine/Row.h"
#include "engine/ui/ScrollView.h"
#include "framework/BaseViewPresenter.h"
#include "ways/GachaView.h"

class GachaGroupEntity;

// Where new sires come from: the lotteries that are held today, a line for each group of them.
class GachaTopPresenter : public BaseViewPresenter<GachaView> {
public:
    void OnStart() override;

protected:
    Handle<Object> AddNode(const Row<GachaGroupEntity>& group) const;  // null for groups that need a ticket

    FIELD(Handle<ScrollView>, ListView);
    FIELD(Handle<Object>, NormalGachaNode, RareGachaNode, EventGachaNode);  // templates of the lines
};
