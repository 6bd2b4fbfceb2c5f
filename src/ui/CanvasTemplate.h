#pragma once

#include "engine/Handle.h"

class Object;

// A canvas that a view can open: `CreateFeed()` puts a copy of its template where it belongs and returns it, or none
// when it is open already.
struct CanvasTemplate {
    enum Place {
        OnStack,       // the canvas below is switched off
        OnStackAlone,  // the same, and the footer too: back brings it again, if the canvas below has no way back itself
        OnStackBeside, // the canvas below can still be seen
        InWorld,       // goes with the world
        AcrossWorlds,  // stays until the title
        Apart,         // outside all layers, as often as it is asked for
    };

    const char* path;
    Place place = OnStack;

    Handle<Object> operator()() const;
};
