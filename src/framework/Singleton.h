#pragma once

#include "framework/BaseMonoBehaviour.h"

namespace singletons {
using Test = bool (*)(const Component&);
Component* FindOrMake(const ComponentInfo& type, Test isService);
bool RemoveSecond(Component& service, Test isService);
}

// The base class of services with a single instance: `class FadeManager : public Singleton<FadeManager>`.
template <class T>
class Singleton : public BaseMonoBehaviour {
public:
    // Finds the instance in the scenes, or makes one. Null if there is none and the game has quit.
    static Handle<T> Instance()
    {
        if (!_instance) _instance = static_cast<T*>(singletons::FindOrMake(component_types::kInfo<T>, IsService));
        return _instance;
    }

    void OnCreate() override { RemoveSecond(); }

protected:
    // If there is another instance, removes this one from its object and returns true. Overrides of OnCreate begin with
    // `if (RemoveSecond()) return;`
    bool RemoveSecond() { return singletons::RemoveSecond(*this, IsService); }

private:
    static bool IsService(const Component& component) { return dynamic_cast<const T*>(&component); }

    inline static Handle<T> _instance;
};
