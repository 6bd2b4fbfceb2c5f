/*
 * Lists the jockeys who can be hired, in the order chosen from a dropdown, above it all the three
 * most frequent riders. OnStart fills the options and watches the dropdown's value; each value
 * reported there becomes a SortEnum and builds the list anew. Hireable jockeys are gathered again
 * each time, so changed ticket counts are taken in.
 */
#include "raceflow/JockeyChangePresenter.h"

#include "data/UserItemModel.h"
#include "data/UserRaceRecordModel.h"
#include "framework/ExCollection.h"
#include "framework/state/GlobalValue.h"
#include "raceflow/JockeyListNodePresenter.h"
#include "store/master/MasterItemEntity.h"
#include "store/master/MasterJockeyModel.h"
#include "ui/FillList.h"

namespace {
const ComponentType<JockeyChangePresenter> kType;

using Jockeys = std::vector<Row<MasterJockeyEntity>>;

// Some jockeys only ride for a player who holds a contract with them.
Jockeys FindHireable()
{
    Jockeys jockeys = MasterJockeyModel::Get()->FindAll();
    std::erase_if(jockeys, [](const auto& jockey) {
        // A jockey outside the normal listing stays only if the player has at least one of the
        // jockey's items.
        return !jockey->IsNormalListing() && UserItemModel::Get()->FindAmountByJockeyId(jockey->Id()) <= 0;
    });
    return ExCollection::OrderBy(jockeys, &MasterJockeyEntity::Id);
}

Jockeys Sorted(const Jockeys& jockeys, SortEnum sort)
{
    const auto rides = [](const auto& jockey) { return UserRaceRecordModel::Get()->FindRideCountByJockeyId(jockey->Id()); };
    const auto cost = [](const auto& jockey) { return jockey->GetMasterItemEntity()->Cost(); };
    const auto tickets = [](const auto& jockey) { return UserItemModel::Get()->FindAmountByJockeyId(jockey->Id()); };
    switch (sort) {
    case SortEnum::JockeySort102: return ExCollection::OrderByDescending(jockeys, cost);
    case SortEnum::JockeySort103: return ExCollection::OrderBy(jockeys, cost);
    case SortEnum::JockeySort104: return ExCollection::OrderByDescending(jockeys, tickets);
    case SortEnum::JockeySort105: return ExCollection::OrderBy(jockeys, tickets);
    // JockeySort101, the first option, ends up here: most rides first.
    default: return ExCollection::OrderByDescending(jockeys, rides);
    }
}
}

void JockeyChangePresenter::OnStart()
{
    UserRacerInfoHeader->SetName(std::to_string(GlobalValue::selectedRacerId));
    ShowBest3Jockey();
    // The options must be added in the order of the enum, because the watch below turns an index
    // back into a sort by adding it to JockeySort101. Index 2 becomes JockeySort103, lowest cost
    // first.
    for (int sort = 101; sort <= 105; ++sort)
        JockeySort->options.push_back(ExSortEnum::JockeySortName(static_cast<SortEnum>(sort)));
    Watch(this, [this] { return JockeySort->value; }).Subscribe(this, [this](int option) {
        ShowJockeys(static_cast<SortEnum>(static_cast<int>(SortEnum::JockeySort101) + option));
    });
}

void JockeyChangePresenter::ShowBest3Jockey() const
{
    const auto riders = UserRaceRecordModel::Get()->FindTopRideJockeyIDList();
    for (std::size_t i = 0; i < JockeyValue.size(); ++i) {
        // There may be fewer riders than boxes, for instance before a first race; the boxes left
        // over are emptied.
        const bool isThere = i < riders.size();
        JockeyValue[i]->text = isThere ? MasterJockeyModel::Get()->FindById(riders[i].jockeyId)->NameTextToString() : "";
        JockeyCountValue[i]->text = isThere ? std::to_string(riders[i].count) + "回" : "";
    }
}

void JockeyChangePresenter::ShowJockeys(SortEnum sort) const
{
    FillList<JockeyListNodePresenter>(RaceJockeyListScrollView, Sorted(FindHireable(), sort));
    // Back to the start of the list, or a new order would open at the place to which the old one
    // was scrolled.
    RaceJockeyListScrollView->Content->SetAnchoredPosition({0, 0});
}
