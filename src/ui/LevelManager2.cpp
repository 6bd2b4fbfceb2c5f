/*
 * Keeps the canvases below three root objects that outlive a scene change, and owns the event
 * system that lets touches through. Screens are added as named copies and found again by that
 * name. In the modal stack the last child is the top: adding hides the modals below, except the
 * topmost if asked, and ClearLastStackObject shows the new top again. When that call empties the
 * stack, the world's screens, footer and header come back together.
 */
#include "ui/LevelManager2.h"

#include "engine/ui/Canvas.h"
#include "engine/ui/EventSystem.h"
#include "framework/ExGameObject.h"

namespace {
const ComponentType<LevelManager2> kType;

constexpr double kBlockedSeconds = 1;
constexpr int kDeepestPart = 19;  // how far below its canvas GetRootCanvas accepts an object

Handle<Object> MakeKept(const std::string& name)
{
    const auto object = Object::Make(name);
    object->KeepAcrossScenes();
    return object;
}

Handle<Object> AddCopy(Handle<Object> layer, Handle<Object> original, const std::string& name)
{
    const auto copy = original->Clone(layer);
    copy->SetName(name);
    copy->SetActive(true);
    return copy;
}

Handle<Object> AddOnly(Handle<Object> layer, Handle<Object> original, const std::string& name)
{
    return layer->Find(name) ? nullptr : AddCopy(layer, original, name);
}

Handle<Object> LastChild(Handle<Object> layer)
{
    return layer->ChildCount() > 0 ? layer->Child(layer->ChildCount() - 1) : nullptr;
}

// Switches only the Canvas component. The object itself stays active, so IsActive() does not tell
// whether a screen is visible.
void Show(Handle<Object> screen, bool isShown)
{
    if (const auto canvas = screen ? screen->Get<Canvas>() : nullptr) canvas->SetEnabled(isShown);
}

void SetActive(Handle<Object> bar, bool active)
{
    if (bar && bar->IsActive() != active) bar->SetActive(active);
}
}

void LevelManager2::OnCreate()
{
    // A second instance must stop here, or it would make another set of layers and another event
    // system.
    if (RemoveSecond()) return;
    _rootObject = MakeKept("RootObject");
    _rootObjectDontDestroy = MakeKept("RootObjectDontDestroy");
    _stackRootObject = MakeKept("StackRootObject");
    _eventSystem = MakeKept("EventSystem")->Add<EventSystem>();
}

// ---- Touches

void LevelManager2::SetActiveEventSystem(bool enable) { Instance()->_eventSystem->SetEnabled(enable); }
bool LevelManager2::IsEnableEventSystem() const { return _eventSystem->IsEnabled(); }

void LevelManager2::BlockingUI()
{
    Instance()->Start([]() -> Routine {
        SetActiveEventSystem(false);
        co_await Seconds(kBlockedSeconds);
        SetActiveEventSystem(true);
    });
}

// ---- The layers

Handle<Object> LevelManager2::AddObjectRootObject(Handle<Object> child, const std::string& name)
{
    return AddOnly(_rootObject, child, name);
}

Handle<Object> LevelManager2::AddObjectRootObjectDontDestroy(Handle<Object> child, const std::string& name)
{
    return AddOnly(_rootObjectDontDestroy, child, name);
}

void LevelManager2::ClearChildRootObject() { ExGameObject::DestroyAllChild(_rootObject); }

void LevelManager2::ClearRootObjectDontDestroy()
{
    for (const auto& child : _rootObjectDontDestroy->Children()) child->Destroy();
}

void LevelManager2::ClearAllUI()
{
    ClearChildRootObject();
    ClearStackRootObject();
}

void LevelManager2::SetActiveRootObjectCanvas(bool active)
{
    for (const auto& screen : _rootObject->Children()) Show(screen, active);
}

Handle<Canvas> LevelManager2::GetRootCanvas(Handle<Object> go) const
{
    const auto isLayer = [this](const Handle<Object>& object) {
        return object == _rootObject || object == _rootObjectDontDestroy || object == _stackRootObject;
    };
    // Climbs until the parent is a layer, so a canvas directly below a layer returns itself. An
    // object outside the layers ends at its topmost parent, and the result is null if that has no
    // Canvas. `go` must not be null.
    for (int depth = 0; go->Parent() && !isLayer(go->Parent()); ++depth) {
        if (depth == kDeepestPart) return nullptr;
        go = go->Parent();
    }
    return go->Get<Canvas>();
}

// ---- The modal stack

Handle<Object> LevelManager2::AddObjectStackObject(Handle<Object> child, const std::string& name, bool enable,
                                                   bool canEqualObject)
{
    if (!canEqualObject && _stackRootObject->Find(name)) return nullptr;
    // Must run before the copy is added, because afterwards GetLastStackObject() would return the
    // new screen and `enable` would no longer spare the old top. Inactive screens keep their
    // canvas state.
    for (const auto& screen : _stackRootObject->Children())
        if (screen->IsActive()) Show(screen, enable && screen == GetLastStackObject());
    return AddCopy(_stackRootObject, child, name);
}

void LevelManager2::ClearLastStackObject(int count)
{
    // With an empty stack nothing is touched, so header and footer keep the state they have.
    if (!ExistChildInStackObject()) return;
    // DestroyNow, because the loop and the check below read the child count again at once. From
    // three modals, a count of 2 leaves one, which is shown; a count of 5 stops at the empty stack
    // and goes on to the world's screens.
    for (; count > 0 && ExistChildInStackObject(); --count) GetLastStackObject()->DestroyNow();
    if (ExistChildInStackObject()) return SetActiveLastStackObject(true);

    SetActiveRootObjectCanvas(true);
    SetActiveFooterUI(true);
    SetActiveHeaderUI(true);
}

// Leaves the canvas below as it is, hidden or not, unlike ClearLastStackObject.
void LevelManager2::ClearOnlyLastStackObject() { ExGameObject::SafeDestroy(GetLastStackObject()); }
void LevelManager2::ClearStackRootObject() { ExGameObject::DestroyAllChild(_stackRootObject); }
Handle<Object> LevelManager2::GetLastStackObject() const { return LastChild(_stackRootObject); }
bool LevelManager2::ExistChildInStackObject() const { return _stackRootObject->ChildCount() > 0; }

// Asks for visibility, not mere presence: a modal hidden below another one gives false.
bool LevelManager2::CheckActiveInStackObject(const std::string& name) const
{
    const auto screen = _stackRootObject->Find(name);
    const auto canvas = screen ? screen->Get<Canvas>() : nullptr;
    return canvas && canvas->IsEnabled();
}

void LevelManager2::SetActiveLastStackObject(bool active) { Show(GetLastStackObject(), active); }
void LevelManager2::SetActiveStackObjectByName(const std::string& name, bool active)
{
    Show(_stackRootObject->Find(name), active);
}

// ---- Header and footer

Handle<Object> LevelManager2::HeaderUI() const { return _rootObjectDontDestroy->Find("Canvas - HeaderUI"); }
Handle<Object> LevelManager2::FooterUI() const { return _rootObjectDontDestroy->Find("Canvas - FooterUI"); }
void LevelManager2::SetActiveHeaderUI(bool active) { SetActive(Instance()->HeaderUI(), active); }
void LevelManager2::SetActiveFooterUI(bool active) { SetActive(Instance()->FooterUI(), active); }

void LevelManager2::ResetSelectedFooterUI() { SetSelectedFooterUI(FooterTabs::Mode::None); }

void LevelManager2::SetSelectedFooterUI(FooterTabs::Mode mode)
{
    // The footer object must carry a FooterTabs component.
    if (const auto footer = FooterUI()) footer->Get<FooterTabs>()->SetBlock(mode);
}
