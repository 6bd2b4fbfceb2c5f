#pragma once

#include <string>

#include "race/presentation/RaceCommentaryPhaseStateProcessor.h"
#include "race/sim/GameRacerEntity.h"

// What the commentator says in one phase of the race, and what leads him to the next.
class RaceCommentaryPhaseState {
public:
    using Phase = RaceCommentaryPhaseEnum;
    struct Comment {
        std::string text;                      // in lines
        int faceId = 0;                        // 0 keeps the one that he has
        Row<GameRacerEntity> racer = nullptr;  // whom it is about: a camera may turn there
    };

    virtual ~RaceCommentaryPhaseState() = default;

    void Initialize();  // each time that he comes to this phase
    bool IsCommentComplete() const { return _count >= MostComments(); }
    Comment GetComment();
    Phase GetNextPhase();  // asked in each frame; None to stay

protected:
    static constexpr int kEndless = 1'000'000;

    virtual Comment Say() = 0;
    virtual int MostComments() const { return 1; }
    virtual Phase Next() { return Phase::None; }  // never before he has said something

    int Count() const { return _count; }                   // of what he has said in this phase
    bool HasJustSpoken() const { return _hasJustSpoken; }  // in this very frame
    double Seconds() const;                                // in this phase

    static Row<GameRacerEntity> Leader();
    static float Gap(const Row<GameRacerEntity>& ahead, const Row<GameRacerEntity>& behind);

private:
    int _count = 0;
    bool _hasSpoken = false, _hasJustSpoken = false;
    double _begin = 0;
};
