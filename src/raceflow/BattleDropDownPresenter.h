#pragma once

#include "engine/ui/Button.h"
#include "framework/BasePresenter.h"
#include "ui/Choices.h"

// One of the lists of the form for a new battle. What is chosen counts when the player confirms it.
class BattleDropDownPresenter : public BasePresenter {
public:
    void OnStart() override;

protected:
    FIELD(Handle<Choices>, Options);
    FIELD(Handle<Button>, OkButton);
};

// The distances that are run at the chosen place.
class BattleDropDownDistancePresenter : public BattleDropDownPresenter {
public:
    void OnStart() override;

private:
    FIELD(Handle<Object>, Node);  // one of them
};

// When it starts: at one of the hours to come. It opens on the first of them.
class BattleDropDownTimePresenter : public BasePresenter {
public:
    void OnStart() override;

private:
    FIELD(Handle<Choices>, Hours, Minutes);
    FIELD(Handle<Button>, OkButton);
};
