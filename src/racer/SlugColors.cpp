/*
 * Builds the style sheet that tints the pictures of a slug, deriving lines, shade, feet, shine and
 * cheeks from the body colour.
 */
#include "racer/SlugColors.h"

#include "framework/enums/GameColor.h"

namespace {
constexpr Color kMilk = Color::Rgb(0xf3efe4);  // a pure white would have neither light nor shade

std::string Mixed(Color body, Color with, float part) { return body.Mixed(with, part).Html(); }
}

std::string SlugColors(Color body)
{
    // Compared with full alpha, so a translucent white is replaced by kMilk too.
    if (body.WithAlpha(1) == GameColor::White) body = kMilk;
    return ".body{fill:" + body.Html() +
           "}.line{stroke:" + Mixed(body, Color::Rgb(0x3f2a0b), 0.62f) +
           "}.shade{fill:" + Mixed(body, GameColor::Brown, 0.2f) +
           "}.foot{fill:" + Mixed(body, Color::Rgb(0xfffbe8), 0.62f) +
           "}.shine{stroke:" + Mixed(body, GameColor::White, 0.75f) +
           "}.cheek{fill:" + Mixed(body, Color::Rgb(0xe2574c), 0.38f) + "}";
}
