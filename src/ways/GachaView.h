#pragma once

#include "ui/CommonView.h"

// Opens the screens of the lottery.
class GachaView : public CommonView {
public:
    static constexpr CanvasTemplate
        CreateGachaView{"Prefabs/ForScene/Gacha", Apart},  // runs in the lottery's world
        CreateNormalGachaUI{"Prefabs/UI/Canvas - GachaNormal", OnStackAlone},        // of one group of lotteries
        CreateGachaWebDetailUI{"Prefabs/UI/Canvas - GachaWebDetail", OnStackAlone},  // the odds of one group
        CreateGachaResultUI{"Prefabs/UI/Canvas - GachaResult"};
    static Handle<Object> CreateGachaDetailUI(int id, int number)  // of the racer in that envelope
    {
        return CanvasTemplate{"Prefabs/UI/Canvas - GachaDetail"}(std::to_string(id) + "_" + std::to_string(number));
    }
};
