#pragma once

// For smooth following: the part of a distance (0 to 1) that is left after this frame, at any frame rate. About a third
// is left after `seconds`.
float GapLeft(float seconds);
