#pragma once

#include <string>
#include <vector>

#include "engine/Object.h"
#include "framework/enums/SceneEnum.h"

namespace ExGameObject {

// All but GetParentComponent accept null and unknown names: then they return null or an empty list, or do nothing.

// ---- Active objects of any scene
Handle<Object> SafeFind(const std::string& name);
Handle<Object> SafeFindGameObjectWithTag(const std::string& tag);
inline Handle<Object> SafeFindGameObjectWithTag(SceneEnum scene) { return SafeFindGameObjectWithTag(NameOf(scene)); }

// ---- Family; a child is found by its name, a child's child by "Viewport/Content"
Handle<Object> SafeFindChild(Handle<Object> obj, const std::string& name);
Handle<Object> SafeFindRootGameObject(Handle<Object> obj);
std::vector<Handle<Object>> FindAllChild(Handle<Object> obj);
std::vector<Handle<Object>> GetChildren(Handle<Object> obj, bool includeInactive);  // all below it, parents first

// ---- Components, added when they are missing
template <class T>
Handle<T> SafeGetComponent(Handle<Object> obj)
{
    return obj ? obj->GetOrAdd<T>() : nullptr;
}
// Returns the parent's component. If it has none, adds one to the object itself.
template <class T>
Handle<T> GetParentComponent(Handle<Object> obj)
{
    const auto parent = obj->Parent();
    const auto found = parent ? parent->Get<T>() : nullptr;
    return found ? found : obj->Add<T>();
}

void SafeSetActive(Handle<Object> obj, bool active);
void SetActiveChild(Handle<Object> obj, const std::string& child, bool active);

// ---- At the end of the frame
void SafeDestroy(Handle<Object> obj);
void SafeDestroyRootGameObject(Handle<Object> obj);
void DestroyAllChild(Handle<Object> obj);  // detaches them at once

}
