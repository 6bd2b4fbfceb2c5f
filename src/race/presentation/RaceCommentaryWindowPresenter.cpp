/*
 * Types comments letter by letter into a window of three lines. AddComment cuts a text into lines
 * and queues them; a single Speak routine empties the queue and, for each line, nods, turns the
 * camera and awaits Type. The shown text is rebuilt from _commentStrings at every letter, so Clear
 * has to empty both.
 */
#include "race/presentation/RaceCommentaryWindowPresenter.h"

#include "engine/LettersOf.h"
#include "engine/Time.h"
#include "race/presentation/RaceCameraManager.h"
#include "race/sim/RaceUtils.h"
#include "ui/Nod.h"

namespace {
const ComponentType<RaceCommentaryWindowPresenter> kType;

constexpr std::size_t kLines = 3;
constexpr double kCommentSeconds = 1, kLetterSeconds = 1 / 30.0;

std::vector<std::string> CutIntoLines(const std::string& text, const Text& label)
{
    // A letter is added before the line is measured, so a line can pass this limit by part of a
    // letter; the spare font size leaves room for that. An empty text still yields one empty line,
    // which AddComment needs for back().
    const float width = label.Host()->Size().x - label.font.size;
    std::vector<std::string> lines(1);
    for (const auto& letter : LettersOf(text)) {
        const bool isBreak = letter == "\n";
        if (!isBreak) lines.back() += letter;
        if (isBreak || MeasureText(lines.back(), label.Look()).x >= width) lines.emplace_back();
    }
    return lines;
}
}

void RaceCommentaryWindowPresenter::AddComment(const std::string& value, int order, int faceId)
{
    for (const auto& line : CutIntoLines(value, *CommentValue)) _commentQueue.push_back({line, order, faceId, false});
    _commentQueue.back().isLast = true;
    // A running Speak finds the new lines in its loop; a second one would type into the window at
    // the same time.
    if (!_speaking) _speaking = Start(Speak());
}

void RaceCommentaryWindowPresenter::Clear()
{
    _speaking.Stop();
    _commentQueue.clear();
    _commentStrings.clear();
    CommentValue->text.clear();
}

Routine RaceCommentaryWindowPresenter::Speak()
{
    while (!_commentQueue.empty()) {
        const Line line = _commentQueue.front();
        _commentQueue.pop_front();
        if (line.faceId != 0) FaceSpineValue->sprite = Sprite("people/3_" + std::to_string(line.faceId));
        Nod(FaceSpineValue->Host());
        TurnCamera(line.order);
        co_await Type(line.text);
        if (line.isLast) co_await Seconds(kCommentSeconds);
    }
}

// Types several letters in one frame if frames are slow, so that the commentary keeps up with the race.
Routine RaceCommentaryWindowPresenter::Type(std::string line)
{
    double next = Time::Now();
    if (_commentStrings.size() == kLines) _commentStrings.pop_front();
    _commentStrings.emplace_back();
    for (const auto& letter : LettersOf(line + "\n")) {
        _commentStrings.back() += letter;
        CommentValue->text.clear();
        for (const auto& shown : _commentStrings) CommentValue->text += shown;
        next += kLetterSeconds;
        if (Time::Now() < next) co_await Frames(1);
    }
}

void RaceCommentaryWindowPresenter::TurnCamera(int order)
{
    // The order is stored before the other tests, so it is remembered even when the camera stays:
    // 3, 0, 3 counts as three changes, 3, 3 as one.
    if (std::exchange(_cameraTargetOrder, order) == order || order == 0 || !RaceUtils::IsBackStraight()) return;
    if (const auto cameras = RaceCameraManager::Find()) cameras->SetFollowCameraTarget(order);
}
