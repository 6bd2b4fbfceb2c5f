/*
 * Derives display values from a slug's stored fields and changes none of them; the form,
 * exhaustion and energy rules themselves live in shared helpers.
 */
#include "data/OwnSlug.h"

#include <cstdlib>

#include "data/EnergyCalculation.h"
#include "shared/Racing.h"
#include "store/master/SlugUtil.h"

// Without a sign: 480 kg and 500 kg both give 10 for an ideal weight of 490.
int OwnSlug::DiffWithBestWeight() const { return std::abs(w - iw); }

std::string OwnSlug::ConditionAfter(int steps) const
{
    return ExConditionEnum::Name(static_cast<ConditionEnum>(Rules::FormAfter(ConditionId(), steps)));
}

std::string OwnSlug::GetExhaustionString(bool isToRed, int exhaustionStep) const
{
    return SlugUtil::GetExhaustionText(ex, isToRed, exhaustionStep);
}

int OwnSlug::SeedCount() const { return EnergyCalculation::GetCount(en); }
int OwnSlug::SeedPercent() const { return EnergyCalculation::GetPercent(en); }
