/*
 * Builds a hometown's display text by appending a shared unit word to the stored name.
 */
#include "store/master/MasterHometownModel.h"

#include "framework/GameConstants.h"

std::string MasterHometownEntity::NameToString() const { return name + GameConstants::Unit::Hometown; }
