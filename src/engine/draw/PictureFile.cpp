/*
 * Finds the file of a sprite, measures it and draws it fitted into a box. An SVG drawing is
 * preferred, and a PNG is used only if none can be loaded. A size of zero stands for a missing
 * picture: Exists tests it, and Draw then paints a labelled panel instead. Sizes of pictures in
 * the assets are remembered, but Draw loads the file itself anew each time.
 */
#include "engine/draw/PictureFile.h"

#include <librsvg/rsvg.h>

#include <algorithm>
#include <cstdint>
#include <fstream>
#include <memory>
#include <unordered_map>

#include "engine/Files.h"
#include "engine/Log.h"
#include "engine/draw/BoxDrawing.h"
#include "engine/draw/TextDrawing.h"

namespace {
constexpr BoxLook kMissingPanel{
    .shape = BoxShape::Round, .face = Color::Rgb(0xf8edcb), .edge = Color::Rgb(0xe3cf9b), .radius = 12, .edgeWidth = 2};

// Makes a C function into a deleter type, so that the pointers below release their objects on
// every return.
template <auto free>
struct Free {
    template <class T>
    void operator()(T* thing) const { free(thing); }
};
using Drawing = std::unique_ptr<RsvgHandle, Free<g_object_unref>>;
using Surface = std::unique_ptr<cairo_surface_t, Free<cairo_surface_destroy>>;

std::string PathOf(const Sprite& sprite, const char* ending)
{
    const std::string& path = sprite.Path();
    // A path from the root is taken as it is. With an empty ending, the result serves as the key
    // for sizes.
    return (path.starts_with('/') ? path : Files::AssetsPath() + "/Pictures/" + path) + ending;
}

Drawing LoadSvg(const Sprite& sprite)
{
    const std::string text = Files::ReadText(PathOf(sprite, ".svg"));
    // No warning here, since the picture may be a PNG.
    if (text.empty()) return nullptr;

    GError* error = nullptr;
    Drawing drawing(rsvg_handle_new_from_data(reinterpret_cast<const guint8*>(text.data()), text.size(), &error));
    const std::string& sheet = sprite.StyleSheet();
    // The sheet is set only if loading succeeded, so `error` is still null, as GLib demands. A
    // faulty sheet is reported, but the drawing is returned all the same.
    if (drawing && !sheet.empty())
        rsvg_handle_set_stylesheet(drawing.get(), reinterpret_cast<const guint8*>(sheet.data()), sheet.size(), &error);
    if (error) {
        Log::Warning("Picture " + sprite.Path() + ": " + error->message);
        g_error_free(error);
    }
    return drawing;
}

Surface LoadPng(const Sprite& sprite)
{
    const std::string path = PathOf(sprite, ".png");
    if (!Files::Exists(path)) return nullptr;

    Surface surface(cairo_image_surface_create_from_png(path.c_str()));
    // Cairo returns a surface even on failure, never null, so only its status tells whether the
    // file was read.
    const cairo_status_t status = cairo_surface_status(surface.get());
    if (status == CAIRO_STATUS_SUCCESS) return surface;
    Log::Warning("Picture " + sprite.Path() + ": " + cairo_status_to_string(status));
    return nullptr;
}

Vector2 SizeOf(RsvgHandle* drawing)
{
    double width = 0, height = 0;
    // Fails if the drawing gives its size only relative to something else, such as in percent.
    // Then its view box counts, and without one the size stays (0, 0).
    if (!rsvg_handle_get_intrinsic_size_in_pixels(drawing, &width, &height)) {
        gboolean hasBox = FALSE;
        RsvgRectangle box{};
        rsvg_handle_get_intrinsic_dimensions(drawing, nullptr, nullptr, nullptr, nullptr, &hasBox, &box);
        if (hasBox) width = box.width, height = box.height;
    }
    return {width, height};
}

// Reads only both ends of the file, because decoding a picture of the whole screen takes longer than a frame. (0, 0) if
// there is no picture, or if it was cut off.
Vector2 LoadSizeOfPng(const Sprite& sprite)
{
    // The lengths are given because the first text contains zero bytes, at which it would
    // otherwise end.
    constexpr std::string_view kStart("\x89PNG\r\n\x1a\n\0\0\0\rIHDR", 16), kEnd("IEND\xae\x42\x60\x82", 8);
    std::string start(kStart.size() + 8, '\0'), end(kEnd.size(), '\0');
    std::ifstream file(PathOf(sprite, ".png"), std::ios::binary);
    // If the file is missing or too short, the reads that follow a failure do nothing. The zeros
    // in `end` then remain and fail the comparison below.
    file.read(start.data(), std::ssize(start)).seekg(-std::ssize(end), std::ios::end).read(end.data(), std::ssize(end));
    if (!start.starts_with(kStart) || end != kEnd) return {0, 0};

    const auto number = [&](std::size_t place) {  // the highest byte comes first
        std::uint32_t value = 0;
        // A char may be signed, and a byte from 0x80 up would then fill the higher bits with ones.
        // The bytes 0, 0, 4, 112 give 4 * 256 + 112 = 1136.
        for (const char byte : start.substr(place, 4)) value = value << 8 | static_cast<std::uint8_t>(byte);
        return static_cast<float>(value);
    };
    return {number(kStart.size()), number(kStart.size() + 4)};
}

Vector2 LoadSize(const Sprite& sprite)
{
    const Drawing drawing = LoadSvg(sprite);
    return drawing ? SizeOf(drawing.get()) : LoadSizeOfPng(sprite);
}

void DrawMissing(cairo_t* context, Vector2 size, const Sprite& sprite)
{
    BoxDrawing::Draw(context, size, kMissingPanel);
    const TextLook look{.size = 16,
                        .color = Color::Rgb(0x7d5c1f),
                        .horizontal = HorizontalAlign::Center,
                        .smallest = 10};
    TextDrawing(size, sprite.Name(), look).Draw(context);
}
}

Vector2 Sprite::Size() const
{
    if (_path.empty()) return {0, 0};
    if (_path.starts_with('/')) return LoadSize(*this);  // not cached: the file may change

    static std::unordered_map<std::string, Vector2> sizes;
    // The key is the path alone, so sprites that differ only in their style sheet share one size.
    // A missing picture is remembered too, as (0, 0), and a file added later is not noticed until
    // the next start.
    const auto [place, isNew] = sizes.try_emplace(PathOf(*this, ""));
    if (isNew) place->second = LoadSize(*this);
    return place->second;
}

bool PictureFile::Exists(const Sprite& sprite)
{
    const Vector2 size = sprite.Size();
    return size.x > 0 && size.y > 0;
}

// Leaves the context moved and scaled, so a caller who goes on drawing must save and restore it.
void PictureFile::Draw(cairo_t* context, Vector2 size, const Sprite& sprite, bool isMirrored)
{
    if (!Exists(sprite)) return DrawMissing(context, size, sprite);

    if (isMirrored) {
        // Together these map x to size.x - x, so the mirrored picture stays inside the box.
        cairo_translate(context, size.x, 0);
        cairo_scale(context, -1, 1);
    }
    const Vector2 own = sprite.Size();
    // Exists has ruled out a division by zero. A picture of 200 × 100 in a box of 100 × 100 has
    // the ratios 0.5 and 1, so it is halved and leaves 25 free above and below.
    const float scale = std::min(size.x / own.x, size.y / own.y);
    cairo_translate(context, (size.x - own.x * scale) / 2, (size.y - own.y * scale) / 2);
    cairo_scale(context, scale, scale);
    if (const Drawing drawing = LoadSvg(sprite)) {
        // In the picture's own units, because the context is already scaled to the box.
        const RsvgRectangle box{0, 0, own.x, own.y};
        rsvg_handle_render_document(drawing.get(), context, &box, nullptr);
    } else if (const Surface surface = LoadPng(sprite)) {
        cairo_set_source_surface(context, surface.get(), 0, 0);
        // Chosen by the scale set here alone, without any scale the context had before.
        cairo_pattern_set_filter(cairo_get_source(context), scale < 1 ? CAIRO_FILTER_GOOD : CAIRO_FILTER_BILINEAR);
        cairo_paint(context);
    }
}
