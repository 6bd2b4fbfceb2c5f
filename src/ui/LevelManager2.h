#pragma once

#include <string>

#include "framework/Singleton.h"
#include "ui/FooterTabs.h"

class Canvas;
class EventSystem;

// The layers on which every canvas stands, through all worlds: the screens of the world; header, footer and home, which
// stay; and above them the modal stack, of which only the top is shown.
class LevelManager2 : public Singleton<LevelManager2> {
public:
    void OnCreate() override;

    // ---- Touches; switched off, none reaches a canvas
    static void SetActiveEventSystem(bool enable);
    bool IsEnableEventSystem() const;
    static void BlockingUI();  // for a second

    // ---- The layers. Each name stands there once: whoever adds another canvas of that name gets none
    Handle<Object> RootObject() const { return _rootObject; }
    Handle<Object> RootObjectDontDestroy() const { return _rootObjectDontDestroy; }
    Handle<Object> StackRootObject() const { return _stackRootObject; }
    Handle<Object> AddObjectRootObject(Handle<Object> child, const std::string& name);
    Handle<Object> AddObjectRootObjectDontDestroy(Handle<Object> child, const std::string& name);
    void ClearChildRootObject();
    void ClearRootObjectDontDestroy();
    void ClearAllUI();       // the world's screens and the stack
    void SetActiveRootObjectCanvas(bool active);
    Handle<Canvas> GetRootCanvas(Handle<Object> go) const;  // the one that the part belongs to

    // ---- The modal stack; its canvases go by their names
    // What lies below is switched off, but for the one just below when `enable` keeps it.
    Handle<Object> AddObjectStackObject(Handle<Object> child, const std::string& name, bool enable,
                                        bool canEqualObject);
    void ClearLastStackObject(int count);  // and shows again what they lay on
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
