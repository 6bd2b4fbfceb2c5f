/*
 * Constructs a ComponentType for PostEffect during static initialization, without any explicit
 * call.
 */
#include "engine/draw/PostEffect.h"

namespace {
const ComponentType<PostEffect> kType;
}
