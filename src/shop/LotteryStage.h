#pragma once

#include "engine/Row.h"
#include "engine/ui/Image.h"
#include "framework/BaseViewPresenter.h"
#include "framework/enums/RarityEnum.h"
#include "ways/GachaView.h"

class UserRacerEntity;

// The stage on which a drawn sire shoots up out of his envelope. The rarer he is, the more effects there are.
class LotteryStage : public BaseViewPresenter<GachaView> {
public:
    static Handle<LotteryStage> Find();  // null outside the lottery's world

    void OnCreate() override;
    void Present(const Row<UserRacerEntity>& sire, bool isNew) const;
    void Clear() const;

private:
    void Rise() const;
    void SetLight(RarityTypeEnum rarity) const;

    Vector2 _home;  // of the slug, in its envelope

    FIELD(Handle<Object>, First_Get, AdultSlug, NewRacer);
    FIELD(Handle<Object>, Level_2, Level_3, Level_4);  // rays, a disc of light, falling paper
    FIELD(Handle<Image>, Back, Front);                 // of the envelope
};
