#pragma once

// How what follows another comes to rest: the part of its way that is still left after this frame, however long that
// took. After `seconds` it is a third.
float GapLeft(float seconds);
