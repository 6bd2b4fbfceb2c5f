#pragma once

#include <string>

// What the player's jockey has to say of the race that is over: the id of his message.
std::string JockeyComment();
