/*
 * Runs the mission screen, where the chosen tab and group decide which missions are listed.
 * Watches redraw the list and the badges when a choice or the missions change. A tap on a row's
 * button puts its mission into a subject, where ReceiveReward waits for it. After a good reply
 * only the stored status is changed, and the watches do the rest.
 */
#include "shop/MissionPresenter.h"

#include <tuple>

#include "data/GameUserMissionModel.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "store/master/MasterItemModel.h"
#include "ui/Ask.h"
#include "ui/FillList.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<MissionPresenter> kType;

// Counts the missions that are cleared but whose reward hasn't been received.
std::size_t CountRewards(int group)
{
    const auto open = MasterMissionModel::Get()->FindAllOf(static_cast<MissionGroupTypeEnum>(group), false);
    return MasterMissionModel::GetClearedMission(open).size();
}
}

void MissionPresenter::OnStart()
{
    GlobalValue::_beforeUi = GlobalValue::UiEnum::Mission;  // the trophy room leads back here
    ExCustomTrigger::OnClick(TorophyRoomButton).Subscribe(this, [] {
        WorldLevelManager::Instance()->ExecuteLoadExhibitionRoom();
    });
    Watch(this, [this] { return Tabs->chosen; }).Subscribe(this, [this] { Groups->chosen = 1; });
    // Separate from the watch below, so that the lists go back to the top for a new tab or group,
    // but keep their place when a reward is taken.
    Watch(this, [this] { return std::tuple(Tabs->chosen, Groups->chosen); }).Subscribe(this, [this] {
        for (const auto& list : {NoneReceive, Received}) list->Content->SetAnchoredPosition({0, 0});
    });
    // The tab is watched along with the missions, because both tabs may find the same, such as
    // nothing at all, and the lists must still be swapped.
    Watch(this, [this] { return std::tuple(Tabs->chosen, FindMissions()); }).Subscribe(this, [this] {
        ShowMissionList();
    });
    for (int group = 1; const auto& badge : RewardBadge) {
        // `group` is captured by value, since it counts on for the next badge. The tab of received
        // missions has nothing to collect, so its badges get 0.
        const auto waiting = [this, group] { return AreReceivedShown() ? 0 : CountRewards(group); };
        Watch(this, waiting).Subscribe(this, [badge](std::size_t count) { badge->Show(count); });
        ++group;
    }
    Repeat(this, [this] { return ReceiveReward(); });
}

MissionPresenter::Missions MissionPresenter::FindMissions() const
{
    const auto group = static_cast<MissionGroupTypeEnum>(Groups->chosen);
    const auto missions = MasterMissionModel::Get()->FindAllOf(group, AreReceivedShown());
    return AreReceivedShown() ? missions : MasterMissionModel::OrderByClearedAndNotClearedMission(missions);
}

void MissionPresenter::ShowMissionList()
{
    NoneReceive->Host()->SetActive(!AreReceivedShown());
    Received->Host()->SetActive(AreReceivedShown());
    if (AreReceivedShown()) {
        FillList<MissionCompleteListNodePresenter>(Received, FindMissions());
        return;
    }
    const auto missions = FindMissions();
    const auto lines = FillList<MissionReceiveListNodePresenter>(NoneReceive, missions);
    // Line i shows mission i, so both must come from the same vector. The handler takes a copy of
    // the mission, as the vector ends with this method.
    for (std::size_t i = 0; i < lines.size(); ++i)
        ExCustomTrigger::OnClick(lines[i]->ReceiveButton).Subscribe(this, [this, mission = missions[i]] {
            _taken.Next(mission);
        });
}

Routine MissionPresenter::ReceiveReward() const
{
    const auto taken = co_await _taken;
    const auto& mission = *taken;
    const auto reply = co_await HttpClient::CompleteMissionApi(mission->Id());
    if (!reply) co_return;
    GameUserMissionModel::Get()->UpdateMissionStatus(mission->Id(), MissionStatusEnum::Received);
    const auto reward = MasterItemModel::Get()->FindById(mission->RewardItemId());
    co_await TellInDialog(Format("{0}を受け取りボックスへ送りました", {reward->Name()}));
}
