#pragma once

#include <string>

#include "framework/enums/RarityEnum.h"

// What the adviser says of a newborn foal, by its talent: the id of the message.
std::string RarityMessage(RarityEnum rarity);
