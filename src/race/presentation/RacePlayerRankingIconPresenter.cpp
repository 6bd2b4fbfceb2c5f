/*
 * On start, sets one swinging alpha tween on the halo, with AfterOutlineAlpha as target.
 */
#include "race/presentation/RacePlayerRankingIconPresenter.h"

#include "engine/Tween.h"

namespace {
const ComponentType<RacePlayerRankingIconPresenter> kType;
}

void RacePlayerRankingIconPresenter::OnStart()
{
    Tween::Alpha(Halo, AfterOutlineAlpha, OutlineFlashInterval).Swing();
}
