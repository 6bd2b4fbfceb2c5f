#include "framework/ButtonUtil.h"

#include "engine/Tween.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "framework/ObservableTriggers.h"

void ButtonUtil::DisableButton(Handle<Button> button)
{
    const auto trigger = button ? button->Host()->Get<ObservableSingleTapTrigger>() : nullptr;
    if (!trigger) return;
    button->interactable = false;
    trigger->SetEnabled(false);
    Tween::PauseAll(button->Host());
}

void ButtonUtil::InteractableButtons(bool interactable, const std::vector<Handle<Button>>& buttons)
{
    for (const auto& button : buttons) button->interactable = interactable;
}

void ButtonUtil::ChangeButtonSprite(Handle<Object> btn1, Handle<Object> btn2, const Sprite& disableSprite,
                                    const Sprite& selectSprite)
{
    btn1->Get<Button>()->interactable = false;
    btn1->Get<Image>()->sprite = disableSprite;
    btn2->Get<Button>()->interactable = true;
    btn2->Get<Image>()->sprite = selectSprite;
}

void ButtonUtil::ChangeButtonSprite(const Stream<Handle<Object>>& mergeButtons, const Sprite& disableSprite,
                                    const Sprite& selectSprite, Handle<Object> owner)
{
    mergeButtons.Pairwise().Subscribe(
        owner, [=](const auto& pair) { ChangeButtonSprite(pair.first, pair.second, disableSprite, selectSprite); });
}
