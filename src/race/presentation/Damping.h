#pragma once

// How cameras come to rest: the part of their way that is still left after this frame, of a movement that takes about
// `smoothTime` seconds. It keeps no speed, so a new goal never lets them swing past it.
float GapLeft(float smoothTime);
