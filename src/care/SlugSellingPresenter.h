#pragma once

#include "engine/ui/Button.h"
#include "framework/BaseViewPresenter.h"
#include "ways/MainView.h"

// The papers of a slug on the farm have a button to sell it. Where it may not go alone, that is hidden.
class SlugSellingPresenter : public BaseViewPresenter<MainView> {
public:
    void OnStart() override;

private:
    Routine OnClickSellButton() const;

    FIELD(Handle<Button>, SellButton);
};
