// Stands in until the painter's own measure lands.
#include "engine/draw/Painter.h"

Vector2 MeasureText(const std::string& text, const TextLook& look, float)
{
    return {static_cast<float>(text.size()) * look.size / 3, look.size};
}
