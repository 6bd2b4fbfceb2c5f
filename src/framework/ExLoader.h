#pragma once

#include <string>

#include "engine/Handle.h"

class Object;

// Clones a template: "Prefabs/UI/Canvas - SystemWindow" gives an object named "Canvas - SystemWindow".
namespace ExLoader {
Handle<Object> Instantiate(const std::string& path);  // throws when there is no such template
}
