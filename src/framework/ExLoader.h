#pragma once

#include <string>

#include "engine/Handle.h"

class Object;

// Makes objects of templates: "Prefabs/UI/Canvas - SystemWindow" becomes a "Canvas - SystemWindow".
namespace ExLoader {
Handle<Object> Instantiate(const std::string& path);  // throws when there is no such template
}
