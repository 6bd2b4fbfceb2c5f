/*
 * Talks to the player and then marks one button. Talk ends by closing its window, which is what
 * PointAt waits for. PointAt hands the button to the guide on the stage, or to a new one, and
 * OnFrame follows it from then on. The guide is hidden while the button is covered or disabled,
 * and destroyed once it is gone.
 */
#include "tutorial/TutorialGuide.h"

#include "engine/App.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Screen.h"
#include "ui/CanvasTemplate.h"
#include "ui/CommentaryManager.h"
#include "ui/FadeManager.h"

namespace {
const ComponentType<TutorialGuide> kType;
constexpr CanvasTemplate kGuide{"Prefabs/Tutorial/Guide", CanvasTemplate::Apart};
constexpr float kRoom = 4;  // around the button
constexpr float kWide = 400, kAtEnd = 46;  // on a wide button the slug sits at the end: it would hide those above

// Counted from the top left of the window.
void Lay(Handle<Object> part, float left, float top, float right, float bottom)
{
    part->SetSize({right - left, bottom - top});
    // Anchored positions grow upwards, hence the minus sign.
    part->SetAnchoredPosition({left, -top});
}
}

// The parameters are taken by value because the routine outlives the call: references to
// temporaries would dangle after the first wait.
Routine TutorialGuide::Lead(std::vector<std::string> messageIds, Handle<Button> target, std::vector<std::string> texts)
{
    co_await Talk(messageIds, texts);
    co_await PointAt(target);
}

Routine TutorialGuide::Talk(std::vector<std::string> messageIds, std::vector<std::string> texts, float height)
{
    co_await Until([] { return !FadeManager::IsFading().Value(); });
    const auto advisor = CommentaryManager::Instance();
    advisor->ShowWindow(CommentaryWindowTypeEnum::WindowOnly, messageIds.front(), texts);
    advisor->MovePosition({0, height});
    // The first message is already in the window, so there must be at least one id; with just one,
    // this list is empty.
    advisor->AddMessage({messageIds.begin() + 1, messageIds.end()});
    co_await advisor->OnTouchScreenEvent();
    advisor->ShowWindow(false);
}

Routine TutorialGuide::PointAt(Handle<Button> target)
{
    co_await Until([] { return !CommentaryManager::Instance()->IsShowWindow(); });
    target->Host()->SetActive(true);
    const auto open = App::Current().stage().FindComponent<TutorialGuide>();
    const auto guide = open ? open : kGuide()->Get<TutorialGuide>();
    // No wait lies between making the guide and this line, so OnFrame does not meet a new guide
    // without a target and destroy it.
    guide->_target = target;
}

void TutorialGuide::OnFrame()
{
    if (!_target) return Host()->Destroy();
    const bool isShown = CanBeTapped();
    Host()->Get<Canvas>()->SetEnabled(isShown);
    if (isShown) Surround();
}

bool TutorialGuide::CanBeTapped() const
{
    // The topmost object at the middle may be the button itself or a part of it, such as a label;
    // anything else covers it.
    const auto topmost = Screen::Hit(Screen::MiddleOf(*_target->Host()));
    return _target->interactable && topmost && (topmost == _target->Host() || topmost->IsBelow(*_target->Host()));
}

void TutorialGuide::Surround() const
{
    // A button of 100 by 40 around (300, 200) gives a frame from (246, 176) to (354, 224). Above
    // and Below take the full width, Left and Right the height between them, so the shades do not
    // overlap.
    const Vector2 middle = Screen::MiddleOf(*_target->Host());
    const Vector2 half = _target->Host()->Size() * 0.5f + Vector2(kRoom, kRoom);
    const Vector2 from = middle - half, to = middle + half, window = Screen::kSize;
    Lay(Above, 0, 0, window.x, from.y);
    Lay(Below, 0, to.y, window.x, window.y);
    Lay(Left, 0, from.y, from.x, to.y);
    Lay(Right, to.x, from.y, window.x, to.y);
    Lay(Ring, from.x, from.y, to.x, to.y);
    // The frame includes the room on both sides, so a button wider than 392 already counts as
    // wide.
    Sitter->SetAnchoredPosition({to.x - from.x > kWide ? to.x - kAtEnd : middle.x, -from.y});
}
