#pragma once

#include <vector>

#include "engine/Subject.h"
#include "engine/ui/ScrollView.h"
#include "shop/MissionListNodePresenters.h"
#include "ui/Badge.h"
#include "ui/Choices.h"

// The missions, in four groups: those that can still be fulfilled, and those whose reward the player has had.
class MissionPresenter : public BasePresenter {
public:
    void OnStart() override;

private:
    using Missions = std::vector<Row<MasterMissionEntity>>;

    bool AreReceivedShown() const { return Tabs->chosen == 2; }
    Missions FindMissions() const;
    void ShowMissionList();
    Routine ReceiveReward() const;

    FIELD(Handle<Choices>, Tabs, Groups);
    FIELD(std::vector<Handle<Badge>>, RewardBadge);  // on each group, how many rewards wait in its list
    FIELD(Handle<ScrollView>, NoneReceive, Received);
    FIELD(Handle<Button>, TorophyRoomButton);

    Subject<Row<MasterMissionEntity>> _taken;  // whose reward is tapped
};
