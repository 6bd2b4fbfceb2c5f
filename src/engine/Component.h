#pragma once

#include <string_view>

#include "engine/ClassName.h"
#include "engine/Field.h"
#include "engine/Handle.h"
#include "engine/Routine.h"

class Object;

// A part of an object's behaviour. The hooks are called in the order in which they are declared. A component may also
// be constructed on its own, without an object; then none of them is called.
class Component : public Living {
public:
    virtual void OnCreate() {}    // once, inside the call that first activates it; parents first, fields are set
    virtual void OnEnable() {}    // each time that IsOn() becomes true
    virtual void OnStart() {}     // once, before its first OnFrame: the object has its final name by then
    virtual void OnFrame() {}     // each frame while it is on
    virtual void OnLate() {}      // the same, after all routines and animations of the frame
    virtual void OnLayout() {}    // before each drawing while it is on, the innermost objects first
    virtual void OnDisable() {}
    virtual void OnDestroy() {}   // once, if OnCreate has run
    virtual void OnFocus(bool /*hasFocus*/) {}
    virtual void OnPause(bool /*isPaused*/) {}

    Handle<Object> Host() const;
    bool IsEnabled() const { return _isEnabled; }
    void SetEnabled(bool isEnabled);
    bool IsOn() const { return _isOn; }  // enabled, and its object active
    bool IsMarked() const override;
    const struct ComponentInfo& Info() const { return *_info; }  // only for a component on an object

    // Runs a routine up to its first wait. It is stopped when this component is destroyed.
    template <class Work>
    Running Start(Work work) { return StartRoutine(this, std::move(work)); }

private:
    friend class Object;
    friend class Stage;

    Object* _host = nullptr;
    const struct ComponentInfo* _info = nullptr;
    bool _isEnabled = true;
    bool _isCreated = false, _isOn = false, _isQueued = false, _isStarted = false;
};

// What the stage knows of a type of components.
struct ComponentInfo {
    std::string_view name;
    Component* (*create)();
    const FieldList& (*fields)();
    void* (*whole)(Component*);   // as a pointer to T, from which field offsets count
    bool hasFrameHook, hasLateHook, hasLayoutHook;

    static const ComponentInfo* Find(std::string_view name);  // null for an unregistered type
};

namespace component_types {
template <class T>
const ComponentInfo kInfo{
    ClassName<T>(),
    [] { return static_cast<Component*>(new T); },
    [] () -> const FieldList& { return FieldsOf<T>(); },
    [](Component* component) -> void* { return static_cast<T*>(component); },
    !std::is_same_v<decltype(&T::OnFrame), void (Component::*)()>,
    !std::is_same_v<decltype(&T::OnLate), void (Component::*)()>,
    !std::is_same_v<decltype(&T::OnLayout), void (Component::*)()>,
};

void Register(const ComponentInfo& info);
}

// Registers a component, so that templates can name its class: `const ComponentType<AlertDialogAnimation> kType;`
template <class T>
struct ComponentType {
    ComponentType() { component_types::Register(component_types::kInfo<T>); }
};

#include "engine/Object.h"  // every component works on its host
