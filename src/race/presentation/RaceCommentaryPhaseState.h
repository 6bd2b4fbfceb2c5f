#pragma once

#include <string>

#include "race/presentation/RaceCommentaryPhaseStateProcessor.h"
#include "race/sim/GameRacerEntity.h"

// What the commentator says in one phase of the race, and what leads him to the next.
class RaceCommentaryPhaseState {
public:
    using Phase = RaceCommentaryPhaseEnum;
    struct Comment {
        std::string text;                      // may have several lines
        int faceId = 0;                        // 0 keeps the current face
        Row<GameRacerEntity> racer = nullptr;  // the subject: a camera may turn to it
    };

    virtual ~RaceCommentaryPhaseState() = default;

    void Initialize();  // called each time this phase begins
    bool IsCommentComplete() const { return _count >= MostComments(); }
    Comment GetComment();
    Phase GetNextPhase();  // called each frame; None to stay in this phase

protected:
    static constexpr int kEndless = 1'000'000;

    virtual Comment Say() = 0;
    virtual int MostComments() const { return 1; }
    virtual Phase Next() { return Phase::None; }  // not called before the first comment

    int Count() const { return _count; }                   // comments made in this phase
    bool HasJustSpoken() const { return _hasJustSpoken; }  // in this very frame
    double Seconds() const;                                // since this phase began

    static Row<GameRacerEntity> Leader();
    static float Gap(const Row<GameRacerEntity>& ahead, const Row<GameRacerEntity>& behind);

private:
    int _count = 0;
    bool _hasSpoken = false, _hasJustSpoken = false;
    double _begin = 0;
};
