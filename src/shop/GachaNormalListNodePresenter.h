#pragma once

#include "engine/ui/Button.h"
#include "shop/GachaListNodePresenter.h"

// The ordinary lottery: one free lot a day, and then those that have a price.
class GachaNormalListNodePresenter : public GachaListNodePresenter {
public:
    void Show(const Row<GachaGroupEntity>& group) override;

    FIELD(Handle<Button>, GachaNormalButton);

private:
    Routine OnClickNormalButton() const;

    FIELD(Handle<Object>, Free, Drawn);  // what the button says, before and after today's free draw
};
