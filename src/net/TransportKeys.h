#pragma once

#include "store/cipher/AesCbc.h"

// The keys that this installation shares with its server. Never log them.
namespace TransportKeys {
KeyBytes Reply();      // encrypts replies
KeyBytes Salt();       // signs requests
KeyBytes MasterData();
}
