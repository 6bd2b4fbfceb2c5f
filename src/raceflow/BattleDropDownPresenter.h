#pragma once

#include "engine/ui/Button.h"
#include "framework/BasePresenter.h"
#include "ui/Choices.h"

// One of the lists of the form for a new battle. What is chosen counts when the player confirms it.
class BattleDropDownPresenter : public BasePresenter {
public:
    void OnStart() override;

private:
    void AddOption(int value, const std::string& label) const;

    FIELD(Handle<Choices>, Options);
    FIELD(Handle<Object>, Node);  // an option
    FIELD(Handle<Button>, OkButton);
};

// When it starts: at one of the hours to come. It opens on the first of them.
class BattleDropDownTimePresenter : public BasePresenter {
public:
    void OnStart() override;

private:
    FIELD(Handle<Choices>, Hours, Minutes);
    FIELD(Handle<Button>, OkButton);
};
