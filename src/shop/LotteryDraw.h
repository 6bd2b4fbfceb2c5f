#pragma once

#include "data/GachaModel.h"
#include "engine/Routine.h"
#include "engine/draw/Painter.h"

// The steps that all draws share. Whoever refuses, a guard or the server, has already told the player why.
namespace LotteryDraw {
// Has he room and the price for it, and does he want it? Then draws.
Routine Buy(Row<GachaEntity> lottery, HorizontalAlign align = HorizontalAlign::Left);
// At once, and leads to where the lots are opened. A failed request changes nothing.
Routine Draw(Row<GachaEntity> lottery);
}
