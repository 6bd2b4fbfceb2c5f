#pragma once

#include <optional>
#include <string>

#include "engine/Object.h"

// The attributes that every object can have. Places are distances from the parent's edges; y goes down. An object
// without a size fills the rest of its parent; one without a place is centred.
struct ObjectSettings {
    ObjectSettings() { active = true; }

    void PutOnCanvas(Object& part, const Object* parent) const;
    void PutInSpace(Object& object) const;

    FIELD(std::string, tag, style, component, off);  // `off` names the components that start disabled
    FIELD(std::string, content);                     // the components of a scroll view's content
    FIELD(bool, active);
    FIELD(std::optional<float>, x, y, right, bottom, width, height);
    FIELD(std::optional<Vector2>, anchor, pivot);
    FIELD(std::optional<Vector3>, position, rotation, scale);  // as in code: y goes up; in degrees
};
