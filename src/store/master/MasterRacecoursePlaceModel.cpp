/*
 * Turns the flags of a place into what a screen shows: a word for the way it turns, and a text
 * colour for each feature that it has or lacks.
 */
#include "store/master/MasterRacecoursePlaceModel.h"

#include "framework/GameConstants.h"

namespace {
using namespace GameConstants::String;

const char* TurnOf(bool isClockwise) { return isClockwise ? Right : Left; }
Color ColorOf(bool isThere) { return isThere ? Color::Rgb(0xfbe8ba) : Color::Rgb(0x9e8357); }
}

// Both parts are C strings, which + cannot join until one is a std::string.
std::string MasterRacecoursePlaceEntity::ClockwiseName() const { return std::string(TurnOf(isClockwise)) + "回り"; }
std::string MasterRacecoursePlaceEntity::NameWithTurn() const { return name + "(" + TurnOf(isClockwise) + ")"; }
Color MasterRacecoursePlaceEntity::SlopeTextColor() const { return ColorOf(hasSlopedStraight); }
Color MasterRacecoursePlaceEntity::TightTurnTextColor() const { return ColorOf(hasTightTurn); }
