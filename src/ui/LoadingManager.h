#pragma once

#include "framework/Singleton.h"

// The slug that crawls over the screen while the game waits. Nobody counts who waits: the first one to show it decides
// how it goes.
class LoadingManager : public Singleton<LoadingManager> {
public:
    enum class ShowType {
        Normal,        // until anybody hides it
        Force,         // until somebody forces it away
        FadeParallel,  // the same, or until no fade runs any more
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
