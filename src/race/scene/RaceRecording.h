#pragma once

class MasterRaceCardEntity;

// The race as a video, if the player wants one.
namespace RaceRecording {
void Start();
void Stop(const MasterRaceCardEntity& card);  // and offers it to be shared
}
