#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "ways/GachaView.h"

// A drawn sire shows himself, until the player touches the screen. Named "17_3": racer 17, out of the third envelope.
class GachaDetailPresenter : public BaseViewPresenter<GachaView> {
public:
    void OnStart() override;
    void OnDestroy() override;

private:
    Routine InitializeRoutine();

    FIELD(Handle<Object>, userSireInfo6, Rank);
    FIELD(Optional<Text>, amountValue);
    FIELD(Handle<Button>, Ground);  // all of the screen but the way to the pedigree
    FIELD(Handle<Text>, RankText, RankGround);
};
