#pragma once

#include "racer/WorldTag.h"

// The name over the head of a slug. In a crowd it gives way to those of nearer slugs, and stands above them.
class SlugTag : public WorldTag {
public:
    void OnLate() override;

private:
    bool IsNearer(const SlugTag& other) const;
    bool Touches(const SlugTag& other) const;
    Vector2 SizeOnScreen() const;
};
