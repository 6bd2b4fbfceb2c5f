#pragma once

// The player may refuse that companies are told how he plays. A change counts from the next start of the game.
namespace PrivacySettings {
bool IsOptOut();
void SetOptOut(bool isOptOut);
}

namespace Privacy {
bool IsOptOut();  // as it was when the game began
}
