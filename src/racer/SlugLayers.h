#pragma once

#include <string>

#include "engine/animation/Skeleton.h"
#include "framework/enums/SlugModelEnums.h"

// Paints the layers of one slug, each as its slot has it, on a canvas that all of them share.
class SlugLayers {
public:
    static constexpr Area kCanvas{0, 0, 320, 240};
    static constexpr Vector2 kGround{160, 228}, kStalks{248, 93}, kCloth{134, 196};

    static int NumberOf(Skeleton& skeleton);        // on its cloth; 0 without one
    static std::string LookOf(Skeleton& skeleton);  // the same for slugs that are painted alike

    // The colours are those of SlugColors.
    SlugLayers(Painter& painter, Skeleton& skeleton, std::string colors, bool isMirrored)
        : _painter(painter), _skeleton(skeleton), _colors(std::move(colors)), _isMirrored(isMirrored)
    {
    }

    Handle<SkeletonSlot> Slot(SkeletonSlotsEnum slot) const { return Slot(_skeleton, slot); }

    void Paint(const std::string& picture, float alpha = 1) const;
    void PaintBody() const;
    void PaintFace() const;  // nose and mouth
    void PaintEyes(bool areClosed) const;
    void PaintWearyEyes() const;
    void PaintCloth() const;
    void PaintClothes() const;  // against the cold, or after the bath
    void PaintRider() const;    // the trainer, if it has no number

    Vector2 Mirrored(Vector2 place) const { return {_isMirrored ? kCanvas.width - place.x : place.x, place.y}; }
    float Mirrored(float degrees) const { return _isMirrored ? -degrees : degrees; }

private:
    static Handle<SkeletonSlot> Slot(Skeleton& skeleton, SkeletonSlotsEnum slot)
    {
        return skeleton.FindSlot(std::string(NameOf(slot)));
    }
    void PaintPart(SkeletonSlotsEnum part, const std::string& pictures) const;

    Painter& _painter;
    Skeleton& _skeleton;
    std::string _colors;
    bool _isMirrored;
};
