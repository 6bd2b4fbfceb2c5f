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

// A named thing in a scene, with its parts below it. Names are data: rows and panels carry ids in them.
class Object final : public Living {
public:
    // Without a parent it belongs to the active scene and goes with it.
    static Handle<Object> Make(std::string name, Handle<Object> parent = nullptr);
    // Not in any scene yet: no hook runs until it is placed. Templates are built so.
    static std::unique_ptr<Object> MakeApart(std::string name);
    Object& Adopt(std::unique_ptr<Object> child);
    static Handle<Object> Place(std::unique_ptr<Object> object, Handle<Object> parent = nullptr);
    ~Object() override;

    const std::string& Name() const { return _name; }
    void SetName(std::string name) { _name = std::move(name); }
    const std::string& Tag() const { return _tag; }
    void SetTag(std::string tag) { _tag = std::move(tag); }

    bool IsActive() const { return _isActive; }  // its own switch
    bool IsActiveInHierarchy() const;
    void SetActive(bool isActive);

    // ---- Family
    Handle<Object> Parent() const { return _parent; }
    std::vector<Handle<Object>> Children() const;
    std::size_t ChildCount() const { return _children.size(); }
    Handle<Object> Child(std::size_t index) const;  // none past the end
    Handle<Object> Root();
    int SiblingIndex() const;
    void SetSiblingIndex(int index);
    bool IsBelow(const Object& ancestor) const;
    // Keeps its place in the world, or its place below the parent.
    void SetParent(Handle<Object> parent, bool keepsWorldPlace = true);
    void KeepAcrossScenes();  // with all below it

    // ---- Finding; inactive parts count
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
    void DetachAndDestroy();  // no child any more at once, gone at the end of the frame
    bool IsMarked() const override;  // also with a parent

    // A copy with its values and fields; what points inside the original points inside the copy.
    Handle<Object> Clone(Handle<Object> parent = nullptr) const;

    // ---- Place in space
    Vector3 Position() const;   // below its parent
    void SetPosition(Vector3 position);
    Vector3 WorldPosition() const;
    void SetWorldPosition(Vector3 position);
    Vector3 Scale() const;
    void SetScale(Vector3 scale);
    Vector3 EulerAngles() const;       // below its parent, each from 0 to 360
    void SetEulerAngles(Vector3 degrees);
    Vector3 WorldEulerAngles() const;
    void SetWorldEulerAngles(Vector3 degrees);
    void TurnTo(Vector3 place, float part = 1);  // so that it looks there, or a part of the way
    Vector3 ToWorld(Vector3 place) const;  // of a place below it
    Vector3 ToLocal(Vector3 place) const;
    Vector3 Forward() const;
    Vector3 Right() const;
    Vector3 Up() const;

    // ---- Place on a canvas: y goes up; the pivot stands `AnchoredPosition` away from the anchor, a point of the parent
    Vector2 Size() const;
    void SetSize(Vector2 size);    // around the pivot
    void Resize(Vector2 size);     // the side by which it keeps to its parent stays where it is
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
    Object& CopyTree() const;
    void CopyFields() const;
    std::unique_ptr<Object> Release();

    std::string _name, _tag;
    Object* _parent = nullptr;
    Scene* _scene = nullptr;  // of a root
    std::vector<std::unique_ptr<Object>> _children;
    std::vector<std::unique_ptr<Component>> _components;
    Placement _placement;
    bool _isActive = true, _isMarked = false, _isGoing = false, _isKept = false;
    mutable Object* _copy = nullptr;  // while it is being cloned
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

// How a declared field takes the part that bears its name.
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
