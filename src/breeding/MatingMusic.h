#pragma once

// Accompanies a mating, and then gives the farm its own music back.
void PlayMatingMusic();
