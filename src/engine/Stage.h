#pragma once

#include <deque>
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/Object.h"

// A loaded scene: its name and its root objects.
class Scene {
public:
    explicit Scene(std::string name) : _name(std::move(name)) {}
    const std::string& Name() const { return _name; }
    std::vector<Handle<Object>> Roots() const;

private:
    friend class Stage;
    friend class Object;
    std::string _name;
    std::vector<std::unique_ptr<Object>> _roots;
};

// A scene that is being loaded. It is ready at the beginning of a later frame.
class SceneLoad {
public:
    bool IsDone() const { return _isDone && *_isDone; }

private:
    friend class Stage;
    std::shared_ptr<bool> _isDone;
};
inline WaitAwaiter<ConditionWait> operator co_await(const SceneLoad& load)
{
    return Until([load] { return load.IsDone(); });
}

// The loaded scene, what was kept of earlier ones, and the life cycle of all objects and components.
class Stage {
public:
    Stage();
    ~Stage();

    // ---- Scenes, by file name
    // Replaces the scene; objects with KeepAcrossScenes stay. If it cannot be built, this throws and the old one stays.
    SceneLoad Load(const std::string& name);
    const std::string& ActiveSceneName() const { return _active->Name(); }
    std::vector<Handle<Object>> Roots() const;  // also of what was kept

    // ---- Finding what is active, in tree order
    Handle<Object> Find(std::string_view path) const;  // by name, or by path from any active object
    Handle<Object> FindByTag(std::string_view tag) const;
    std::vector<Handle<Object>> FindAllByTag(std::string_view tag) const;
    template <class T>
    Handle<T> FindComponent() const;                   // of this type or derived from it
    template <class T>
    std::vector<Handle<T>> FindComponents() const;

    // ---- For the frame
    void CarryOutLoads();
    void RunStarts();
    void RunStartsOfLateHooks();
    void RunLayouts();
    void DestroyMarked();
    void FreeMemory();
    void CallAll(const std::function<void(Component&)>& hook);  // those that are on
    void Clear();

    // ---- For objects
    void Awaken(Object& object);                       // after any change of activity: OnCreate if due, then Switch
    void Awaken(Component& component);
    void Switch(Component& component);                 // calls OnEnable or OnDisable if IsOn changes
    void Destroy(Object& object);
    void Destroy(Component& component);
    void Mark(Object& object) { _marked.push_back(&object); }
    Scene& ActiveScene() { return *_active; }
    Scene& KeptScene() { return *_kept; }
    void Keep(std::unique_ptr<Object> gone) { _goneObjects.push_back(std::move(gone)); }
    void Keep(std::unique_ptr<Component> gone) { _goneComponents.push_back(std::move(gone)); }

private:
    using Objects = std::vector<std::unique_ptr<Object>>;
    struct Order { std::string scene; Objects objects; SceneLoad load; };

    bool ForEachActive(const std::function<bool(Object&)>& visit) const;  // until `visit` returns true
    void Build(Objects objects);
    void Clear(Scene& scene);
    void RunStart(Component& component);

    std::vector<std::unique_ptr<Scene>> _scenes;
    Scene* _active;
    Scene* _kept;
    std::vector<Order> _orders;
    std::deque<Handle<Component>> _starts;
    std::vector<Handle<Component>> _layouts;
    std::vector<Handle<Object>> _marked;
    std::vector<std::unique_ptr<Object>> _goneObjects;
    std::vector<std::unique_ptr<Component>> _goneComponents;
};

template <class T>
Handle<T> Stage::FindComponent() const
{
    Handle<T> found;
    ForEachActive([&](Object& object) {
        found = object.Get<T>();
        return static_cast<bool>(found);
    });
    return found;
}

template <class T>
std::vector<Handle<T>> Stage::FindComponents() const
{
    std::vector<Handle<T>> all;
    ForEachActive([&](Object& object) {
        for (const auto& found : object.GetAll<T>()) all.push_back(found);
        return false;
    });
    return all;
}
