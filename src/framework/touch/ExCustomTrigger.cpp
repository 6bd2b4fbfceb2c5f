/*
 * Offers touches as streams in two ways. Taps, double taps, long taps and held presses come from a
 * trigger component, which is fetched from the part's object or added to it, so that later calls
 * for the same object share it. Touches of the world and of the screen need no trigger: they poll
 * the pointer each frame and keep the frames of release.
 */
#include "framework/touch/ExCustomTrigger.h"

#include "engine/Input.h"
#include "engine/ui/Button.h"
#include "engine/ui/Dropdown.h"
#include "framework/touch/ObservableTriggers.h"
#include "framework/touch/TouchManager.h"

namespace {
template <class Part>
Stream<Handle<Object>> TapsOf(Handle<Part> part, const std::string& audioClipKey, bool animation)
{
    if (!part) return {};
    const auto trigger = part->Host()->template GetOrAdd<ObservableSingleTapTrigger>();
    return trigger->OnSingleTapAsObservable(audioClipKey, animation);
}
}

Stream<Handle<Object>> ExCustomTrigger::OnClick(Handle<Button> button, const std::string& audioClipKey, bool animation)
{
    return TapsOf(button, audioClipKey, animation);
}

Stream<Handle<Object>> ExCustomTrigger::OnClick(Handle<Dropdown> dropdown, const std::string& audioClipKey,
                                                bool animation)
{
    return TapsOf(dropdown, audioClipKey, animation);
}

void ExCustomTrigger::OnForceClick(Handle<Button> button, int clickCount)
{
    // A trigger that is added only here has no stream yet, so ForceOnNext then does nothing. Taps
    // are not stored for later subscribers.
    if (button) button->Host()->GetOrAdd<ObservableSingleTapTrigger>()->ForceOnNext(clickCount);
}

Stream<Handle<Object>> ExCustomTrigger::OnDoubleClick(Handle<Button> button)
{
    // Unlike OnClick, this needs a button that is not null.
    return button->Host()->GetOrAdd<ObservableDoubleTapTrigger>()->OnDoubleTapAsObservable();
}

Stream<Handle<Object>> ExCustomTrigger::OnLongClick(Handle<Button> button)
{
    return button->Host()->GetOrAdd<ObservableLongTapTrigger>()->OnLongTapAsObservable();
}

Stream<Unit> ExCustomTrigger::OnClickLongDown(Handle<Button> button, int repeatStartFrame, int repeatSpanFrame)
{
    return button->Host()->GetOrAdd<ObservableSingleLongDownTrigger>()->OnSingleLongDownAsObservable(repeatStartFrame,
                                                                                                    repeatSpanFrame);
}

Stream<Handle<Object>> ExCustomTrigger::OnTouch3DGameObject(Handle<Object> object)
{
    // The order matters: the search for the touched object runs only in frames of release, and the
    // pause comes last, so that a touch of something else does not start it.
    return EveryFrame(object)
        .Where([] { return Input::IsReleased(); })
        .Select([] { return TouchManager::FindTouched(); })
        .Where([object](const Handle<Object>& touched) { return touched && touched->Name() == object->Name(); })
        .ThrottleFirst(0.5);
}

Stream<Vector2> ExCustomTrigger::OnScreenTouch(Handle<Component> component, float coolDownTime)
{
    // ThrottleFirst takes seconds: 500 milliseconds become 0.5.
    return EveryFrame(component->Host())
        .Where([] { return Input::IsReleased(); })
        .Select([] { return Input::Position(); })
        .ThrottleFirst(coolDownTime / 1000);
}
