#pragma once

// How loud a sound is that is heard again and again: full at first, then less each time, down to silence. `count` is how
// often it was heard already.
float FadingVolume(int count, int fullUntil, float step);
