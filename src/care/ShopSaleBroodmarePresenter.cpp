/*
 * Fills the shop's list of broodmares and shows each offer with its price and state. The offers
 * are renewed before they are read, and a tap on a line opens the details of that broodmare.
 */
#include "care/ShopSaleBroodmarePresenter.h"

#include <algorithm>

#include "data/UserRacerModel.h"
#include "framework/touch/ExCustomTrigger.h"
#include "store/master/MasterBaseRacerEntity.h"
#include "store/master/MasterHometownModel.h"
#include "ui/FillList.h"

namespace {
const ComponentType<ShopSaleBroodmarePresenter> kType;
const ComponentType<ShopSaleBroodmareListNodePresenter> kNodeType;

// There is only one broodmare of each name.
bool LivesOnTheFarm(const std::string& name)
{
    return std::ranges::any_of(UserRacerModel::Get()->FindAllBroodMare(),
                               [&](const auto& broodmare) { return broodmare->Name() == name; });
}
}

void ShopSaleBroodmarePresenter::OnStart()
{
    const auto offers = SaleBroodmareModel::Get();
    // Offers of the current month are kept, so what was bought from them stays marked; only a new
    // month starts a new list.
    if (!offers->IsOfThisMonth()) offers->Initialize();
    FillList<ShopSaleBroodmareListNodePresenter>(SaleBroodmareScrollView, offers->FindAll());
}

void ShopSaleBroodmareListNodePresenter::Show(const Row<SaleBroodmareEntity>& offer)
{
    const auto broodmare = offer->MasterBaseRacer();
    SlugIconProperty.Initialize(broodmare);
    NameValue->text = broodmare->Name();
    HomeTownValue->text = broodmare->HomeTownToString();
    Price->Show(CostTypeEnum::Gold, broodmare->AmountSaleBroodmare());
    // Two reasons: she was bought from this offer, or one of the same name already lives on the
    // farm, even if the offer itself is unsold.
    SoldOut->SetActive(offer->IsBuy() || LivesOnTheFarm(broodmare->Name()));
    // Keeps only the id, which is that of the master data, not of a slug the player owns. The type
    // passed along says so.
    ExCustomTrigger::OnClick(SelectBroodmareButton).Subscribe(this, [id = broodmare->Id()] {
        ShopView::CreateSaleBroodmareConfirm(id, RaceRacerTypeEnum::MASTER);
    });
}
