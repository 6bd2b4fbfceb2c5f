#include "engine/draw/Drawings.h"

#include <cairo.h>

#include <algorithm>
#include <cmath>

#include "engine/draw/BoxDrawing.h"
#include "engine/draw/PictureFile.h"
#include "engine/draw/TextDrawing.h"

namespace {
PixelRect PixelsOf(const Area& bounds, const Turn& turn)
{
    float left = INFINITY, top = INFINITY, right = -INFINITY, bottom = -INFINITY;
    for (const float x : {bounds.x, bounds.x + bounds.width}) {
        for (const float y : {bounds.y, bounds.y + bounds.height}) {
            const Vector2 corner = turn * Vector2(x, y);
            left = std::min(left, corner.x);
            top = std::min(top, corner.y);
            right = std::max(right, corner.x);
            bottom = std::max(bottom, corner.y);
        }
    }
    // A wild scale must not eat the memory.
    const auto whole = [](float place) { return static_cast<int>(std::clamp(place, -8192.0f, 8192.0f)); };
    return {whole(std::floor(left)), whole(std::floor(top)), whole(std::ceil(right)), whole(std::ceil(bottom))};
}

template <class Draw>
std::shared_ptr<Bitmap> Paint(const Area& bounds, const Turn& turn, Draw draw)
{
    const auto bitmap = std::make_shared<Bitmap>(PixelsOf(bounds, turn));
    bitmap->Paint([&](cairo_t* context) {
        const cairo_matrix_t matrix{turn.xx, turn.yx, turn.xy, turn.yy, 0, 0};
        cairo_transform(context, &matrix);
        draw(context);
    });
    return bitmap;
}

std::shared_ptr<Bitmap> Paint(const BoxLook& look, Vector2 size, const Turn& turn)
{
    return Paint(BoxDrawing::Bounds(size, look), turn, [&](cairo_t* context) { BoxDrawing::Draw(context, size, look); });
}

std::shared_ptr<Bitmap> Paint(const Drawing::Words& words, Vector2 size, const Turn& turn)
{
    const TextDrawing text(size, words.text, words.look);
    return Paint(text.Bounds(), turn, [&](cairo_t* context) { text.Draw(context); });
}

std::shared_ptr<Bitmap> Paint(const Drawing::Image& image, Vector2 size, const Turn& turn)
{
    const auto bitmap = Paint({0, 0, size.x, size.y}, turn, [&](cairo_t* context) {
        PictureFile::Draw(context, size, image.sprite, image.isMirrored);
    });
    if (image.tint != Color()) bitmap->Tint(image.tint);
    return bitmap;
}
}

Turn Turn::operator*(const Turn& inner) const
{
    const Vector2 x = *this * Vector2(inner.xx, inner.yx), y = *this * Vector2(inner.xy, inner.yy);
    return {x.x, x.y, y.x, y.y};
}

// The other parts of looks rarely tell two drawings apart.
std::size_t Drawings::Hash::operator()(const Drawing& drawing) const
{
    std::size_t hash = drawing.what.index();
    const auto add = [&](const auto& value) {
        hash = (hash ^ std::hash<std::decay_t<decltype(value)>>()(value)) * 0x9e3779b97f4a7c15;
        hash ^= hash >> 32;
    };
    add(drawing.size.x);
    add(drawing.size.y);
    add(drawing.turn.xx);
    add(drawing.turn.xy);
    if (const auto* box = std::get_if<BoxLook>(&drawing.what)) {
        add(box->face.r);
        add(box->face.g);
    } else if (const auto* words = std::get_if<Drawing::Words>(&drawing.what)) {
        add(words->text);
        add(words->look.size);
    } else if (const auto* image = std::get_if<Drawing::Image>(&drawing.what)) {
        add(image->sprite.Path());
        add(image->sprite.StyleSheet());
    }
    return hash;
}

std::shared_ptr<const Bitmap> Drawings::Get(Drawing drawing)
{
    const auto found = _entries.find(drawing);
    if (found != _entries.end()) {
        found->second.lastFrame = _frame;
        return found->second.bitmap;
    }
    auto bitmap = std::visit([&](const auto& what) { return Paint(what, drawing.size, drawing.turn); }, drawing.what);
    _bytes += bitmap->Bytes();
    if (_bytes > _mostBytes) MakeRoom();
    _entries.emplace(std::move(drawing), Entry{bitmap, _frame});
    return bitmap;
}

// What neither this frame nor the last one showed may go.
void Drawings::MakeRoom()
{
    std::erase_if(_entries, [&](const auto& item) {
        const Entry& entry = item.second;
        if (entry.lastFrame >= _frame - 1) return false;
        _bytes -= entry.bitmap->Bytes();
        return true;
    });
}
