#include "ui/BackKey.h"

#include "engine/Input.h"
#include "framework/GlobalValue.h"
#include "ui/CommentaryManager.h"
#include "ui/LevelManager2.h"
#include "ui/LoadingManager.h"

Stream<Unit> OnBackKey(Handle<Object> button, std::function<bool()> mayAct)
{
    return EveryFrame(button)
        .Where([mayAct] { return Input::IsBackReleased() && (!mayAct || mayAct()); })
        .Do(Input::UseBack);
}

bool MayGoBack()
{
    return LevelManager2::Instance()->IsEnableEventSystem() && !LoadingManager::Instance()->IsShow() &&
           !CommentaryManager::Instance()->IsShowWindow() && !GlobalValue::_isSystemWindowShown;
}
