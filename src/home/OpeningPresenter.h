#pragma once

#include <functional>
#include <vector>

#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "ui/CommonView.h"

// A short story passes before the title, unless the player touches the screen. An outdated game gets no further.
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
