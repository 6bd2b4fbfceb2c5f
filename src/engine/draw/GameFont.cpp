/*
 * Finds the font through fontconfig, then measures each letter once at a large size and keeps its
 * outline and widths in a map. All lengths are divided by that size, so callers multiply them by
 * the size they draw at. Find fills the map and the other methods read through it. The map and the
 * pen are shared without a lock, so only one thread may use the font at a time.
 */
#include "engine/draw/GameFont.h"

#include <cairo-ft.h>
#include <fontconfig/fontconfig.h>

#include <string>

#include "engine/Log.h"

namespace {
constexpr const char* kFamily = "VL PGothic";
// Cairo keeps paths in fixed point with 8 bits for the fraction, so outlines taken at size 1 would
// be very coarse.
constexpr double kMeasuredSize = 1000;

cairo_font_options_t* Options()
{
    // Hinted letters would change their widths with the window's size.
    cairo_font_options_t* const options = cairo_font_options_create();
    cairo_font_options_set_hint_style(options, CAIRO_HINT_STYLE_NONE);
    cairo_font_options_set_hint_metrics(options, CAIRO_HINT_METRICS_OFF);
    return options;
}
}

GameFont& GameFont::Instance()
{
    static GameFont* const font = new GameFont;  // lives as long as the program
    return *font;
}

GameFont::GameFont()
{
    FcPattern* const wanted = FcPatternCreate();
    FcPatternAddString(wanted, FC_FAMILY, reinterpret_cast<const FcChar8*>(kFamily));
    FcPatternAddString(wanted, FC_LANG, reinterpret_cast<const FcChar8*>("ja"));  // if need be, another Japanese one
    // Cairo looks up the best match for the pattern itself, so a missing family leads to another
    // font and not to an error.
    cairo_font_face_t* const face = cairo_ft_font_face_create_for_pattern(wanted);
    FcPatternDestroy(wanted);
    cairo_matrix_t size, identity;
    cairo_matrix_init_scale(&size, kMeasuredSize, kMeasuredSize);
    cairo_matrix_init_identity(&identity);
    cairo_font_options_t* const options = Options();
    _font = cairo_scaled_font_create(face, &size, &identity, options);
    cairo_font_options_destroy(options);
    cairo_font_face_destroy(face);

    // Nothing is painted here, but a cairo context cannot exist without a surface. The context
    // keeps its own reference to it.
    cairo_surface_t* const nowhere = cairo_image_surface_create(CAIRO_FORMAT_A8, 1, 1);
    _pen = cairo_create(nowhere);
    cairo_surface_destroy(nowhere);
    cairo_set_scaled_font(_pen, _font);

    const auto* const found = cairo_ft_scaled_font_lock_face(_font);
    // Copied, because the face must not be used after it is unlocked.
    const std::string family = found && found->family_name ? found->family_name : "";
    cairo_ft_scaled_font_unlock_face(_font);
    if (family != kFamily)
        Log::Warning("The font " + std::string(kFamily) + " is missing (Debian package fonts-vlgothic). " +
                     (family.empty() ? "Texts cannot be read." : "Texts are shown in " + family + "."));
}

const GameFont::Glyph& GameFont::Find(char32_t letter)
{
    // References into an unordered_map survive later insertions, so the returned glyph stays
    // valid.
    const auto [place, isNew] = _glyphs.try_emplace(letter);
    if (!isNew) return place->second;

    FT_Face const face = cairo_ft_scaled_font_lock_face(_font);
    // Index 0 is the font's sign for a missing letter, which is then measured and drawn like any
    // other.
    const auto index = face ? FT_Get_Char_Index(face, letter) : 0;
    cairo_ft_scaled_font_unlock_face(_font);

    const cairo_glyph_t glyph{index, 0, 0};
    cairo_text_extents_t extents;
    cairo_scaled_font_glyph_extents(_font, &glyph, 1, &extents);
    cairo_glyph_path(_pen, &glyph, 1);
    const auto part = [](double length) { return static_cast<float>(length / kMeasuredSize); };
    place->second = {cairo_copy_path(_pen), part(extents.x_advance), part(extents.x_bearing),
                     part(extents.x_bearing + extents.width)};
    // Otherwise the next letter's copy would contain this outline too.
    cairo_new_path(_pen);
    return place->second;
}

float GameFont::Gap(char32_t letter, char32_t next)
{
    const Glyph first = Find(letter);
    // With an advance of 1, a right edge at 0.8 and the next left edge at 0.1, the gap is 1 - 0.8
    // + 0.1 = 0.3.
    return first.advance - first.right + Find(next).left;
}

void GameFont::AddOutline(cairo_t* context, char32_t letter)
{
    // Restoring resets the scale but not the path, so the added outline remains.
    cairo_save(context);
    cairo_scale(context, 1 / kMeasuredSize, 1 / kMeasuredSize);
    cairo_append_path(context, Find(letter).outline);
    cairo_restore(context);
}
