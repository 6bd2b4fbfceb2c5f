/*
 * Turns the polled back key into a stream, and tells whether the screens are free to react to it.
 */
#include "ui/BackKey.h"

#include "engine/Input.h"
#include "framework/AudioManager2.h"
#include "framework/state/GlobalValue.h"
#include "ui/CommentaryManager.h"
#include "ui/LevelManager2.h"
#include "ui/LoadingManager.h"

Stream<Unit> OnBackKey(Handle<Object> button, std::function<bool()> mayAct, const std::string& audioClipKey)
{
    // Where comes before Do, so a press that mayAct refuses is neither used up nor heard, and
    // another button can still take it.
    return EveryFrame(button)
        .Where([mayAct] { return Input::IsBackReleased() && (!mayAct || mayAct()); })
        .Do([audioClipKey] {
            Input::UseBack();
            if (!audioClipKey.empty()) AudioManager2::Instance()->PlaySE(audioClipKey);
        });
}

bool MayGoBack()
{
    return LevelManager2::Instance()->IsEnableEventSystem() && !LoadingManager::Instance()->IsShow() &&
           !CommentaryManager::Instance()->IsShowWindow() && !GlobalValue::_isSystemWindowShown;
}
