#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "ways/GachaView.h"

// Shows a drawn sire until the player touches the screen. Named "17_3" for racer 17 from the third envelope.
class GachaDetailPresenter : public BaseViewPresenter<GachaView> {
public:
    void OnStart() override;
    void OnDestroy() override;

private:
    Routine InitializeRoutine();

    FIELD(Handle<Object>, userSireInfo6, Rank);
    FIELD(Optional<Text>, amountValue);
    FIELD(Handle<Button>, Ground);  // the whole screen except the button to the pedigree
    FIELD(Handle<Text>, RankText, RankGround);
};
