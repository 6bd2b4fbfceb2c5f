#include "ui/BackKey.h"

#include "engine/Input.h"

Stream<Unit> OnBackKey(Handle<Object> button, std::function<bool()> mayAct)
{
    return EveryFrame(button)
        .Where([mayAct] { return Input::IsBackReleased() && (!mayAct || mayAct()); })
        .Do(Input::UseBack);
}
