#pragma once

#include "data/GachaModel.h"
#include "engine/Routine.h"
#include "engine/draw/Painter.h"

// What all draws share. If a check or the server refuses, the player is told why.
namespace LotteryDraw {
// Draws if the player has room for the sires, can pay the price, and confirms.
Routine Buy(Row<GachaEntity> lottery, HorizontalAlign align = HorizontalAlign::Left);
// Draws without asking, and leads to the lottery's world. A failed request changes nothing.
Routine Draw(Row<GachaEntity> lottery);
}
