#pragma once

#include <string>

// The id of the message in which the player's jockey comments on the race that is over.
std::string JockeyComment();
