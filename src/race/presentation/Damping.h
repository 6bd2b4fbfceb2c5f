#pragma once

// How cameras come to rest: the part of their way that is still left after this frame, however long that took. After
// `seconds` it is a third.
float GapLeft(float seconds);
