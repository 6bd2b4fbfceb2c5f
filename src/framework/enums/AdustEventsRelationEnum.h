#pragma once

// What an event reported to the attribution service is about.
enum class AdustEventsRelationEnum { Gem = 1, Gacha, GameTime };
