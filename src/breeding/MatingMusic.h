#pragma once

// Plays the music of a mating once, then that of the farm.
void PlayMatingMusic();
