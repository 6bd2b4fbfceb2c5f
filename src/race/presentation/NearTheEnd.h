#pragma once

// True once the leader is in the last block but one, or in the last block of a course without turns. The ranking strip
// and the map then leave the screen.
bool IsNearTheEnd();
