/*
 * Mixes two body colours; their order does not matter.
 */
#include "shared/ColorMix.h"

#include <initializer_list>

ColorEnum Rules::MixColors(ColorEnum one, ColorEnum other)
{
    using enum ColorEnum;
    for (const ColorEnum color : {one, other})
        if (color != yellow && color != red && color != blue && color != gold) return white;

    if (one == gold) return other;
    if (other == gold || one == other) return one;
    // Here the two differ and neither is gold, so without blue they are yellow and red.
    if (one != blue && other != blue) return orange;
    return one != red && other != red ? green : purple;
}
