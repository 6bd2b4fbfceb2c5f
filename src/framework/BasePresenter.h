#pragma once

#include "framework/BaseMonoBehaviour.h"

// The logic of a part of a screen.
class BasePresenter : public BaseMonoBehaviour {
public:
    virtual void ActiveDontDestroyOnLoad() { Host()->KeepAcrossScenes(); }
};
