#pragma once

#include <memory>
#include <string>
#include <vector>

#include "engine/Component.h"
#include "engine/draw/Painter.h"

// A slot of a skeleton, which shows one picture: its own `attachment`, or `sprite` if that is set.
class SkeletonSlot : public Living {
public:
    std::string name, attachment;
    Sprite sprite;
    Color color;
};

// A flat figure of slots that move together.
class Skeleton : public Component {
public:
    Handle<SkeletonSlot> FindSlot(const std::string& name);  // null if there is no such slot
    const std::vector<std::unique_ptr<SkeletonSlot>>& Slots();

    FIELD(std::vector<std::string>, slots);  // their names, from back to front

private:
    std::vector<std::unique_ptr<SkeletonSlot>> _slots;
};
