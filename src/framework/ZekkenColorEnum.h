#pragma once

#include <string>

#include "engine/Color.h"
#include "engine/Handle.h"

class Text;

// The number on a racer's saddlecloth, which has a colour of its own.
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
std::string StyleSheet(int number);  // for pictures in which something wears it
void SetWordsColor(Handle<Text> words, int number);  // of words that lie on it
}
