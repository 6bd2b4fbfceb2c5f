#pragma once

#include "framework/BaseMonoBehaviour.h"

// Brings a part of a screen to life.
class BasePresenter : public BaseMonoBehaviour {
public:
    virtual void ActiveDontDestroyOnLoad() { Host()->KeepAcrossScenes(); }
};
