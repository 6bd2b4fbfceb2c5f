/*
 * Lets the trainer speak while one part of the screen stays in reach. The part is moved for that
 * time to a canvas above the veil, and goes back to its parent when the talk ends or the part is
 * touched.
 */
#include "care/TellBeside.h"

#include "engine/ui/Screen.h"
#include "framework/ExCustomTrigger.h"
#include "ui/CanvasTemplate.h"
#include "ui/CommentaryManager.h"

namespace {
constexpr CanvasTemplate kAboveVeil{"Prefabs/Care/AboveVeil", CanvasTemplate::Apart};

// Turns a y that counts downwards into a height from the bottom: on a screen 1000 high, a part 200
// high with its middle at 700 has its top at 400.
float HeightOfTop(const Object& part) { return Screen::kSize.y - Screen::MiddleOf(part).y + part.Size().y / 2; }
}

Routine TellBeside(Handle<Object> part, std::vector<std::string> messageIds)
{
    const auto advisor = CommentaryManager::Instance();
    // Needs at least one message; the others are queued behind it.
    advisor->ShowWindow(CommentaryWindowTypeEnum::WindowOnly, messageIds.front());
    advisor->AddMessage({messageIds.begin() + 1, messageIds.end()});
    advisor->MovePosition({0, HeightOfTop(*part)});

    const auto screen = part->Parent(), aboveVeil = kAboveVeil();
    part->SetParent(aboveVeil, false);
    const auto isOnPart = [aboveVeil](Vector2 place) {  // y goes up
        // The touch counts y upwards, the hit test downwards, hence the flip.
        const auto hit = Screen::Hit({place.x, Screen::kSize.y - place.y});
        return hit && hit->IsBelow(*aboveVeil);
    };
    const auto touches = ExCustomTrigger::OnScreenTouch(aboveVeil->Components().front().get()).Where(isOnPart);
    co_await FirstOf({advisor->OnTouchScreenEvent().AsUnit(), touches.AsUnit()});
    advisor->ShowWindow(false);
    // The part must be back in its place before its temporary parent is destroyed.
    part->SetParent(screen, false);
    aboveVeil->Destroy();
}
