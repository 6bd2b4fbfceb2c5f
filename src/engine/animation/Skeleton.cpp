#include "engine/animation/Skeleton.h"

namespace {
const ComponentType<Skeleton> kType;
}

// Made at the first use, not in OnCreate: the slots of an inactive object are set before it is first shown.
const std::vector<std::unique_ptr<SkeletonSlot>>& Skeleton::Slots()
{
    while (_slots.size() < slots.size()) {
        _slots.push_back(std::make_unique<SkeletonSlot>());
        _slots.back()->name = slots[_slots.size() - 1];
    }
    return _slots;
}

Handle<SkeletonSlot> Skeleton::FindSlot(const std::string& name)
{
    for (const auto& slot : Slots())
        if (slot->name == name) return slot.get();
    return nullptr;
}
