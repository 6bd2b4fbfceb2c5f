#pragma once

#include <functional>
#include <string>

#include "engine/Component.h"

// Fills each field that points to a part with the first part below the component's object that bears its name; a list
// takes all of that name. Letter case and underscores do not count. What is filled already stays. Calls `missing` for
// each field that finds nothing and is not optional.
void BindParts(Component& component, const std::function<void(const Field&)>& missing = [](const Field&) {});

// A field of the component or of one of its groups, by its name.
struct FoundField {
    const Field* field = nullptr;
    void* place = nullptr;
    explicit operator bool() const { return field; }
};
FoundField FindField(Component& component, std::string_view name);
