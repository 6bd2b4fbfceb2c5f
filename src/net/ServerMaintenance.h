#pragma once

#include "net/JsonClass.h"

namespace ServerMaintenance {
// The server's message during maintenance, with start and end. Throws ValueError if title or message is missing.
std::string ToString(const JsonClass& notice);
}
