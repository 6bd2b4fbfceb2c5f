/*
 * Opens the confirm canvas for a broodmare on sale and, if it exists, sets its racer.
 */
#include "ways/ShopView.h"

void ShopView::CreateSaleBroodmareConfirm(int userRacerId, RaceRacerTypeEnum raceRacerType)
{
    const auto confirm = CanvasTemplate{"Prefabs/UI/Canvas - SaleBroodmareConfirm"}(userRacerId);
    if (confirm) SetRacer(confirm, "UserBroodmareInfo2", userRacerId, raceRacerType);
}
