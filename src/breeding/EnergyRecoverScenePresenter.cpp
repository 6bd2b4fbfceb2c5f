/*
 * Dresses the slug of this scene as the sire whose id GlobalValue holds, then opens the result
 * screen for him.
 */
#include "data/UserRacerModel.h"
#include "framework/BaseViewPresenter.h"
#include "framework/ExGameObject.h"
#include "framework/state/GlobalValue.h"
#include "racer/GameRacerView.h"
#include "ways/EnergyRecoveryView.h"
#include "ways/MainView.h"

namespace {
// The world in which a sire is given new energy.
class EnergyRecoverScenePresenter : public BaseViewPresenter<MainView> {
    void OnStart() override
    {
        // Read once and used for both calls, so the slug and the result screen cannot show
        // different sires.
        const int sireId = GlobalValue::_selectEnergyRecoveryBaseSireId;
        const auto sire = UserRacerModel::Get()->FindById(sireId);
        GameRacerView::InitializeSlugAppearance(ExGameObject::SafeFind("AdultSlug"), sire);
        EnergyRecoveryView::CreateEnergyResult(sireId);
    }
};
const ComponentType<EnergyRecoverScenePresenter> kType;
}
