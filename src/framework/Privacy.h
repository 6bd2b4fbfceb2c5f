#pragma once

// Whether the player has opted out of sending usage data to companies. A change applies from the next start.
namespace PrivacySettings {
bool IsOptOut();
void SetOptOut(bool isOptOut);
}

namespace Privacy {
bool IsOptOut();  // as it was when the game began
}
