/*
 * Moves the player between worlds: the routes fade out, load a scene where one is needed, build
 * the interface for it and fade in again. ClearAllUI has to come before the Create calls, or it
 * would remove what they made. The routes to the farm and the camp both end in ShowHome, which
 * starts either the check for too many slugs or the login bonus. Both are also handed to
 * SlugWorlds as callbacks.
 */
#include <algorithm>
#include <cctype>

#include "data/UserAccountModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/App.h"
#include "engine/Files.h"
#include "framework/AudioManager2.h"
#include "framework/GlobalValue.h"
#include "home/MainView.h"
#include "home/WorldLevelManager.h"
#include "net/AssetBundleManager.h"
#include "racer/SlugWorlds.h"
#include "racer/WorldCamera.h"
#include "store/master/MasterGrasslandModel.h"
#include "store/master/MasterStableModel.h"
#include "ui/ActionChecker.h"
#include "ui/Ask.h"
#include "ui/FadeManager.h"
#include "ui/LevelManager2.h"
#include "ui/LoadingManager.h"

// The way to the farm and to the training camp.
namespace {
constexpr float kFadeInSeconds = 0.2f;

// Of the world "World_Garden_Spring_Small_Scene": /contents/scenes/scene_garden_spring_small_scene
std::string BundlePath(const std::string& folder, const std::string& kind, std::string worldName)
{
    // The search goes on behind the inserted text, so it would end even if the kind itself
    // contained "World".
    for (std::size_t at = 0; (at = worldName.find("World", at)) != std::string::npos; at += kind.size())
        worldName.replace(at, 5, kind);
    // The parameter is unsigned because tolower is undefined for negative values, which a plain
    // char can have.
    std::ranges::transform(worldName, worldName.begin(), [](unsigned char letter) { return std::tolower(letter); });
    return Files::PersistentDataPath() + "/contents/" + folder + "/" + worldName;
}

const char* MusicOf(SeasonEnum season)
{
    switch (season) {
    case SeasonEnum::Summber: return "bgm_03";
    case SeasonEnum::Autumn: return "bgm_04";
    case SeasonEnum::Winter: return "bgm_05";
    default: return "bgm_02";
    }
}

// Negative while there is room: with a limit of 5, 3 slugs give -2 and 7 give 2. The size is cast
// before the subtraction to keep it signed.
int CountOver(const UserRacerModel::Racers& slugs, int limit) { return static_cast<int>(slugs.size()) - limit; }

// The constructor of this one object sets the callbacks during static initialization, so no other
// code has to call anything for it.
const struct Ways {
    Ways()
    {
        SlugWorlds::LoadGarden = [](const Row<UserRacerEntity>& racer) {
            WorldLevelManager::Instance()->ExecuteLoadGarden(racer, true, true, true, false);
        };
        SlugWorlds::LoadStable = [](const Row<UserRacerEntity>& racer) {
            WorldLevelManager::Instance()->ExecuteLoadTraining(racer, false);
        };
    }
} kWays;
}

Routine WorldLevelManager::LoadGardenRoutine(Racer zoomTargetRacer, bool hasFooter, bool hasHeader, bool hasCanvas,
                                             bool isSlugOver)
{
    LoadingManager::Instance()->Show(LoadingManager::ShowType::FadeParallel);
    co_await LeaveWorld();
    co_await LoadGardenWorld();
    LevelManager2::Instance()->ClearAllUI();
    co_await NextFrame();

    MainView::CreateGardenUI();
    MainView::CreateHomeFooterUI();
    MainView::CreateUserInfoHeader();
    MainView::CreateHomeScene();
    LevelManager2::SetActiveFooterUI(hasFooter);
    LevelManager2::SetActiveHeaderUI(hasHeader);
    LevelManager2::Instance()->SetActiveRootObjectCanvas(hasCanvas);
    co_await MainView::SpawnFarmSlug();
    co_await ShowHome(zoomTargetRacer, isSlugOver);
}

Routine WorldLevelManager::LoadTrainingRoutine(Racer zoomTargetRacer, bool isSlugOver)
{
    LoadingManager::Instance()->Show(LoadingManager::ShowType::FadeParallel);
    co_await LeaveWorld();
    co_await LoadTrainingWorld();
    LevelManager2::Instance()->ClearAllUI();
    co_await NextFrame();

    MainView::CreateTrainingCampUI();
    MainView::CreateHomeFooterUI();
    MainView::CreateUserInfoHeader();
    MainView::CreateHomeScene();
    LevelManager2::SetActiveFooterUI(true);
    LevelManager2::SetActiveHeaderUI(true);
    ActionChecker::UpdateCanActionFlag();
    co_await MainView::SpawnTrainingCampSlug();
    co_await ShowHome(zoomTargetRacer, isSlugOver);
}

// Uses the training world as a backdrop, without the camp's own screen or the footer. It does not
// pass through ShowHome, so neither the login bonus nor the check for too many slugs follows.
Routine WorldLevelManager::LoadFeedRoutine()
{
    co_await LeaveWorld();
    // This also sets the current scene to HomeTrainingRoom and picks the music, just as for the
    // camp.
    co_await LoadTrainingWorld();
    LevelManager2::Instance()->ClearAllUI();
    co_await NextFrame();

    MainView::CreateUserInfoHeader();
    LevelManager2::SetActiveHeaderUI(true);
    LevelManager2::SetActiveFooterUI(false);
    co_await MainView::SpawnTrainingCampSlug();
    MainView::CreateFeed();
    co_await NextFrame();
    if (const auto camera = WorldCamera::Find()) camera->SwitchMoveCamera();
    co_await Seconds(0.5);  // the camera has arrived
    LevelManager2::Instance()->ClearChildRootObject();
    FadeManager::Instance()->ExecuteFadeIn(kFadeInSeconds);
}

// Changes only the interface: no scene is loaded, so _currentSceneEnum keeps its value.
Routine WorldLevelManager::LoadLoadFeedEffectRoutine()
{
    co_await LeaveWorld();
    LevelManager2::Instance()->ClearAllUI();
    co_await NextFrame();

    MainView::CreateUserInfoHeader();
    LevelManager2::SetActiveHeaderUI(false);
    MainView::CreateFeedEffectResult();
    co_await NextFrame();
    FadeManager::Instance()->ExecuteFadeIn(kFadeInSeconds);
}

// Must run before LoadSceneAssetBundle, which overwrites the paths that name the old bundles. The
// fade is awaited first, so that the old world is out of sight when they are cleared.
Routine WorldLevelManager::LeaveWorld()
{
    co_await FadeManager::Instance()->ExecuteFadeOut();
    ClearAssetBundleNotT_G();
}

Routine WorldLevelManager::ShowHome(Racer zoomTargetRacer, bool isSlugOver)
{
    co_await MainView::StartHUDAnimation();
    // With a racer to zoom to, the fade is not awaited, and the camera moves while the picture
    // appears. Without a racer or a camera, the routine waits until the fade is over.
    if (zoomTargetRacer && WorldCamera::Find()) {
        GlobalValue::selectedRacerId = zoomTargetRacer->Id();
        WorldCamera::Find()->SwitchMoveCamera();
        FadeManager::Instance()->ExecuteFadeIn(kFadeInSeconds);
    } else {
        co_await FadeManager::Instance()->ExecuteFadeIn(kFadeInSeconds);
    }
    // Started, not awaited: loading ends here, while the dialogs may take as long as the player
    // likes.
    Start(isSlugOver ? SlugOverRoutine() : ShowLoginBonusRoutine());
}

// ---- The worlds

Routine WorldLevelManager::LoadGardenWorld()
{
    const auto owner = UserModel::Player();
    co_await LoadSceneAssetBundle(owner->WorldSeasonName());
    // Set after the scene has loaded; until then the field still names the previous place.
    _currentSceneEnum = ::CurrentSceneEnum::HomeGarden;
    GlobalValue::_beforePlace = GlobalValue::PlaceEnum::GrassLand;
    AudioManager2::Instance()->PlayBGM(MusicOf(owner->CurrentSeason()));
}

Routine WorldLevelManager::LoadTrainingWorld()
{
    const auto owner = UserModel::Player();
    // Asked before the load, which replaces the active scene.
    const bool comesFromVictory = App::Current().stage().ActiveSceneName().find("World_Victory") != std::string::npos;
    co_await LoadSceneAssetBundle(owner->WorldStableModelName());
    _currentSceneEnum = ::CurrentSceneEnum::HomeTrainingRoom;
    GlobalValue::_beforePlace = GlobalValue::PlaceEnum::TrainingRoom;
    if (comesFromVictory) co_return;  // its music goes on

    const auto size = static_cast<StableEnum>(owner->StableId());
    // Small and Middle share one piece of music; any other stable gets the second one.
    const bool isSmall = size == StableEnum::Small || size == StableEnum::Middle;
    AudioManager2::Instance()->PlayBGM(isSmall ? "bgm_06" : "bgm_07");
}

// What was downloaded for a world stands in for what came with the game.
Routine WorldLevelManager::LoadSceneAssetBundle(std::string loadWorldName)
{
    // Both paths are kept for ClearAssetBundleNotT_G, whether or not a file lies there.
    _sceneFilePath = BundlePath("scenes", "scene", loadWorldName);
    _ligthmapFilePath = BundlePath("lightmaps", "lightmap", loadWorldName);
    for (const std::string& path : {_ligthmapFilePath, _sceneFilePath})
        if (Files::Exists(path)) AssetBundleManager::LoadAssetBundle(path);
    co_await App::Current().stage().Load(loadWorldName);
}

void WorldLevelManager::ClearAssetBundleNotT_G()
{
    // The paths are empty until a first world is loaded. A bundle goes by what follows the last
    // slash: "/contents/scenes/scene_garden" gives "scene_garden".
    for (const std::string& path : {_sceneFilePath, _ligthmapFilePath})
        if (!path.empty()) AssetBundleManager::ClearAssetBundleNotT_G(path.substr(path.rfind('/') + 1));
}

// ---- What a home has to say

Routine WorldLevelManager::ShowLoginBonusRoutine()
{
    const auto owner = UserModel::Player();
    if (owner->IsGameStateTutorial()) co_return;
    const auto account = UserAccountModel::Get()->First();
    // Months count from 0, so this is the third month. With a fetus there is no bonus then, nor is
    // there one without an account.
    const bool isBirthDue = owner->InGameMonth() == 2 && UserRacerModel::Get()->ExsistFetus();
    if (isBirthDue || !account) co_return co_await NextFrame();

    // The bonus for days in a row comes before the total one: ids 3 and 5 show only the first, 0
    // and 5 the second, 0 and 0 none.
    const bool isInARow = account->LoginBonusContinuationId() >= 1;
    if (!isInARow && account->LoginBonusTotalId() < 1) co_return;
    LevelManager2::SetActiveEventSystem(false);
    co_await Seconds(1.2);
    // Input is back before the bonus is created, so that the player can tap it.
    LevelManager2::SetActiveEventSystem(true);
    if (isInARow) MainView::CreateContinuationLoginBonus();
    else MainView::CreateTotalLoginBonus();
}

// Checks broodmares, foals and racers in this order, and stops at the first group over its limit.
// With 7 broodmares and a limit of 5, it opens the screen for selling broodmares and reports 2;
// foals and racers are not looked at in that run.
Routine WorldLevelManager::SlugOverRoutine()
{
    const auto owner = UserModel::Player();
    const auto slugs = UserRacerModel::Get();
    const auto grassland = owner->MasterGrassland();
    GlobalValue::_selectGrassland = grassland->Id();
    LevelManager2::SetActiveFooterUI(false);
    LevelManager2::SetActiveHeaderUI(false);
    LevelManager2::Instance()->SetActiveRootObjectCanvas(false);

    const auto tell = [](const char* messageId, int over) { return TellUntilOk(messageId, {std::to_string(over)}); };
    if (const int over = CountOver(slugs->FindAllBroodMare(), grassland->BroodmareLimit()); over > 0) {
        MainView::CreateOverSellBroodMareUI();
        co_return co_await tell("10060107", over);
    }
    if (const int over = CountOver(slugs->FindAllFoal(), grassland->RacerLimit()); over > 0) {
        MainView::CreateOverSellFoalUI("", true);
        co_return co_await tell("10060107", over);
    }
    const auto stable = owner->MasterStable();
    // Reached only when broodmares and foals are within the limits of the grassland.
    GlobalValue::_selectStable = stable->Id();
    if (const int over = CountOver(slugs->FindAllRacer(), stable->RacerLimit()); over > 0) {
        MainView::CreateOverRetireRacerUI();
        co_await tell("10060108", over);
    }
}
