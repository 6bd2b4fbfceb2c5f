#pragma once

#include <memory>

#include "store/cipher/Settings.h"

// The settings of the running game, from its persistent folder.
std::shared_ptr<const Settings> GameSettings();
