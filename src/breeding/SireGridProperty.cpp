/*
 * Fills a grid of sires and keeps it current by watching three things: the open tab, the sorted
 * list of sires and, where sires can be marked, the list of marked ids. Each watch calls the
 * method that redraws its part, so a tap that marks a sire only changes the global list and the
 * frames follow. The Type picks a row of kUses, which says what the first tab finds and where the
 * marks are kept. Initialize has to run first, because it sets the type and starts the watches.
 */
#include "breeding/SireGridProperty.h"

#include <algorithm>

#include "breeding/ProposeSire.h"
#include "breeding/SireIconPresenter.h"
#include "engine/TableOf.h"
#include "framework/AudioManager2.h"
#include "framework/GameConstants.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/Format.h"
#include "framework/text/StringUtil.h"
#include "framework/touch/ExCustomTrigger.h"
#include "ui/DrevaltValidation.h"
#include "ui/FillList.h"
#include "ways/EnergyRecoveryView.h"
#include "ways/TutorialView.h"

using namespace GameConstants::Value;

namespace {
const ComponentType<SireGridProperty> kType;

using Type = SireGridProperty::Type;
using Ids = std::vector<int>;
using Racers = UserRacerModel::Racers;

// `first` finds the sires of the first tab; `chosen` holds the ids of the marked ones, if they can be marked.
struct Use { Type key; Racers (UserRacerModel::*first)() const; Ids* chosen = nullptr; };
// A row without a third entry has a null list, which means that its sires cannot be marked.
constexpr auto kUses = TableOf<Use>({
    {Type::Breed, &UserRacerModel::FindAllSaleOrRentalSire},
    {Type::RecoverEnergy, &UserRacerModel::FindAllSaleSire},
    {Type::RecoverEnergyElements, &UserRacerModel::FindAllSaleSire,
     &GlobalValue::_energyRecoveryElementOrderHolderList},
    {Type::MenuSellSire, &UserRacerModel::FindAllSaleOrRentalSire, &GlobalValue::_selectedMenuSireList},
    {Type::TutorialBreed, &UserRacerModel::FindAllSaleOrRentalSire},
});

bool Contains(const Ids& ids, int id) { return std::ranges::find(ids, id) != ids.end(); }

// Unmarks a marked sire, or marks another one while there are fewer than MaxSireSelectable.
void Toggle(Ids& ids, int id)
{
    // Erasing comes first, so a marked sire can be unmarked even when the list is full. A tap on
    // an unmarked sire does nothing at the limit.
    if (std::erase(ids, id) == 0 && ids.size() < MaxSireSelectable) ids.push_back(id);
}
}

void SireGridProperty::Initialize(Type type)
{
    // Set before the watches start, because FindSires and ShowMarks look up their row by it.
    _type = type;
    Watch(this, [this] { return IsOwnTab(); }).Subscribe(this, [this] { OpenTab(); });
    Watch(this, [this] { return FindSires(); }).Subscribe(this, [this](const Racers& sires) { ShowSires(sires); });
    // The watch returns a copy of the list, so a change in its content can be noticed. The
    // captured pointer stays valid because the list is a static member.
    if (const Ids* chosen = kUses[type].chosen)
        Watch(this, [chosen] { return *chosen; }).Subscribe(this, [this] { ShowMarks(); });

    const auto click = [] { AudioManager2::Instance()->PlaySE("se_16"); };
    ExCustomTrigger::OnClick(SortButton, "").Subscribe(this, click);
    // The first value is the one the dropdown starts with, not a choice of the player, so it makes
    // no sound.
    Watch(this, [this] { return SortButton->value; }).Skip(1).Subscribe(this, click);
}

void SireGridProperty::HideSelectButtons() { Tabs->Host()->SetActive(false); }

Racers SireGridProperty::FindSires() const
{
    const auto all = UserRacerModel::Get();
    // The tab of raised sires is the same for each Type; only the first tab depends on the row in
    // kUses.
    Racers sires = IsOwnTab() ? all->FindAllProductSire() : (all.get()->*kUses[_type].first)();
    const auto isReceiver = [](const auto& sire) { return sire->Id() == GlobalValue::_selectEnergyRecoveryBaseSireId; };
    // The sire that receives the energy must not be offered as one of those given up for it.
    if (_type == Type::RecoverEnergyElements) std::erase_if(sires, isReceiver);
    return UserRacerModel::FindAllSortBy(sires, GetSortEnum());
}

// The player's own sires have fewer sort orders. If the current one is missing, the first is used.
void SireGridProperty::OpenTab()
{
    NoneGiven->SetActive(!IsOwnTab());
    NoneRaised->SetActive(IsOwnTab());
    SortButton->options = IsOwnTab() ? ExSireSlugSortEnum::OwnNameList() : ExSireSlugSortEnum::SoldNameList();
    if (SortButton->Option().empty()) SortButton->value = 0;
}

void SireGridProperty::ShowSires(const Racers& sires)
{
    for (const auto& icon : FillList<SireIconPresenter>(SireListScrollView, sires)) {
        ExCustomTrigger::OnClick(icon->SelectButton).Subscribe(this, [=, this] { Choose(icon->sire()); });
        if (_type == Type::TutorialBreed) continue;  // no details during the tutorial
        ExCustomTrigger::OnLongClick(icon->SelectButton).Subscribe(this, [icon] {
            CommonView::CreateSireDetail(icon->sire()->Id(), RaceRacerTypeEnum::PLAYER);
        });
    }
    // New icons carry no marks yet, and the watch on the marked ids does not run when only the
    // sires or their order change.
    ShowMarks();

    const bool isFull = sires.size() >= MaxSireCount;
    const std::string count = std::to_string(sires.size());
    const std::string shown = isFull ? StringUtil::Emphasize(count) : count;
    SireCountValue->text = Format("{0}/{1}", {shown, MaxSireCount});
    MaxImage->SetActive(isFull);
}

void SireGridProperty::ShowMarks()
{
    const Ids* chosen = kUses[_type].chosen;
    if (!chosen) return;
    for (const auto& icon : SireListScrollView->Host()->GetBelow<SireIconPresenter>())
        icon->SetSelected(Contains(*chosen, icon->sire()->Id()));
}

void SireGridProperty::Choose(const Row<UserRacerEntity>& sire)
{
    // Null for the types without marks, so only the cases whose row in kUses names a list may use
    // it.
    Ids* const chosen = kUses[_type].chosen;
    switch (_type) {
    case Type::Breed: Start(ProposeSire(sire->Id())); break;
    case Type::TutorialBreed: Start(ProposeSire(sire->Id(), TutorialView::CreateBreedConfirm)); break;
    case Type::RecoverEnergy:
        // Stored before the next view opens, because FindSires leaves out this id when the
        // elements are chosen.
        GlobalValue::_selectEnergyRecoveryBaseSireId = sire->Id();
        EnergyRecoveryView::CreateEnergySelectElementSire();
        break;
    // The energy is checked only when the tap would add a mark. Unmarking, or a tap while the list
    // is full, skips the check.
    case Type::RecoverEnergyElements:
        // OverMaxEnergy throws if this one would be too much, and the sire is not marked.
        if (!Contains(*chosen, sire->Id()) && chosen->size() < MaxSireSelectable)
            DrevaltValidation::OverMaxEnergy(sire);
        Toggle(*chosen, sire->Id());
        break;
    case Type::MenuSellSire: Toggle(*chosen, sire->Id()); break;
    }
}
