#pragma once

// True once the leader is in the last block but one, or in the last block of a course without turns. The ranking strip
// and the map then leave the screen. So on each course, the end of the last bend is a short block of its own.
bool IsNearTheEnd();
