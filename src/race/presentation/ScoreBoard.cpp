/*
 * Places a board 25 metres before the goal, turned to the track, and paints it there. OnStart
 * needs the course and the goal position to be known. Paint leaves out a board that is not in
 * view, and else hangs up a figure made from the Face canvas, whose fineness depends on the
 * distance.
 */
#include "race/presentation/ScoreBoard.h"

#include "engine/draw/View.h"
#include "engine/ui/Screen.h"
#include "engine/ui/Text.h"
#include "framework/state/GameDataManager.h"
#include "race/course/Course.h"

namespace {
const ComponentType<ScoreBoard> kType;
constexpr float kBeforeGoal = 25, kFromRail = -140;  // metres: behind all cameras, clear of every lap
constexpr float kNear = 40;
}

void ScoreBoard::OnStart()
{
    const auto course = Course::Find();
    const float run = GameDataManager::Instance()->_goalPosition - kBeforeGoal;
    Host()->SetWorldPosition(course->At({run, kFromRail}));
    Host()->TurnTo(course->At({run, 0}));  // to the track
}

void ScoreBoard::Paint(View& view) const
{
    const Vector3 foot = Host()->WorldPosition(), aside = Host()->Right() * (breadth / 2);
    if (!view.Sees(foot - aside, foot + aside)) return;

    std::string words;
    for (const auto& text : Face->GetBelow<Text>(false)) words += text->text + "/";
    const float distance = view.FromCamera(foot).z;
    const float fine = distance < kNear ? 1 : 0.25f;  // repainted often: coarse from afar
    // The name contains the fineness and all texts, so it differs as soon as one of them changes.
    const Figure face{"score board " + std::to_string(fine) + words, Face->Size() * fine, [=, this](Painter& painter) {
        painter.BeginMove({0, 0}, {fine, fine});
        Screen::Paint(*Face, painter);
        painter.End();
    }};
    // Both sides of the canvas carry the factor fine, which cancels out: the board keeps its
    // height when the fineness changes.
    const float height = breadth * face.canvas.y / face.canvas.x;
    view.Stand(distance, [=, &view] { view.Hang(foot - aside, foot + aside, height, face); });
}
