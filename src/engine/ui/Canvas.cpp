/*
 * Defines the ComponentType constants of the canvas and its companions.
 */
#include "engine/ui/Canvas.h"

namespace {
const ComponentType<Canvas> kType;
const ComponentType<CanvasGroup> kGroupType;
const ComponentType<Raycaster> kRaycasterType;
const ComponentType<Clip> kClipType;
}
