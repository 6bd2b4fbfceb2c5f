#pragma once

// Where a returning player continues. Stored on the server.
enum class GameStateEnum {
    NORMAL = 1,
    TUTORIAL_START = 9,
    TUTORIAL_PHASE0,
    TUTORIAL_PHASE1,
    TUTORIAL_PHASE2,
    TUTORIAL_PHASE2A,
    TUTORIAL_PHASE3,
    TUTORIAL_PHASE4,
    TUTORIAL_PHASE5,
    TUTORIAL_PHASE6,
    TUTORIAL_PHASE7,
    TUTORIAL_PHASE8,
    RACE_SELECT = 101,
    RACE_RESULT,
    ENDING,
};

// The same steps without TUTORIAL_PHASE2A, so the later phases have other numbers. Nothing uses them.
enum class UserActionTypeEnum {
    NORMAL = 1,
    TUTORIAL_START = 9,
    TUTORIAL_PHASE0,
    TUTORIAL_PHASE1,
    TUTORIAL_PHASE2,
    TUTORIAL_PHASE3,
    TUTORIAL_PHASE4,
    TUTORIAL_PHASE5,
    TUTORIAL_PHASE6,
    TUTORIAL_PHASE7,
    TUTORIAL_PHASE8,
    RACE_SELECT = 101,
    RACE_RESULT,
};
