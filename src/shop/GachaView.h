#pragma once

#include "ui/CommonView.h"

// Opens the screens of the lottery.
class GachaView : public CommonView {
public:
    static constexpr CanvasTemplate
        CreateGachaView{"Prefabs/ForScene/Gacha", Apart},  // what happens in its world
        CreateNormalGachaUI{"Prefabs/UI/Canvas - GachaNormal", OnStackAlone},        // called as its row in the list
        CreateGachaWebDetailUI{"Prefabs/UI/Canvas - GachaWebDetail", OnStackAlone},  // of that group of lotteries
        CreateGachaResultUI{"Prefabs/UI/Canvas - GachaResult"};
    static Handle<Object> CreateGachaDetailUI(int id, int number)  // of the racer in that envelope
    {
        return CanvasTemplate{"Prefabs/UI/Canvas - GachaDetail"}(std::to_string(id) + "_" + std::to_string(number));
    }
};
