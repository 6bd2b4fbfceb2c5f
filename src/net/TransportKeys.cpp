/*
 * Derives the reply and salt keys anew on each call from seeds in the settings, while the master
 * data key is stored ready-made.
 */
#include "net/TransportKeys.h"

#include "framework/GameSettings.h"

namespace {
KeyBytes KeyOf(std::uint64_t seed) { return KeyGenerator(seed, GameSettings()->keyScramble).Key(); }
}

KeyBytes TransportKeys::Reply() { return KeyOf(GameSettings()->RecvSeed); }
KeyBytes TransportKeys::Salt() { return KeyOf(GameSettings()->PostParameter0001); }
KeyBytes TransportKeys::MasterData() { return GameSettings()->masterDataKey; }
