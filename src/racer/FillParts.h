#pragma once

#include "data/UserRacerEntity.h"
#include "engine/ui/Text.h"
#include "racer/BaseUserRacerPresenter.h"
#include "store/master/MasterBaseRacerEntity.h"

// Clears the sample texts of the template, so that they are not taken for facts about this slug.
template <class... Parts>
void BlankParts(Parts&... parts)
{
    const auto blank = [](auto& part) {
        for (const Field& field : FieldsOf<std::decay_t<decltype(part)>>()) {
            if (field.kind != &kFieldKind<Optional<Text>>) continue;
            const auto& label = *static_cast<const Optional<Text>*>(field.In(&part));
            if (label) label->text.clear();
        }
    };
    (blank(parts), ...);
}

// Fills a panel's parts, in their order, from any kind of slug. Does nothing if `racer` is null.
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
    BlankParts(parts...);
    if (RacerType() != RaceRacerTypeEnum::PLAYER && RacerType() != RaceRacerTypeEnum::MASTER) return;
    BaseUserRacerPresenter::OnStart();
    FillParts(_userRacer, Host(), parts...);
    FillParts(_masterRacer, Host(), parts...);
}
