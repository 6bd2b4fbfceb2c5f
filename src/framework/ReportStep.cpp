/*
 * Passes a step of the tutorial on to the offer wall's reports.
 */
#include "framework/ReportStep.h"

#include "engine/device/Reports.h"
#include "framework/GameConstants.h"
#include "framework/Privacy.h"

void ReportStep(const std::string& step)
{
    // Goes by the choice as it is held for this run, not by the stored preference.
    if (!Privacy::IsOptOut()) OfferWall::Get().Report(GameConstants::OfferWall::Tutorial, step, 1);
}
