/*
 * Fades the picture in after a short wait, so that brief loads show nothing, and shifts a sheet
 * cell by cell to play its frames in a loop.
 */
#include "ui/LoadingPresenter.h"

#include "engine/Time.h"
#include "engine/Tween.h"

namespace {
const ComponentType<LoadingPresenter> kType;

constexpr int kColumns = 4, kRows = 4;  // of the sheet, counted from its lower left corner
constexpr float kUnseenSeconds = 0.3f, kAppearSeconds = 0.2f;
}

void LoadingPresenter::OnEnable()
{
    Picture->alpha = 0;
    Tween::KillAll(Picture);
    Tween::Sequence(Picture).ThenWait(kUnseenSeconds).Then(Tween::Alpha(Picture, 1, kAppearSeconds));
}

void LoadingPresenter::OnFrame()
{
    _crawled += Time::Delta() * 1000;
    // Time is kept in milliseconds, and so is Interval, the length of one frame.
    const int frame = static_cast<int>(_crawled / Interval) % (kColumns * kRows);
    const Vector2 size = LoadingImage->Host()->Size() / Vector2(kColumns, kRows);
    // Frame 6 is column 2, row 1: the sheet moves two cells left and one down.
    LoadingImage->Host()->SetAnchoredPosition(-size * Vector2(frame % kColumns, frame / kColumns));
}
