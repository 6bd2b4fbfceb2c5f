#pragma once

#include <string>

#include "engine/Handle.h"

class Object;

// A canvas that a view can open: `CreateFeed()` adds a copy of its template to a layer and returns it, or null if it is
// already open.
struct CanvasTemplate {
    enum Place {
        OnStack,       // hides the canvas below
        OnStackAlone,  // also hides the world's screens and the footer; going back shows the footer again if the canvas
                       // below had it
        OnStackBeside, // the canvas below stays visible
        InWorld,       // destroyed with the world
        AcrossWorlds,  // stays until the title
        Apart,         // outside all layers; each call opens another copy
    };

    const char* path;
    Place place = OnStack;
    const char* name = "";  // the canvas's name; by default the last part of its path

    Handle<Object> operator()() const;
    // Appends `subject` to the name, from which the canvas reads what to show: `CreateFriendInfo(userId)`
    Handle<Object> operator()(const std::string& subject) const;
    Handle<Object> operator()(int id) const { return (*this)(std::to_string(id)); }
};
