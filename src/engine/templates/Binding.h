#pragma once

#include <functional>
#include <string>

#include "engine/Component.h"

// Sets each empty handle field to the object of the same name below the component's object, or to its component; a list
// gets all of that name. Letter case and underscores are ignored; for a list, only a leading underscore. Calls `tell`
// for each field that finds two objects, or none unless it is Optional.
using TellOfField = std::function<void(const Field& field, const std::string& fault)>;
void BindParts(Component& component, const TellOfField& tell = [](const Field&, const std::string&) {});

// A field of the component or of one of its groups, by its name.
struct FoundField {
    const Field* field = nullptr;
    void* place = nullptr;
    explicit operator bool() const { return field; }
};
FoundField FindField(Component& component, std::string_view name);
