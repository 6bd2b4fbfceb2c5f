#pragma once

#include <string>
#include <vector>

#include "engine/Object.h"

// The player's slugs that stand in the world, each named after its id.
namespace UserRacerGameObjectUtil {
Handle<Object> Get(const std::string& name);  // null if it is not there
std::vector<Handle<Object>> Get();
void Destory(const std::string& name);
}
