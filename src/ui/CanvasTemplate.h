#pragma once

#include <string>

#include "engine/Handle.h"

class Object;

// A canvas that a view can open: `CreateFeed()` puts a copy of its template where it belongs and returns it, or none
// when it is open already.
struct CanvasTemplate {
    enum Place {
        OnStack,       // the canvas below is switched off
        OnStackAlone,  // the home's screens, too, and the footer: back brings it again, if the canvas below has no way
                       // back itself
        OnStackBeside, // the canvas below can still be seen
        InWorld,       // goes with the world
        AcrossWorlds,  // stays until the title
        Apart,         // outside all layers, as often as it is asked for
    };

    const char* path;
    Place place = OnStack;
    const char* name = "";  // if it is not called by the end of its path

    Handle<Object> operator()() const;
    // What it is about, at the end of its name: `CreateFriendInfo(userId)`
    Handle<Object> operator()(const std::string& subject) const;
    Handle<Object> operator()(int id) const { return (*this)(std::to_string(id)); }
};
