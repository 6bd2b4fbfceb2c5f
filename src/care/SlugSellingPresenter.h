#pragma once

#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "ways/MainView.h"

// The button that sells a slug, in the details of slugs on the farm. The screen that opens them may hide it.
class SlugSellingPresenter : public BaseViewPresenter<MainView> {
public:
    void OnStart() override;

private:
    Routine OnClickSellButton() const;

    FIELD(Handle<Button>, SellButton);
};
