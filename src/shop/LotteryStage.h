#pragma once

#include "engine/Row.h"
#include "engine/ui/Image.h"
#include "framework/BaseViewPresenter.h"
#include "framework/RarityEnum.h"
#include "ways/GachaView.h"

class UserRacerEntity;

// Where a drawn sire shows himself: he shoots up out of his envelope. The rarer he is, the more is there to be seen.
class LotteryStage : public BaseViewPresenter<GachaView> {
public:
    static Handle<LotteryStage> Find();  // of the world that stands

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
