#pragma once

#include <string>

#include "engine/Color.h"
#include "engine/Handle.h"

class Text;

// The number on a racer's saddlecloth, which determines its colour.
enum class ZekkenColorEnum {
    None,
    Number01,
    Number02,
    Number03,
    Number04,
    Number05,
    Number06,
    Number07,
    Number08,
    Number09,
    Number10,
    Number11,
    Number12,
};

namespace ExZekkenColorEnum {
Color ColorValue(ZekkenColorEnum number);
std::string StyleSheet(int number);  // for a Sprite: gives that colour to elements of class "gate"
void SetWordsColor(Handle<Text> words, int number);  // for a text on the saddlecloth
}
