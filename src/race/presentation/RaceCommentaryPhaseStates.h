#pragma once

#include "race/presentation/RaceCommentaryPhaseState.h"

// The phases of the commentary, in the order of the race. Each has its words in a file of its own.

class RaceCommentaryPhase1State : public RaceCommentaryPhaseState {
    Comment Say() override;  // then he waits for the start
};

class RaceCommentaryPhase2State : public RaceCommentaryPhaseState {
    Comment Say() override;
    Phase Next() override;
};

class RaceCommentaryPhase3State : public RaceCommentaryPhaseState {
    Comment Say() override;
    Phase Next() override { return Phase::Phase4; }
};

class RaceCommentaryPhase4State : public RaceCommentaryPhaseState {
    Comment Say() override;
    Phase Next() override { return Phase::Phase5; }
};

class RaceCommentaryPhase5State : public RaceCommentaryPhaseState {
    Comment Say() override;
    Phase Next() override;

    bool _hasNamedLeader = false;  // in an earlier round through the field
};

class RaceCommentaryPhase6State : public RaceCommentaryPhaseState {
    Comment Say() override;
    int MostComments() const override { return 11; }  // all but the leader
    Phase Next() override;
};

class RaceCommentaryPhase7State : public RaceCommentaryPhaseState {
    Comment Say() override;
    Phase Next() override;
};

class RaceCommentaryPhase8State : public RaceCommentaryPhaseState {
    Comment Say() override;
    int MostComments() const override { return kEndless; }
    Phase Next() override;
};

class RaceCommentaryPhase9State : public RaceCommentaryPhaseState {
    Comment Say() override;
    int MostComments() const override { return kEndless; }
    Phase Next() override;
};

class RaceCommentaryPhase10State : public RaceCommentaryPhaseState {
    Comment Say() override;
    int MostComments() const override { return kEndless; }
    Phase Next() override;
};

class RaceCommentaryPhase11State : public RaceCommentaryPhaseState {
    Comment Say() override;
    Phase Next() override { return Phase::Phase12; }
};

class RaceCommentaryPhase12State : public RaceCommentaryPhaseState {
    Comment Say() override;
    int MostComments() const override { return kEndless; }
    Phase Next() override;
};

class RaceCommentaryPhase13State : public RaceCommentaryPhaseState {
    Comment Say() override;
    Phase Next() override { return Phase::Phase14; }
};

class RaceCommentaryPhase14State : public RaceCommentaryPhaseState {
    Comment Say() override;
    int MostComments() const override { return kEndless; }
    Phase Next() override;
};

class RaceCommentaryPhase15State : public RaceCommentaryPhaseState {
    Comment Say() override;
};

// Says nothing: its empty comments scroll the old lines out of the window.
class RaceCommentaryPhaseForceGoal : public RaceCommentaryPhaseState {
    Comment Say() override { return {}; }
    int MostComments() const override { return kEndless; }
};
