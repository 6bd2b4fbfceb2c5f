/*
 * Searches the current stage and works on single objects, with the null checks made here. The
 * lookups feed the actions: SetActiveChild and SafeDestroyRootGameObject pass on whatever a lookup
 * returned, null included.
 */
#include "framework/ExGameObject.h"

#include "engine/App.h"

Handle<Object> ExGameObject::SafeFind(const std::string& name) { return App::Current().stage().Find(name); }
Handle<Object> ExGameObject::SafeFindGameObjectWithTag(const std::string& tag)
{
    return App::Current().stage().FindByTag(tag);
}

Handle<Object> ExGameObject::SafeFindChild(Handle<Object> obj, const std::string& name)
{
    return obj ? obj->Find(name) : nullptr;
}

Handle<Object> ExGameObject::SafeFindRootGameObject(Handle<Object> obj) { return obj ? obj->Root() : nullptr; }

std::vector<Handle<Object>> ExGameObject::FindAllChild(Handle<Object> obj)
{
    return obj ? obj->Children() : std::vector<Handle<Object>>();
}

std::vector<Handle<Object>> ExGameObject::GetChildren(Handle<Object> obj, bool includeInactive)
{
    std::vector<Handle<Object>> all;
    if (!obj) return all;
    obj->ForEach([&](Object& part) {
        // Comparing addresses keeps obj itself out of its own list. Without includeInactive, a
        // part must also be active in the hierarchy.
        if (&part != &*obj && (includeInactive || part.IsActiveInHierarchy())) all.emplace_back(&part);
    });
    return all;
}

void ExGameObject::SafeSetActive(Handle<Object> obj, bool active)
{
    if (obj) obj->SetActive(active);
}

void ExGameObject::SetActiveChild(Handle<Object> obj, const std::string& child, bool active)
{
    SafeSetActive(SafeFindChild(obj, child), active);
}

void ExGameObject::SafeDestroy(Handle<Object> obj)
{
    if (obj) obj->Destroy();
}

void ExGameObject::SafeDestroyRootGameObject(Handle<Object> obj) { SafeDestroy(SafeFindRootGameObject(obj)); }

void ExGameObject::DestroyAllChild(Handle<Object> obj)
{
    // FindAllChild returns its list by value, so the loop walks a copy while DetachAndDestroy
    // takes the children away from obj.
    for (const auto& child : FindAllChild(obj)) child->DetachAndDestroy();
}
