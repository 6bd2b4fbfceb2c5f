#pragma once

#include "engine/draw/Sprite.h"

// The pictures of a face's parts, by the numbers that a slug has for them. One eyebrow serves both sides.
namespace AppearanceSprite {
inline Sprite Part(const char* name, int id) { return Sprite("Slugs/SlugFaceTexture/" + (name + std::to_string(id))); }

inline Sprite GetLeftEyeSprite(int eyeId) { return Part("left_eye_", eyeId); }
inline Sprite GetRightEyeSprite(int eyeId) { return Part("right_eye_", eyeId); }
inline Sprite GetLeftEyebrowSprite(int eyebrowId) { return Part("left_eyebrow_", eyebrowId); }
inline Sprite GetNoseSprite(int noseId) { return Part("nose_", noseId); }
inline Sprite GetMouthSprite(int mouthId) { return Part("mouth_", mouthId); }
}
