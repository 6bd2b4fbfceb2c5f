/*
 * Builds the list of lotteries once, at the start of the screen, from the groups whose period
 * includes the present time. The group's type picks a template, and the copy of it fills itself
 * through Show.
 */
#include "shop/GachaTopPresenter.h"

#include "data/GachaGroupModel.h"
#include "engine/Time.h"
#include "shop/GachaListNodePresenter.h"

namespace {
const ComponentType<GachaTopPresenter> kType;

bool IsHeldNow(const GachaGroupEntity& group)
{
    // Both ends count: a group is still listed at exactly its end time.
    return group.StartTime() <= Time::LocalNow() && Time::LocalNow() <= group.EndTime();
}
}

void GachaTopPresenter::OnStart()
{
    for (const auto& group : GachaGroupModel::Get()->FindAll())
        if (IsHeldNow(*group)) AddNode(group);
}

Handle<Object> GachaTopPresenter::AddNode(const Row<GachaGroupEntity>& group) const
{
    const auto node = [&]() -> Handle<Object> {
        switch (group->GroupType()) {
        case GachaGroupEnum::Normal: return NormalGachaNode;
        case GachaGroupEnum::Rare: return RareGachaNode;
        case GachaGroupEnum::Event: return EventGachaNode;
        default: return nullptr;
        }
    }();
    if (!node) return nullptr;
    const auto added = node->Clone(ListView->Content);
    added->SetName(node->Name() + "_" + std::to_string(group->Id()));
    // Show is virtual, so the same call fills a normal, rare or event line, provided that the
    // template carries a GachaListNodePresenter.
    added->Get<GachaListNodePresenter>()->Show(group);
    return added;
}
