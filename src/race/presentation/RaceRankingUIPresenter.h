#pragma once

#include "framework/BasePresenter.h"

class GameRacerEntity;

// The strip of little slugs that shows who runs where. It leaves before the last straight.
class RaceRankingUIPresenter : public BasePresenter {
public:
    void OnStart() override;

private:
    void CreateRacerIconPrefab(const GameRacerEntity& racer);
    float SlotOf(int racerId) const;
    void MoveRankingIcon(Handle<Object> icon, float x) const;
    void FlipIcons();
    Routine WaveRepeat();
    Routine WaveRoutine();
    Routine FadeOutRankingUI();

    FIELD(Handle<Object>, Icons, LeftDirectionIcon, RightDirectionIcon);

    std::vector<Handle<Object>> _icons;  // in the order of their numbers
    bool _isLeftDirection = true;
};
