#pragma once

#include <functional>
#include <vector>

#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "ui/CommonView.h"

// Scrolls a short story before the title, until it ends or the player touches the screen. An outdated game stops here,
// and asks for an update.
class OpeningPresenter : public BaseViewPresenter<CommonView> {
public:
    void OnStart() override;

    void SetAction(std::function<void(bool wasTouched)> a) { _action = std::move(a); }  // called at the end

private:
    void SetText();
    Routine CheckVersionUpRoutine();
    Routine ScrollUpRoutine();

    FIELD(Handle<Text>, TextGameObjectOriginal);
    FIELD(Handle<Object>, ParentGameObject);

    std::vector<Handle<Object>> _textLines;
    std::function<void(bool wasTouched)> _action;
};
