#pragma once

// The volume of a repeated sound that has been played `count` times before. It is full up to a count of `fullUntil`,
// then falls by `step` each time, down to silence.
float FadingVolume(int count, int fullUntil, float step);
