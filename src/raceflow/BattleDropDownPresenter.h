#pragma once

#include "engine/ui/Button.h"
#include "framework/BasePresenter.h"
#include "ui/Choices.h"

// One of the lists of the form for a new battle. The choice takes effect when the player confirms it.
class BattleDropDownPresenter : public BasePresenter {
public:
    void OnStart() override;

private:
    void AddOption(int value, const std::string& label) const;

    FIELD(Handle<Choices>, Options);
    FIELD(Handle<Object>, Node);  // the template of an option
    FIELD(Handle<Button>, OkButton);
};

// The list for the starting time: one of the coming hours, of which the first is preselected, and its minutes.
class BattleDropDownTimePresenter : public BasePresenter {
public:
    void OnStart() override;

private:
    FIELD(Handle<Choices>, Hours, Minutes);
    FIELD(Handle<Button>, OkButton);
};
