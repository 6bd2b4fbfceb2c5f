#pragma once

namespace LocalData {
// Forgets the player: tables, notes and the versions of bundles. The options are as on a new device then.
void DeleteAll();
}
