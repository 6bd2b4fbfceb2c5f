#pragma once

#include "framework/Singleton.h"

// The slug that crawls over the screen while the game waits. Calls are not counted: while it is shown, Show() does
// nothing, so the first call decides which Hide() hides it.
class LoadingManager : public Singleton<LoadingManager> {
public:
    enum class ShowType {
        Normal,        // hidden by any Hide()
        Force,         // hidden only by HideType::Force
        FadeParallel,  // the same, or when the fade has ended
    };
    enum class HideType { Force, Weak };

    void Show(ShowType type);
    void Hide(HideType type);
    bool IsShow() const { return LoadingGameObject->IsActive(); }

private:
    Routine HideAfterFade();

    FIELD(Handle<Object>, LoadingGameObject);

    ShowType _showType = ShowType::Normal;
    Running _deactiveGameObjectRoutine;
};
