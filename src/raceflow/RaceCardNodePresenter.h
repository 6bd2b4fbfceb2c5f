#pragma once

#include <string>
#include <vector>

#include "engine/Row.h"
#include "engine/ui/Box.h"
#include "engine/ui/Text.h"
#include "framework/BasePresenter.h"

class GameRacerEntity;

// One of the twelve on the race card.
class RaceCardNodePresenter : public BasePresenter {
public:
    void Show(const Row<GameRacerEntity>& racer);

private:
    void ShowAsOwn();
    void ShowGuess(const std::vector<std::string>& marks) const;

    FIELD(Handle<Box>, NumberImage);
    FIELD(Handle<Text>, NumberText, NameText, JockeyText, AttributeText, StyleText, OddsText);
    FIELD(std::vector<Handle<Text>>, GuessText);  // speed, stamina, spirit, acceleration
    FIELD(Handle<Object>, OwnGround);  // below the player's slug
    FIELD(Color, ownWords, bestMark, ownBestMark, noMark);
};
