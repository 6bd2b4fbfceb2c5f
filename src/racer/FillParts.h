#pragma once

#include "data/UserRacerEntity.h"
#include "racer/BaseUserRacerPresenter.h"
#include "store/master/MasterBaseRacerEntity.h"

// Fills a panel's parts, in their order, from any kind of slug. Without one they stay as the template has them.
template <class Racer, class... Parts>
void FillParts(const Row<Racer>& racer, Handle<Object> panel, Parts&... parts)
{
    const auto fill = [&](auto& part) {
        if constexpr (requires { part.Initialize(racer, panel); }) part.Initialize(racer, panel);
        else part.Initialize(racer);
    };
    if (racer) (fill(parts), ...);
}

template <class... Parts>
void BaseUserRacerPresenter::ShowSlug(Parts&... parts)
{
    if (RacerType() != RaceRacerTypeEnum::PLAYER && RacerType() != RaceRacerTypeEnum::MASTER) return;
    BaseUserRacerPresenter::OnStart();
    FillParts(_userRacer, Host(), parts...);
    FillParts(_masterRacer, Host(), parts...);
}
