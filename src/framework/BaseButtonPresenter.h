#pragma once

#include "engine/Stream.h"
#include "engine/ui/Button.h"

namespace GameCore {

// A button that works by itself, wherever a screen places it.
class BaseButtonPresenter : public Component {
public:
    void OnStart() override { _button = Host()->Get<Button>(); }

    virtual void DisableButton() { SetActive(false); }
    virtual void ActiveButton() { SetActive(true); }
    Stream<Handle<Object>> OnClickStream() const;

protected:
    Handle<Button> _button;

private:
    void SetActive(bool isActive) const;
};

}
using namespace GameCore;
