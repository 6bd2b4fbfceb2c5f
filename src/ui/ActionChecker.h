#pragma once

// Whether anything is left to do in this month of the game.
namespace ActionChecker {
bool CanPregnancy();    // a broodmare can still be mated
bool CanStable();       // a foal is old enough for the training camp
bool CanRacerAction();  // a slug has not raced, or not trained
bool CanAction();
void UpdateCanActionFlag();  // for the button that ends the month
}
