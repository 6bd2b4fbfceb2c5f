/*
 * Keeps the registry that finds a component type by its name, and passes changes of the enabled
 * flag on to the stage.
 */
#include "engine/Component.h"

#include <unordered_map>

#include "engine/App.h"
#include "engine/Object.h"

namespace {
std::unordered_map<std::string_view, const ComponentInfo*>& KnownTypes()
{
    // A local static exists on first use, so registrations from other .cpp files may run before
    // `main` in any order.
    static std::unordered_map<std::string_view, const ComponentInfo*> types;
    return types;
}
}

void component_types::Register(const ComponentInfo& info) { KnownTypes().emplace(info.name, &info); }

const ComponentInfo* ComponentInfo::Find(std::string_view name)
{
    const auto found = KnownTypes().find(name);
    return found == KnownTypes().end() ? nullptr : found->second;
}

void Component::SetEnabled(bool isEnabled)
{
    if (_isEnabled == isEnabled) return;
    _isEnabled = isEnabled;
    if (_isCreated) App::Current().stage().Switch(*this);
}

bool Component::IsMarked() const { return _host && _host->IsMarked(); }
