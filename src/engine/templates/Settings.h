#pragma once

#include <optional>
#include <string>

#include "engine/Object.h"

// The attributes that every object can have. Places are given as people measure them: from the parent's edges, y down.
// What is missing follows: a part without a size fills what is left of its parent, one without a place stands in the
// middle.
struct ObjectSettings {
    ObjectSettings() { active = true; }

    void PutOnCanvas(Object& part, const Object* parent) const;
    void PutInSpace(Object& object) const;

    FIELD(std::string, tag, style, component, off);  // `off` names the components that begin switched off
    FIELD(std::string, content);                     // the components of a scroll view's content
    FIELD(bool, active);
    FIELD(std::optional<float>, x, y, right, bottom, width, height);
    FIELD(std::optional<Vector2>, anchor, pivot);
    FIELD(std::optional<Vector3>, position, rotation, scale);  // as the game counts them: y up, degrees
};
