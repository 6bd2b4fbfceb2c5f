#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "framework/BasePresenter.h"
#include "store/master/MasterMissionModel.h"

// A mission whose reward the player has had.
class MissionCompleteListNodePresenter : public BasePresenter {
public:
    void Show(const Row<MasterMissionEntity>& mission);

protected:
    FIELD(Handle<Text>, ConditionText);

private:
    FIELD(Handle<Image>, ItemIcon);
    FIELD(Handle<Text>, RewardQuantity, DescriptionValue);
};

// A mission that is not fulfilled yet, or whose reward waits.
class MissionReceiveListNodePresenter : public MissionCompleteListNodePresenter {
public:
    void Show(const Row<MasterMissionEntity>& mission);

    FIELD(Handle<Button>, ReceiveButton);

private:
    FIELD(Handle<Button>, ConditionButton);
    FIELD(Handle<Object>, ReceiveButtonBlock, Complete);
};
