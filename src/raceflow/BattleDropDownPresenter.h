#pragma once

#include "engine/ui/Button.h"
#include "framework/BasePresenter.h"
#include "ui/Choices.h"

// One of the lists of the form for a new battle; the master data fill that of the places and that of the distances.
// What is chosen counts when the player confirms it.
class BattleDropDownPresenter : public BasePresenter {
public:
    void OnStart() override;

private:
    void AddOption(int value, const std::string& label) const;

    FIELD(Handle<Choices>, Options);
    FIELD(Optional<Object>, Node);  // an option of a list that is filled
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
