/*
 * Finds or makes the bitmap for a drawing. A new key first gets only an entry with its rectangle
 * in pixels, and the bitmap is painted when that rectangle first meets the clip. The position is
 * no part of the key, so one bitmap serves every place. `_bytes` follows each insertion, painting
 * and removal; when it passes the limit, entries that have not been asked for lately are dropped.
 */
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
    // A rotation can make any of the four corners the outermost, so all are turned.
    for (const float x : {bounds.x, bounds.x + bounds.width}) {
        for (const float y : {bounds.y, bounds.y + bounds.height}) {
            const Vector2 corner = turn * Vector2(x, y);
            left = std::min(left, corner.x);
            top = std::min(top, corner.y);
            right = std::max(right, corner.x);
            bottom = std::max(bottom, corner.y);
        }
    }
    // Limits the memory that an extreme scale can take.
    const auto whole = [](float place) { return static_cast<int>(std::clamp(place, -8192.0f, 8192.0f)); };
    // Rounds outwards, so that partly covered pixels are kept: an edge at 12.5 becomes 13.
    return {whole(std::floor(left)), whole(std::floor(top)), whole(std::ceil(right)), whole(std::ceil(bottom))};
}

// std::visit picks among these overloads and those of Draw by the type in the variant, so a new
// kind of drawing needs one of each.
Area BoundsOf(const BoxLook& look, Vector2 size) { return BoxDrawing::Bounds(size, look); }
Area BoundsOf(const Drawing::Words& words, Vector2 size) { return TextDrawing(size, words.text, words.look).Bounds(); }
Area BoundsOf(const Drawing::Image&, Vector2 size) { return {0, 0, size.x, size.y}; }

void Draw(const BoxLook& look, Vector2 size, cairo_t* context) { BoxDrawing::Draw(context, size, look); }
void Draw(const Drawing::Words& words, Vector2 size, cairo_t* context)
{
    TextDrawing(size, words.text, words.look).Draw(context);
}
void Draw(const Drawing::Image& image, Vector2 size, cairo_t* context)
{
    PictureFile::Draw(context, size, image.sprite, image.isMirrored);
}

std::shared_ptr<const Bitmap> Paint(const Drawing& drawing, const PixelRect& place)
{
    const auto bitmap = std::make_shared<Bitmap>(place);
    bitmap->Paint([&](cairo_t* context) {
        // cairo takes the matrix by columns, as Turn stores it. The offset is 0 because Get's
        // caller chooses the place.
        const cairo_matrix_t matrix{drawing.turn.xx, drawing.turn.yx, drawing.turn.xy, drawing.turn.yy, 0, 0};
        cairo_transform(context, &matrix);
        std::visit([&](const auto& what) { Draw(what, drawing.size, context); }, drawing.what);
    });
    const auto* const image = std::get_if<Drawing::Image>(&drawing.what);
    // The tint comes before the veil, or it would multiply the veil's colour, too.
    if (image && image->tint != Color()) bitmap->Tint(image->tint);
    if (drawing.veil.a > 0) bitmap->Veil(drawing.veil);
    return bitmap;
}
}

Turn Turn::operator*(const Turn& inner) const
{
    // The columns of the product are the columns of `inner`, turned by this matrix; `inner` is
    // thus applied first.
    const Vector2 x = *this * Vector2(inner.xx, inner.yx), y = *this * Vector2(inner.xy, inner.yy);
    return {x.x, x.y, y.x, y.y};
}

// Leaves out members that rarely differ.
std::size_t Drawings::Hash::operator()(const Drawing& drawing) const
{
    std::size_t hash = drawing.what.index();
    const auto add = [&](const auto& value) {
        hash = (hash ^ std::hash<std::decay_t<decltype(value)>>()(value)) * 0x9e3779b97f4a7c15;
        // A multiplication carries differences only towards the higher bits; this brings them back
        // to the lower ones.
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

std::size_t Drawings::Entry::Bytes() const { return sizeof(Drawing) + sizeof(Entry) + (bitmap ? bitmap->Bytes() : 0); }

std::shared_ptr<const Bitmap> Drawings::Get(Drawing drawing, int x, int y, const PixelRect& clip)
{
    auto found = _entries.find(drawing);
    if (found == _entries.end()) {
        const Area bounds = std::visit([&](const auto& what) { return BoundsOf(what, drawing.size); }, drawing.what);
        // The move happens inside emplace, after the turn has been read. From here on only the
        // stored key, found->first, is valid.
        found = _entries.emplace(std::move(drawing), Entry{PixelsOf(bounds, drawing.turn), nullptr, _frame}).first;
        _bytes += found->second.Bytes();
    }
    Entry& entry = found->second;
    // Marks even an invisible drawing as used. It also keeps this entry out of the Drop below, so
    // that `entry` stays valid: in frame 10, only those last asked for in frame 8 or before go.
    entry.lastFrame = _frame;
    const PixelRect& place = entry.place;
    if (PixelRect{x + place.left, y + place.top, x + place.right, y + place.bottom}.Cut(clip).IsEmpty()) return nullptr;

    if (!entry.bitmap) {
        entry.bitmap = Paint(found->first, place);
        _bytes += entry.bitmap->Bytes();
        // Drop what neither this frame nor the last one has used.
        if (_bytes > _mostBytes) Drop([&](const Drawing&, const Entry& old) { return old.lastFrame < _frame - 1; });
    }
    return entry.bitmap;
}

void Drawings::ForgetPicture(const std::string& path)
{
    Drop([&](const Drawing& drawing, const Entry&) {
        const auto* const image = std::get_if<Drawing::Image>(&drawing.what);
        return image && image->sprite.Path() == path;
    });
}

template <class Test>
void Drawings::Drop(Test test)
{
    // The size is subtracted while the entry still has its bitmap, so it matches what Get added in
    // two steps.
    std::erase_if(_entries, [&](const auto& item) {
        if (!test(item.first, item.second)) return false;
        _bytes -= item.second.Bytes();
        return true;
    });
}
