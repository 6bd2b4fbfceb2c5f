#pragma once

// Whether the leader has come so far that strip and map make room for the finish: into the last but one block, or the
// last of a course without turns.
bool IsNearTheEnd();
