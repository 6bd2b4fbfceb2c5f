#pragma once

#include <string>

#include "framework/Singleton.h"
#include "ui/FooterTabs.h"

class Canvas;
class EventSystem;

// Holds the canvases in three layers: the screens of the world; header, footer and home, which are kept when the world
// changes; and above them the modal stack, of which only the top is shown.
class LevelManager2 : public Singleton<LevelManager2> {
public:
    void OnCreate() override;

    // ---- Touches. While they are disabled, none reaches a canvas
    static void SetActiveEventSystem(bool enable);
    bool IsEnableEventSystem() const;
    static void BlockingUI();  // for a second

    // ---- The layers. Adding puts a copy of `child` into the layer, or returns null if the layer already has that name
    Handle<Object> RootObject() const { return _rootObject; }
    Handle<Object> RootObjectDontDestroy() const { return _rootObjectDontDestroy; }
    Handle<Object> StackRootObject() const { return _stackRootObject; }
    Handle<Object> AddObjectRootObject(Handle<Object> child, const std::string& name);
    Handle<Object> AddObjectRootObjectDontDestroy(Handle<Object> child, const std::string& name);
    void ClearChildRootObject();
    void ClearRootObjectDontDestroy();
    void ClearAllUI();       // the world's screens and the stack
    void SetActiveRootObjectCanvas(bool active);
    Handle<Canvas> GetRootCanvas(Handle<Object> go) const;  // that `go` belongs to, or null

    // ---- The modal stack
    // Hides all canvases below; `enable` keeps the topmost of them visible. `canEqualObject` allows a name twice.
    Handle<Object> AddObjectStackObject(Handle<Object> child, const std::string& name, bool enable,
                                        bool canEqualObject);
    void ClearLastStackObject(int count);  // removes the top canvases, and shows what was below
    void ClearOnlyLastStackObject();
    void ClearStackRootObject();
    Handle<Object> GetLastStackObject() const;
    bool ExistChildInStackObject() const;
    bool CheckActiveInStackObject(const std::string& name) const;
    void SetActiveLastStackObject(bool active);
    void SetActiveStackObjectByName(const std::string& name, bool active);

    // ---- Header and footer, when they are there
    Handle<Object> HeaderUI() const;
    Handle<Object> FooterUI() const;
    static void SetActiveHeaderUI(bool active);
    static void SetActiveFooterUI(bool active);
    void ResetSelectedFooterUI();
    void SetSelectedFooterUI(FooterTabs::Mode mode);

private:
    Handle<Object> _rootObject, _rootObjectDontDestroy, _stackRootObject;
    Handle<EventSystem> _eventSystem;
};
