#pragma once

#include "framework/BaseMonoBehaviour.h"

namespace singletons {
using Test = bool (*)(const Component&);
Component* FindOrMake(const ComponentInfo& type, Test isService);
bool RemoveSecond(Component& service, Test isService);
}

// A service, of which there is one: `class FadeManager : public Singleton<FadeManager>`.
template <class T>
class Singleton : public BaseMonoBehaviour {
public:
    // Found in the scenes, or made when nobody has asked for it before. None once the game is ending and it has gone.
    static Handle<T> Instance()
    {
        if (!_instance) _instance = static_cast<T*>(singletons::FindOrMake(component_types::kInfo<T>, IsService));
        return _instance;
    }

    void OnCreate() override { RemoveSecond(); }

protected:
    // One that is made beside another goes at once; its object stays. Services with steps of their own begin with
    // `if (RemoveSecond()) return;`
    bool RemoveSecond() { return singletons::RemoveSecond(*this, IsService); }

private:
    static bool IsService(const Component& component) { return dynamic_cast<const T*>(&component); }

    inline static Handle<T> _instance;
};
