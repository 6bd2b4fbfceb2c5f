/*
 * Moves the selection to the neighbouring slug when an arrow is tapped. Each tap builds the ring
 * of slugs anew from the player's data, finds the selected one in it and steps to the next,
 * wrapping round at both ends. If both live in the same world, only the camera moves; otherwise
 * the other world is loaded.
 */
#include "home/ChangeModelArrowCanvasPresenter.h"

#include <algorithm>

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/ui/Canvas.h"
#include "framework/enums/FarmEnums.h"
#include "framework/state/GlobalValue.h"
#include "framework/touch/ExCustomTrigger.h"
#include "racer/WorldCamera.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<ChangeModelArrowCanvasPresenter> kType;

struct Neighbour { int id; float x; bool isInStable; };
using Ring = std::vector<Neighbour>;

// Slugs without a place are not in the world: they are left out.
void Place(const UserRacerModel::Racers& racers, const std::vector<SlugPosition>& places, bool isInStable, Ring& ring)
{
    // Pairs slugs and places by index, up to the end of the shorter list.
    for (std::size_t i = 0; i < std::min(racers.size(), places.size()); ++i)
        ring.push_back({racers[i]->Id(), places[i].position.x, isInStable});
}

Ring AllNeighbours()
{
    const auto racers = UserRacerModel::Get();
    const auto owner = UserModel::Player();
    const auto grassland = static_cast<GrasslandEnum>(owner->GrasslandId());
    Ring ring;
    Place(racers->FindAllFoal(), ExGrasslandEnum::GardenFoalPositionList(grassland), false, ring);
    Place(racers->FindAllBroodMare(), ExGrasslandEnum::GardenBroodMarePositionList(grassland), false, ring);
    Place(racers->FindAllRacer(), ExStableEnum::TrainingRacerPositionList(owner->StableType()), true, ring);
    // Garden before stable, then by x: garden slugs at -3 and 2 and a stable slug at 1 stay in
    // that order. At equal x, foals keep their place before broodmares.
    std::ranges::stable_sort(ring, [](const Neighbour& a, const Neighbour& b) {
        return a.isInStable != b.isInStable ? b.isInStable : a.x < b.x;
    });
    return ring;
}
}

void ChangeModelArrowCanvasPresenter::OnCreate()
{
    ExCustomTrigger::OnClick(LeftButton).Subscribe(this, [this] { SwitchSlug(false); });
    ExCustomTrigger::OnClick(RightButton).Subscribe(this, [this] { SwitchSlug(true); });
}

void ChangeModelArrowCanvasPresenter::OnStart()
{
    const auto panel = Host()->Parent() ? Host()->Parent()->Get<Canvas>() : nullptr;
    // Without a parent that has a canvas there is nothing to follow, and the arrows keep their
    // state.
    if (!panel) return;
    Watch(this, [panel] { return panel->IsEnabled(); }).Subscribe(this, [this](bool isShown) {
        Host()->Get<Canvas>()->SetEnabled(isShown);
    });
}

void ChangeModelArrowCanvasPresenter::SwitchSlug(bool isRight)
{
    const Ring ring = AllNeighbours();
    const auto here = std::ranges::find(ring, GlobalValue::selectedRacerId, &Neighbour::id);
    // The selected slug may have no place in the world; then the arrows do nothing.
    if (here == ring.end()) return;

    // Going left is a step of size - 1, since an unsigned index cannot go below 0. In a ring of 5,
    // left from index 0 gives (0 + 4) % 5 = 4, the last.
    const std::size_t step = isRight ? 1 : ring.size() - 1;
    const Neighbour& next = ring[(static_cast<std::size_t>(here - ring.begin()) + step) % ring.size()];
    // Stored before the lookup below, which takes no id of its own.
    GlobalValue::selectedRacerId = next.id;
    if (next.isInStable == here->isInStable) return WorldCamera::Find()->SwitchMoveCamera();
    const auto worlds = WorldLevelManager::Instance();
    const auto racer = UserRacerModel::Get()->FindSelectRacerById();
    if (next.isInStable) worlds->ExecuteLoadTraining(racer);
    else worlds->ExecuteLoadGarden(racer);
}
