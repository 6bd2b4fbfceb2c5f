/*
 * Gives Backdrop its ComponentType object, a constant private to this source file.
 */
#include "engine/draw/Backdrop.h"

namespace {
const ComponentType<Backdrop> kType;
}
