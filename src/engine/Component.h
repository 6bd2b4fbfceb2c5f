#pragma once

#include <string_view>

#include "engine/ClassName.h"
#include "engine/Field.h"
#include "engine/Handle.h"
#include "engine/Routine.h"

class Object;

// A piece of an object's behaviour. The hooks come in the order in which they stand here; a component may also be
// made on its own, without an object, and then has no hooks.
class Component : public Living {
public:
    virtual void OnCreate() {}    // inside the call that makes it, parents first, with all fields filled
    virtual void OnEnable() {}    // each time that object and component are both on
    virtual void OnStart() {}     // once, before its first frame: the object has its final name by then
    virtual void OnFrame() {}     // each frame while it is on
    virtual void OnLate() {}      // the same, after all routines and animations of the frame
    virtual void OnLayout() {}    // before each drawing while it is on, the innermost objects first
    virtual void OnDisable() {}
    virtual void OnDestroy() {}   // once, if OnCreate has run
    virtual void OnFocus(bool /*hasFocus*/) {}
    virtual void OnPause(bool /*isPaused*/) {}
    virtual void OnQuit() {}

    Handle<Object> Host() const;
    bool IsEnabled() const { return _isEnabled; }
    void SetEnabled(bool isEnabled);
    bool IsOn() const { return _isOn; }  // enabled, and its object active
    bool IsMarked() const override;
    const struct ComponentInfo& Info() const { return *_info; }  // of one on an object

    // Runs at once up to its first wait, and ends with this component.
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
    void* (*whole)(Component*);   // the start of the object that its fields are counted from
    bool hasFrameHook, hasLateHook, hasLayoutHook;

    static const ComponentInfo* Find(std::string_view name);  // none for a type that nobody registered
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

// Lets templates know a component by its name: `const ComponentType<AlertDialogAnimation> kType;`
template <class T>
struct ComponentType {
    ComponentType() { component_types::Register(component_types::kInfo<T>); }
};

#include "engine/Object.h"  // every component works on its host
