/*
 * Takes objects and components from OnCreate to OnDestroy and swaps the scenes that own them. Load
 * builds a scene but only queues it; CarryOutLoads puts it in place and awakens its objects, and
 * Switch queues first starts for RunStarts. Destroying runs the hooks and expires the handles at
 * once, but parks the memory until FreeMemory, so code still running in a destroyed object keeps
 * its storage. Hooks may change the tree, hence the copied handles and the tests before use.
 */
#include "engine/Stage.h"

#include <algorithm>
#include <map>

#include "engine/App.h"
#include "engine/Log.h"
#include "engine/Templates.h"

std::vector<Handle<Object>> Scene::Roots() const
{
    std::vector<Handle<Object>> roots;
    for (const auto& root : _roots) roots.emplace_back(root.get());
    return roots;
}

Stage::Stage()
{
    // The active scene must stay the last one: CarryOutLoads removes it with pop_back. `_kept`
    // lasts as long as the Stage.
    _kept = _scenes.emplace_back(std::make_unique<Scene>("")).get();
    _active = _scenes.emplace_back(std::make_unique<Scene>("")).get();
}

Stage::~Stage() { Clear(); }

// ---- Scenes

SceneLoad Stage::Load(const std::string& name)
{
    SceneLoad load;
    load._isDone = std::make_shared<bool>(false);
    _orders.push_back({name, App::Current().service<Templates>().BuildScene(name), load});
    return load;
}

void Stage::CarryOutLoads()
{
    // Taken out first, since a hook may call Load while this loop runs; that order waits for the
    // next call. Of two orders queued together, both are carried out and the second scene remains.
    for (auto& [name, objects, load] : std::exchange(_orders, {})) {
        Clear(*_active);
        _scenes.pop_back();
        _active = _scenes.emplace_back(std::make_unique<Scene>(name)).get();
        Build(std::move(objects));
        *load._isDone = true;
    }
}

void Stage::Build(Objects objects)
{
    std::vector<Handle<Object>> roots;
    for (auto& root : objects) {
        root->_scene = _active;
        roots.emplace_back(root.get());
        _active->_roots.push_back(std::move(root));
    }
    // Only now that all roots are in place, so that an OnCreate can find objects of the roots
    // after its own.
    for (const auto& root : roots)
        if (root) Awaken(*root);
}

void Stage::Clear(Scene& scene)
{
    // An object that is kept may have a parent that is not.
    std::vector<Handle<Object>> kept;
    for (const auto& root : scene.Roots())
        root->ForEach([&](Object& object) {
            // An object below one already listed moves along with it and must not be torn off:
            // once a kept Menu is listed, a kept Button inside it is skipped.
            const bool goesAlong = std::ranges::any_of(kept, [&](const auto& above) { return object.IsBelow(*above); });
            if (object._isKept && !object.IsMarked() && !goesAlong) kept.emplace_back(&object);
        });
    for (const auto& object : kept) {
        if (object->_scene == _kept) continue;
        auto released = object->Release();
        object->_scene = _kept;
        _kept->_roots.push_back(std::move(released));
    }
    for (const auto& root : scene.Roots())
        if (root) Destroy(*root);
}

void Stage::Clear()
{
    for (std::size_t i = _scenes.size(); i-- > 0;)
        for (const auto& root : _scenes[i]->Roots())
            if (root) Destroy(*root);
    FreeMemory();
}

std::vector<Handle<Object>> Stage::Roots() const
{
    std::vector<Handle<Object>> all;
    for (const auto& scene : _scenes)
        for (const auto& root : scene->_roots) all.emplace_back(root.get());
    return all;
}

// ---- Finding

bool Stage::ForEachActive(const std::function<bool(Object&)>& visit) const
{
    const auto visitBelow = [&](const auto& self, Object& object) -> bool {
        if (!object._isActive) return false;
        if (visit(object)) return true;
        for (std::size_t i = 0; i < object._children.size(); ++i)
            if (self(self, *object._children[i])) return true;
        return false;
    };
    for (const auto& scene : _scenes)
        for (std::size_t i = 0; i < scene->_roots.size(); ++i)
            if (visitBelow(visitBelow, *scene->_roots[i])) return true;
    return false;
}

Handle<Object> Stage::Find(std::string_view path) const
{
    const std::size_t slash = path.find('/');
    Handle<Object> found;
    ForEachActive([&](Object& object) {
        if (object.Name() != path.substr(0, slash)) return false;
        // For "Menu/List/Play", `slash` is 4: the object must be named "Menu", and "List/Play" is
        // looked up from it. If that gives nothing active, the search goes on to the next "Menu".
        found = slash == path.npos ? Handle<Object>(&object) : object.Find(path.substr(slash + 1));
        if (found && !found->IsActiveInHierarchy()) found = nullptr;
        return static_cast<bool>(found);
    });
    return found;
}

Handle<Object> Stage::FindByTag(std::string_view tag) const
{
    Handle<Object> found;
    ForEachActive([&](Object& object) {
        if (object.Tag() == tag) found = &object;
        return static_cast<bool>(found);
    });
    return found;
}

std::vector<Handle<Object>> Stage::FindAllByTag(std::string_view tag) const
{
    std::vector<Handle<Object>> all;
    ForEachActive([&](Object& object) {
        if (object.Tag() == tag) all.emplace_back(&object);
        return false;
    });
    return all;
}

// ---- The life of components

void Stage::Awaken(Object& object)
{
    std::vector<Handle<Component>> components;
    object.ForEach([&](Object& part) {
        for (const auto& component : part._components) components.emplace_back(component.get());
    });
    for (const auto& component : components)
        if (component) Awaken(*component);
}

void Stage::Awaken(Component& component)
{
    if (!component._isCreated) {
        if (!component._host->IsActiveInHierarchy()) return;
        // Set before the hook, so that an Awaken from within OnCreate does not call it again.
        component._isCreated = true;
        const Handle<Component> self(&component);
        Log::Guard([&] { component.OnCreate(); });
        if (!self) return;
    }
    Switch(component);
}

void Stage::Switch(Component& component)
{
    const bool isOn = component._isCreated && component._isEnabled && !component._host->_isGoing &&
                      component._host->IsActiveInHierarchy();
    if (isOn == component._isOn) return;
    component._isOn = isOn;
    // OnStart is due once. A component turned on, off and on again before its start gets OnEnable
    // twice but stands in the queue once.
    if (isOn && !component._isStarted && !component._isQueued) {
        component._isQueued = true;
        _starts.emplace_back(&component);
    }
    Log::Guard([&] { isOn ? component.OnEnable() : component.OnDisable(); });
}

void Stage::RunStart(Component& component)
{
    // Cleared even if the start is skipped below: a component that is off now is queued again when
    // Switch turns it on.
    component._isQueued = false;
    if (!component._isOn || component._isStarted || component.IsMarked()) return;
    component._isStarted = true;
    App& app = App::Current();
    if (component._info->hasFrameHook) app.list(FramePhase::Poll).Add(component, &Component::OnFrame);
    if (component._info->hasLateHook) app.list(FramePhase::Late).Add(component, &Component::OnLate);
    if (component._info->hasLayoutHook) _layouts.emplace_back(&component);
    Log::Guard([&] { component.OnStart(); });
}

void Stage::RunStarts()
{
    while (!_starts.empty()) {
        const Handle<Component> component = _starts.front();
        _starts.pop_front();
        if (component) RunStart(*component);
    }
}

void Stage::RunStartsOfLateHooks()
{
    // With A, B and C queued and only B having a late hook, B starts now, while A and C wait in
    // their order for the next RunStarts.
    std::deque<Handle<Component>> later;
    while (!_starts.empty()) {
        const Handle<Component> component = _starts.front();
        _starts.pop_front();
        if (!component) continue;
        if (component->_info->hasLateHook) RunStart(*component);
        else later.push_back(component);
    }
    _starts = std::move(later);
}

void Stage::RunLayouts()
{
    std::erase_if(_layouts, [](const Handle<Component>& component) { return !component; });
    // Deepest first, so children are laid out before their parents: a component on a root has
    // depth 1, one on its child 2. Equal depths keep the order of `_layouts`.
    std::multimap<int, Handle<Component>, std::greater<>> byDepth;
    for (const auto& component : _layouts) {
        if (!component->IsOn()) continue;
        int depth = 0;
        for (const Object* above = component->_host; above; above = above->_parent) ++depth;
        byDepth.emplace(depth, component);
    }
    for (const auto& [depth, component] : byDepth)
        if (component) Log::Guard([&component = component] { component->OnLayout(); });
}

void Stage::CallAll(const std::function<void(Component&)>& hook)
{
    for (const auto& component : FindComponents<Component>())
        if (component && component->IsOn()) Log::Guard([&] { hook(*component); });
}

// ---- Their end

void Stage::Destroy(Object& object)
{
    // List all objects before the first hook runs: a child that a hook moves elsewhere is still destroyed.
    std::vector<Object*> objects;
    object.ForEach([&](Object& part) {
        if (part._isGoing) return;
        part._isGoing = true;
        objects.push_back(&part);
    });
    for (Object* const part : objects)
        for (std::size_t i = 0; i < part->_components.size(); ++i) {
            Component& component = *part->_components[i];
            // `_isGoing` makes Switch turn it off, so OnDisable runs before OnDestroy.
            if (component._isOn) Switch(component);
            if (component._isCreated) Log::Guard([&] { component.OnDestroy(); });
        }
    // Handles expire only after the hooks of all parts have run, so an OnDestroy can still reach
    // the other parts.
    for (Object* const part : objects) {
        for (const auto& component : part->_components) component->Expire();
        part->Expire();
    }
    for (Object* const part : objects) {
        // A child whose parent also goes is freed with it. Only the top object, or one that a hook
        // moved below a living parent, is released by itself.
        const bool goesWithParent = part->_parent && part->_parent->_isGoing;
        if (!goesWithParent && (part->_parent || part->_scene)) Keep(part->Release());
    }
}

void Stage::Destroy(Component& component)
{
    Object& host = *component._host;
    component._isEnabled = false;
    Switch(component);
    if (component._isCreated) Log::Guard([&] { component.OnDestroy(); });
    component.Expire();
    // Looked up after the hooks, which may have changed the list; it is missing if a nested
    // Destroy already took it out.
    const auto own = std::ranges::find(host._components, &component, &std::unique_ptr<Component>::get);
    if (own != host._components.end()) {
        Keep(std::move(*own));
        host._components.erase(own);
    }
}

void Stage::DestroyMarked()
{
    // Objects that hooks mark during this loop wait for the next call.
    for (const auto& object : std::exchange(_marked, {}))
        if (object && !object->_isGoing) Destroy(*object);
}

void Stage::FreeMemory()
{
    // Emptied before the destructors run, so that a Keep from one of them goes into a fresh list.
    std::exchange(_goneComponents, {}).clear();
    std::exchange(_goneObjects, {}).clear();
}
