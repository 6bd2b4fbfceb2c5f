/*
 * Puts the player's slugs into the farm and the training camp and opens the shop and zoom screens.
 * Each spawn routine empties GameDataManager's SlugHudList, pairs racers with places and adds
 * their name plates to that list. StartHUDAnimation reads the same list, so it has something to
 * play only after a spawn. Both zoom functions go through one helper, which hides the
 * UserExtension panel and picks the canvas by racer class.
 */
#include "ways/MainView.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/Random.h"
#include "engine/animation/TweenAnimation.h"
#include "engine/space/BoxCollider.h"
#include "framework/enums/FarmEnums.h"
#include "framework/enums/RacerClassEnum.h"
#include "framework/state/GameDataManager.h"
#include "framework/text/Format.h"
#include "racer/WorldTag.h"
#include "ui/LevelManager2.h"

namespace {
constexpr const char* kAdult = "Slugs/Prefabs/FarmAdultSlug";
constexpr const char* kFoal = "Slugs/Prefabs/FarmFoalSlug";
constexpr int kGrownAge = 2;  // in years; a foal is drawn grown from then on

std::string ZoomPanelOf(RacerClassEnum racerClass)
{
    if (racerClass == RacerClassEnum::CHILD) return "FoalZoom";
    if (racerClass == RacerClassEnum::BROODMARE || racerClass == RacerClassEnum::SALE_BROODMARE) return "BroodmareZoom";
    return ExRacerClassEnum::IsRacer(racerClass) ? "RacerZoom" : "";
}

Handle<Object> CreateZoomPanel(const std::string& path, const UserRacerEntity& userRacer)
{
    // Done before the class is checked, so the extension panel is hidden even when no zoom panel
    // opens and the result is null.
    MainView::SetActiveUserExtensionUI(false);
    const std::string panel = ZoomPanelOf(userRacer.RacerClassType());
    if (panel.empty()) return nullptr;
    // For a foal, "UI/Canvas - Tutorial{0}" becomes "UI/Canvas - TutorialFoalZoom".
    const auto canvas = MainView::InstantiateRootObject(Format(path, {panel}));
    if (canvas) canvas->SetName("zoomui_" + std::to_string(userRacer.Id()));
    return canvas;
}

// So that no head hides another, mothers and foals look at each other, and racers look past each other.
bool LooksLeft(const UserRacerEntity& racer, bool isFlipSlug)
{
    // In a place with isFlipSlug false, a racer gives true != false and is turned, while a mother
    // or foal gives false and is not. A flipped place swaps both results.
    return ExRacerClassEnum::IsRacer(racer.RacerClassType()) != isFlipSlug;
}

void Place(const char* path, const UserRacerEntity& racer, const SlugPosition& place)
{
    const auto slug = MainView::Instantiate(path);
    slug->SetPosition(place.position);
    slug->SetName(std::to_string(racer.Id()));
    const auto plate = slug->FindDescendant("RacerInfo");
    // The plate goes into the list even when it is null, so whoever reads SlugHudList has to check
    // each entry.
    GameDataManager::Instance()->SlugHudList.push_back(plate);
    if (!LooksLeft(racer, place.isFlipSlug)) return;
    if (const auto body = slug->Find("AdultSlug")) body->SetEulerAngles({0, 180, 0});
    slug->Get<BoxCollider>()->hollow.x *= -1;  // the head is on the other side
    if (plate) plate->Get<WorldTag>()->above.x *= -1;
}

template <class PathOf>
void PlaceAll(const UserRacerModel::Racers& racers, const std::vector<SlugPosition>& places, PathOf pathOf)
{
    // Stops at the end of the shorter list: with five racers and three places the last two racers
    // are not drawn, and with two racers and three places one place stays empty.
    for (std::size_t i = 0; i < racers.size() && i < places.size(); ++i) Place(pathOf(*racers[i]), *racers[i], places[i]);
}

const char* AlwaysAdult(const UserRacerEntity&) { return kAdult; }
}

Handle<Object> MainView::CreateShopTopUI(bool canEqualObject)
{
    constexpr CanvasTemplate kShopTop{"Prefabs/UI/Canvas - ShopTop"};
    return canEqualObject ? InstantiateStackObject(kShopTop.path, false, true) : kShopTop();
}

Handle<Object> MainView::CreateZoomUI(const Row<UserRacerEntity>& userRacer)
{
    return CreateZoomPanel("Prefabs/UI/Canvas - {0}", *userRacer);
}

Handle<Object> MainView::CreateTutorialZoomUI(const Row<UserRacerEntity>& userRacer)
{
    return CreateZoomPanel("UI/Canvas - Tutorial{0}", *userRacer);
}

void MainView::SetActiveUserExtensionUI(bool active)
{
    const auto panel = LevelManager2::Instance()->RootObject()->FindDescendant("UserExtension");
    if (panel) panel->SetActive(active);
}

Routine MainView::SpawnFarmSlug()
{
    GameDataManager::Instance()->SlugHudList.clear();
    const auto racers = UserRacerModel::Get();
    const auto size = static_cast<GrasslandEnum>(UserModel::Player()->GrasslandId());
    PlaceAll(racers->FindAllBroodMare(), ExGrasslandEnum::GardenBroodMarePositionList(size), AlwaysAdult);
    // The age changes only the prefab: a foal of 1 is drawn as a foal and one of 2 as an adult,
    // but both stand in the foals' places.
    PlaceAll(racers->FindAllFoal(), ExGrasslandEnum::GardenFoalPositionList(size),
             [](const UserRacerEntity& foal) { return foal.Age() < kGrownAge ? kFoal : kAdult; });
    co_await NextFrame();
}

Routine MainView::SpawnTrainingCampSlug()
{
    // Both homes share this list, so plates left from the farm must go before those of the camp
    // are added.
    GameDataManager::Instance()->SlugHudList.clear();
    const auto size = static_cast<StableEnum>(UserModel::Player()->StableId());
    PlaceAll(UserRacerModel::Get()->FindAllRacer(), ExStableEnum::TrainingRacerPositionList(size), AlwaysAdult);
    co_await NextFrame();
}

Routine MainView::StartHUDAnimation()
{
    // Drawn once per run and waited before every entry, null ones included: with 0.4 the third
    // plate starts after about 1.2 seconds.
    const float delay = Random::Range(0.0f, 1.0f);
    // Walks over a copy, because a spawn may clear and refill the list during the waits, which
    // would break a loop over the list itself.
    for (const auto& plate : std::vector(GameDataManager::Instance()->SlugHudList)) {
        co_await Seconds(delay);
        if (!plate) continue;
        if (const auto movement = plate->GetFirstBelow<TweenAnimation>()) movement->Play();
    }
}
