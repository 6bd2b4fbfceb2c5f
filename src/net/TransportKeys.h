#pragma once

#include "store/cipher/AesCbc.h"

// What this installation shares with its server. Never logged.
namespace TransportKeys {
KeyBytes Reply();      // locks what the server answers
KeyBytes Salt();       // signs what it is sent
KeyBytes MasterData();
}
