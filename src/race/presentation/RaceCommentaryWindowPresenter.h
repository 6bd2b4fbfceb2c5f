#pragma once

#include <deque>
#include <string>

#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "framework/BasePresenter.h"

// The window in which the commentator of a race talks: three lines, of which the oldest makes room for the next.
class RaceCommentaryWindowPresenter : public BasePresenter {
public:
    void OnStart() override { Clear(); }

    bool IsAddMessageAvailable() const { return commentQueueCount() < 2; }
    int commentQueueCount() const { return static_cast<int>(_commentQueue.size()); }  // lines that wait
    // `order` is the place of the racer it is about, or 0. On the back straight the camera turns to that racer.
    void AddComment(const std::string& value, int order, int faceId);
    void Clear();
    bool IsSilent() const { return !_speaking; }  // and there was time to read the last comment

private:
    struct Line { std::string text; int order, faceId; bool isLast; };

    Routine Speak();
    Routine Type(std::string line);
    void TurnCamera(int order);

    FIELD(Handle<Text>, CommentValue);
    FIELD(Handle<Image>, FaceSpineValue);

    std::deque<Line> _commentQueue;
    std::deque<std::string> _commentStrings;  // the visible lines
    Running _speaking;
    int _cameraTargetOrder = 0;
};
