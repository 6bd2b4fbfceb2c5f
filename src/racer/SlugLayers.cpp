/*
 * Paints a slug picture by picture, choosing them by what the skeleton's slots hold. The pictures
 * are all drawn as large as the canvas, so they fit together without places of their own and can
 * be mirrored alike. PaintBody comes first, as the face and the cloth lie on it. LookOf sums up
 * body, face, number and mark in a string, by which a caller can tell whether finished pictures
 * still hold.
 */
#include "racer/SlugLayers.h"

#include <algorithm>

#include "framework/ExNumber.h"
#include "framework/enums/ZekkenColorEnum.h"
#include "race/sim/GameRacerModel.h"
#include "store/master/MasterJockeyModel.h"

namespace {
constexpr TextLook kNumber{.size = 34, .isBold = true, .color = Color::Rgb(0xffffff), .outline = Color::Rgb(0x3f2a0b),
                           .outlineWidth = 0.1f, .horizontal = HorizontalAlign::Center};
constexpr TextLook kDarkNumber{.size = 34, .isBold = true, .color = Color::Rgb(0x3f2a0b),
                               .horizontal = HorizontalAlign::Center};  // on the white cloth

float HeightOnBack(const Sprite& skin) { return skin.Name() == "body_fat" ? -10 : skin.Name() == "body_thin" ? 10 : 0; }

// The number at the end of a name: 3 for "left_eye_3" and "namekuji_body_texture_3". At least 1.
int KindOf(const std::string& name) { return std::max(1, ExNumber::ToInt(name.substr(name.rfind('_') + 1), 1)); }

Sprite MarkOfJockey(int number)
{
    const auto racer = GameRacerModel::Get()->FindById(number);
    const auto jockey = racer ? racer->Jockey() : nullptr;
    return jockey ? jockey->Mark() : Sprite();
}
}

// The attachment is named "Zekken07" or "Zekken_flip07".
int SlugLayers::NumberOf(Skeleton& skeleton)
{
    const auto cloth = Slot(skeleton, SkeletonSlotsEnum::Zekken);
    const std::string attachment = cloth ? cloth->attachment : "";
    // The last two characters: "Zekken_flip07" gives 7. A shorter name means no cloth.
    return attachment.size() < 2 ? 0 : ExNumber::ToInt(attachment.substr(attachment.size() - 2), 0);
}

std::string SlugLayers::LookOf(Skeleton& skeleton)
{
    using enum SkeletonSlotsEnum;
    const auto skin = Slot(skeleton, Namekuji_Body);
    // The body's slot must exist. SlugRunner renews its figures only when this string changes, so
    // what they depend on belongs in here.
    std::string look = skin->sprite.Name() + skin->color.Html() + std::to_string(KindOf(skin->attachment));
    for (const auto part : {LeftEye, LeftEyebrows, Nose, Mouth})
        if (const auto slot = Slot(skeleton, part)) look += '.' + std::to_string(KindOf(slot->sprite.Name()));
    const int number = NumberOf(skeleton);
    return look + '.' + std::to_string(number) + MarkOfJockey(number).Name();
}

void SlugLayers::Paint(const std::string& picture, float alpha) const
{
    _painter.Picture(kCanvas, Sprite(picture).Styled(_colors), Color{1, 1, 1, alpha}, _isMirrored);
}

void SlugLayers::PaintPart(SkeletonSlotsEnum part, const std::string& pictures) const
{
    // The slot's sprite gives only the kind: "left_eye_3" leads to "slug/eyes_3". A missing slot
    // paints nothing.
    if (const auto slot = Slot(part)) Paint(pictures + std::to_string(KindOf(slot->sprite.Name())), slot->color.a);
}

void SlugLayers::PaintBody() const
{
    const auto skin = Slot(SkeletonSlotsEnum::Namekuji_Body);
    Paint(skin->sprite ? skin->sprite.Path() : "slug/body", skin->color.a);
    // The pattern follows the attachment, not the sprite, and fades with the skin.
    Paint("slug/pattern_" + std::to_string(KindOf(skin->attachment)), skin->color.a);
}

void SlugLayers::PaintFace() const
{
    PaintPart(SkeletonSlotsEnum::Nose, "slug/nose_");
    PaintPart(SkeletonSlotsEnum::Mouth, "slug/mouth_");
}

void SlugLayers::PaintEyes(bool areClosed) const
{
    Paint("slug/stalks", Slot(SkeletonSlotsEnum::Namekuji_Body)->color.a);
    // Closed eyes take their alpha from LeftEye, so that slot must exist.
    if (areClosed) Paint("slug/eyes_5", Slot(SkeletonSlotsEnum::LeftEye)->color.a);
    else PaintPart(SkeletonSlotsEnum::LeftEye, "slug/eyes_");
    PaintPart(SkeletonSlotsEnum::LeftEyebrows, "slug/brows_");
}

void SlugLayers::PaintWearyEyes() const
{
    for (const char* picture : {"slug/stalks", "slug/eyes_3", "slug/brows_4"}) Paint(picture);
}

void SlugLayers::PaintCloth() const
{
    const int number = NumberOf(_skeleton);
    if (number == 0) return;
    const Sprite picture = Sprite("slug/cloth").Styled(_colors + ExZekkenColorEnum::StyleSheet(number));
    const Vector2 middle = Mirrored(kCloth);
    // Up by 10 on a fat body, down by 10 on a thin one.
    _painter.BeginMove({0, HeightOnBack(Slot(SkeletonSlotsEnum::Namekuji_Body)->sprite)});
    _painter.Picture(kCanvas, picture, {}, _isMirrored);
    // Only the place is mirrored, so the digits stay readable: 134 becomes 320 - 134 = 186.
    _painter.Text({middle.x - 30, middle.y - 23, 60, 46}, std::to_string(number), number == 1 ? kDarkNumber : kNumber);
    _painter.End();
}

void SlugLayers::PaintClothes() const
{
    const auto clothes = _skeleton.FindSlot("Clothes");
    // The attachment names the picture; an empty one means that it wears nothing.
    if (clothes && !clothes->attachment.empty()) Paint("slug/" + clothes->attachment);
}

void SlugLayers::PaintRider() const
{
    const int number = NumberOf(_skeleton);
    if (number == 0) return _painter.Picture(kCanvas, Sprite("slug/trainer"), {}, _isMirrored);
    // The mark lies on the rider, in the colours of the same number, and is left out if empty.
    for (const Sprite& picture : {Sprite("slug/rider"), MarkOfJockey(number)})
        if (picture) _painter.Picture(kCanvas, picture.Styled(ExZekkenColorEnum::StyleSheet(number)), {}, _isMirrored);
}
