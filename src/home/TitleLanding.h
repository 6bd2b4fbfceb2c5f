#pragma once

// Leads a returning player to where he has left the game.
namespace TitleLanding {
void ExecuteLogin();
void LandOnFarm();  // where the most urgent work is
}
