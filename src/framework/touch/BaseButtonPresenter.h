#pragma once

#include "engine/Stream.h"
#include "engine/ui/Button.h"

// A button with its own logic, which any screen can use.
class BaseButtonPresenter : public Component {
public:
    void OnCreate() override { _button = Host()->Get<Button>(); }

    virtual Stream<Handle<Object>> OnClickStream() const;  // plays the sound for going back
    virtual void DisableButton() { SetActive(false); }  // it ignores taps
    virtual void ActiveButton() { SetActive(true); }

protected:
    Handle<Button> _button;

private:
    void SetActive(bool isActive) const;
};
