#pragma once

#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/Component.h"
#include "engine/Handle.h"
#include "engine/Placement.h"

class Scene;

// A named object in a scene, with its children. Names are data: those of rows and panels contain ids.
class Object final : public Living {
public:
    // Without a parent the new object is a root of the active scene.
    static Handle<Object> Make(std::string name, Handle<Object> parent = nullptr);
    // Outside any scene: no hook runs until the object is placed. Templates are built this way.
    static std::unique_ptr<Object> MakeApart(std::string name);
    Object& Adopt(std::unique_ptr<Object> child);
    static Handle<Object> Place(std::unique_ptr<Object> object, Handle<Object> parent = nullptr);
    ~Object() override;

    const std::string& Name() const { return _name; }
    void SetName(std::string name) { _name = std::move(name); }
    const std::string& Tag() const { return _tag; }
    void SetTag(std::string tag) { _tag = std::move(tag); }

    bool IsActive() const { return _isActive; }  // its own switch; a parent may still be inactive
    bool IsActiveInHierarchy() const;
    void SetActive(bool isActive);

    // ---- Family
    Handle<Object> Parent() const { return _parent; }
    std::vector<Handle<Object>> Children() const;
    std::size_t ChildCount() const { return _children.size(); }
    Handle<Object> Child(std::size_t index) const;  // null past the end
    Handle<Object> Root();
    int SiblingIndex() const;
    void SetSiblingIndex(int index);
    bool IsBelow(const Object& ancestor) const;
    // Keeps the position and angles in the world or, if false, those relative to the parent.
    void SetParent(Handle<Object> parent, bool keepsWorldPlace = true);
    void KeepAcrossScenes();  // Stage::Load does not destroy it and its children

    // ---- Finding, also what is inactive
    Handle<Object> Find(std::string_view path) const;            // direct child by name; "a/b" is a child's child
    Handle<Object> FindDescendant(std::string_view name) const;  // depth first
    void ForEach(const std::function<void(Object&)>& visit);     // itself and all below, parents first

    // ---- Components
    template <class T>
    Handle<T> Get() const;
    template <class T>
    std::vector<Handle<T>> GetAll() const;
    template <class T>
    Handle<T> Add() { return static_cast<T*>(&Add(component_types::kInfo<T>)); }
    template <class T>
    Handle<T> GetOrAdd();
    template <class T>
    Handle<T> GetInParents() const;  // its own first
    template <class T>
    std::vector<Handle<T>> GetBelow(bool withInactive = true) const;  // its own first, depth first
    template <class T>
    Handle<T> GetFirstBelow(bool withInactive = true) const;
    Component& Add(const ComponentInfo& info);
    const std::vector<std::unique_ptr<Component>>& Components() const { return _components; }
    void Remove(Handle<Component> component);  // at once; the object stays

    bool IsPlaced() const;  // in a scene, so that its hooks run

    // ---- End
    void Destroy();           // at the end of the frame; until then it is still there
    void DestroyNow();        // gone on return
    void DetachAndDestroy();  // leaves its parent at once, is destroyed at the end of the frame
    bool IsMarked() const override;  // also if a parent is marked

    // Copies it with its children and their FIELDs. Handles into the original point into the copy.
    Handle<Object> Clone(Handle<Object> parent = nullptr);

    // ---- Place in space
    Vector3 Position() const;   // relative to its parent
    void SetPosition(Vector3 position);
    Vector3 WorldPosition() const;
    void SetWorldPosition(Vector3 position);
    Vector3 Scale() const;
    void SetScale(Vector3 scale);
    Vector3 EulerAngles() const;       // relative to its parent, each from 0 to 360
    void SetEulerAngles(Vector3 degrees);
    Vector3 WorldEulerAngles() const;
    void SetWorldEulerAngles(Vector3 degrees);
    void TurnTo(Vector3 place, float part = 1);  // to face `place`, or by `part` of the way
    Vector3 ToWorld(Vector3 place) const;  // from its own coordinates
    Vector3 ToLocal(Vector3 place) const;
    Vector3 Forward() const;
    Vector3 Right() const;
    Vector3 Up() const;

    // ---- Place on a canvas: y goes up. `AnchoredPosition` leads from the anchor, a point of the parent, to the pivot
    Vector2 Size() const;
    void SetSize(Vector2 size);    // around the pivot
    void Resize(Vector2 size);     // the edge that it is anchored to stays in place
    Vector2 AnchoredPosition() const;
    void SetAnchoredPosition(Vector2 position);
    void SetAnchor(Vector2 anchor);  // (0, 0) is the parent's bottom left, (1, 1) its top right
    Vector2 Pivot() const;
    void SetPivot(Vector2 pivot);
    void LayOut();  // at once, with all below it

    Placement& placement() { return _placement; }
    const Placement& placement() const { return _placement; }

private:
    friend class Stage;
    explicit Object(std::string name);
    std::unique_ptr<Object> CopyTree();
    void CopyFields();
    std::unique_ptr<Object> Release();

    std::string _name, _tag;
    Object* _parent = nullptr;
    Scene* _scene = nullptr;  // null unless it is a root
    std::vector<std::unique_ptr<Object>> _children;
    std::vector<std::unique_ptr<Component>> _components;
    Placement _placement;
    bool _isActive = true, _isMarked = false, _isGoing = false, _isKept = false;
    Handle<Object> _copy;  // set during Clone; if that fails, the copy is destroyed and this becomes empty
};

template <class T>
Handle<T> Object::Get() const
{
    for (const auto& component : _components)
        if (auto* found = dynamic_cast<T*>(component.get())) return found;
    return nullptr;
}

template <class T>
std::vector<Handle<T>> Object::GetAll() const
{
    std::vector<Handle<T>> all;
    for (const auto& component : _components)
        if (auto* found = dynamic_cast<T*>(component.get())) all.push_back(found);
    return all;
}

template <class T>
Handle<T> Object::GetOrAdd()
{
    const auto found = Get<T>();
    return found ? found : Add<T>();
}

template <class T>
Handle<T> Object::GetInParents() const
{
    for (const Object* object = this; object; object = object->_parent)
        if (const auto found = object->Get<T>()) return found;
    return nullptr;
}

template <class T>
std::vector<Handle<T>> Object::GetBelow(bool withInactive) const
{
    std::vector<Handle<T>> all;
    const_cast<Object*>(this)->ForEach([&](Object& object) {
        if (!withInactive && !object.IsActiveInHierarchy()) return;
        for (const auto& found : object.GetAll<T>()) all.push_back(found);
    });
    return all;
}

template <class T>
Handle<T> Object::GetFirstBelow(bool withInactive) const
{
    const auto all = GetBelow<T>(withInactive);
    return all.empty() ? nullptr : all.front();
}

// Sets a handle to `object`, or to its component of type T; false if it has none.
template <class T>
bool field_notes::TakePart(Handle<T>& field, Object& object)
{
    if constexpr (std::is_same_v<T, Object>) {
        field = &object;
        return true;
    } else {
        field = object.Get<T>();
        return static_cast<bool>(field);
    }
}

inline Handle<Object> Component::Host() const { return _host; }
