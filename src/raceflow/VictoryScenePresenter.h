#pragma once

#include "engine/draw/World.h"
#include "framework/BaseViewPresenter.h"
#include "racer/GameRacerView.h"

// The winner's world: the slug tosses its jockey. Greater races have more decorations.
class VictoryScenePresenter : public BaseViewPresenter<GameRacerView> {
public:
    void OnStart() override;

private:
    void InitializeRacerAppearance() const;
    void Decorate() const;
    Routine Celebrate();

    FIELD(Handle<Object>, AdultSlug, Effect_Flash, Level_1, Level_2, Level_3, Places);
    FIELD(Handle<Standee>, Jockey, Cap);
};
