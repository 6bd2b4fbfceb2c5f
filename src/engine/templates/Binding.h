#pragma once

#include <functional>
#include <string>

#include "engine/Component.h"

// Fills each field that points to a part with the one below the component's object that bears its name; a list takes
// all of that name. Letter case and underscores do not count. What is filled already stays. Tells of each field that
// finds two, or that finds none and is not optional.
using TellOfField = std::function<void(const Field& field, const std::string& fault)>;
void BindParts(Component& component, const TellOfField& tell = [](const Field&, const std::string&) {});

// A field of the component or of one of its groups, by its name.
struct FoundField {
    const Field* field = nullptr;
    void* place = nullptr;
    explicit operator bool() const { return field; }
};
FoundField FindField(Component& component, std::string_view name);
