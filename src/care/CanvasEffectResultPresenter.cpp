#include "care/CanvasEffectResultPresenter.h"

#include "data/SlugUtil.h"
#include "data/UserRacerModel.h"
#include "framework/AudioManager2.h"
#include "framework/GameDataManager.h"
#include "framework/GlobalValue.h"
#include "home/WorldLevelManager.h"
#include "store/master/MasterItemModel.h"
#include "ui/Ask.h"

namespace {
const ComponentType<CanvasEffectResultPresenter> kType;
}

void CanvasEffectResultPresenter::OnStart()
{
    if (ResultFeed->IsActive()) Start(ShowMeal());
}

Routine CanvasEffectResultPresenter::ShowMeal() const
{
    const auto racer = UserRacerModel::Get()->FindSelectRacerById();
    const int before = GameDataManager::Instance()->_beforeFeedingWeight;
    const int ideal = racer->Weight() - racer->DiffWithBestWeightText();
    WeightValuetext->text = SlugUtil::GetWeightText(before, before - ideal, false, 0) + " → " + racer->WeightString(true, 0);

    const bool isWater = GlobalValue::selectFeed == FeedEnum::Water;
    const auto item = MasterItemModel::Get()->FindById(static_cast<int>(ExFeedEnum::GetItemEnum(GlobalValue::selectFeed)));
    const std::string sound = isWater ? "se_24" : "se_25";
    AudioManager2::Instance()->PlaySE(sound, true);
    co_await Tell(isWater ? "02060101" : "02060102", {item->Name()});
    AudioManager2::Instance()->StopSE(sound);
    WorldLevelManager::Instance()->ExecuteLoadTraining(nullptr, false);
}
