#pragma once

#include <string>

#include "ui/CommonView.h"

class GameRacerEntity;

// What the expert thinks of a slug that is shown in the paddock.
class PaddockRacerView : public CommonView {
public:
    static std::string GetCommentatorText(const GameRacerEntity& racer);  // the message's id
};
