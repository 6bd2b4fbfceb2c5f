#pragma once

#include "engine/Stream.h"
#include "engine/ui/Button.h"

// A button that works by itself, wherever a screen places it.
class BaseButtonPresenter : public Component {
public:
    void OnCreate() override { _button = Host()->Get<Button>(); }

    virtual Stream<Handle<Object>> OnClickStream() const;  // sounds like a way back
    virtual void DisableButton() { SetActive(false); }  // it answers no taps
    virtual void ActiveButton() { SetActive(true); }

protected:
    Handle<Button> _button;

private:
    void SetActive(bool isActive) const;
};
