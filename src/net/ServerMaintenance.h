#pragma once

#include "net/JsonClass.h"

namespace ServerMaintenance {
// What the server says while it is being looked after, with the times of it. Throws ValueError when it says nothing.
std::string ToString(const JsonClass& notice);
}
