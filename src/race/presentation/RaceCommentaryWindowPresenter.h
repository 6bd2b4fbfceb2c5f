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

    bool IsSpeaking() const { return !_commentQueue.empty(); }
    // About the racer in that place, or 0: while the leader is on the back straight, the camera turns to it.
    void AddComment(const std::string& value, int order, int faceId);
    void Clear();
    void Hurry();  // he ends his sentence, but no pause follows: something happens that cannot wait

private:
    struct Line { std::string text; int order, faceId; double pause; };

    Routine Speak();
    Routine Type(std::string line);
    void TurnCamera(int order);

    FIELD(Handle<Text>, CommentValue);
    FIELD(Handle<Image>, FaceSpineValue);

    std::deque<Line> _commentQueue;  // begins with what is being said
    std::deque<std::string> _commentStrings;  // what is seen
    Running _speaking;
    int _cameraTargetOrder = 0;
};
