/*
 * Brings the player to the garden or the training camp, or to a screen above the camp. EnterHome
 * leaves the old world, loads the new one and builds its screens; GoHome then adds the zoom, the
 * light and what the home has to say. LoadOverCamp takes similar steps for a single racer.
 * GlobalValue::selectedRacerId tells the screens which racer is meant, and the two bundle paths
 * are kept from loading until ClearAssetBundleNotT_G.
 */
#include <algorithm>
#include <cctype>

#include "data/UserAccountModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/App.h"
#include "engine/Files.h"
#include "framework/AudioManager2.h"
#include "framework/state/GlobalValue.h"
#include "net/AssetBundleManager.h"
#include "racer/WorldCamera.h"
#include "ui/DrevaltValidation.h"
#include "ui/LevelManager2.h"
#include "ui/LoadingManager.h"
#include "ways/MainView.h"
#include "ways/MenuView.h"
#include "ways/WorldLevelManager.h"

// The way to the farm and to the training camp.
namespace {
constexpr float kFlightSeconds = 0.5f;

// Of the world "World_Garden_Spring_Small_Scene": /contents/scenes/scene_garden_spring_small_scene
std::string BundlePath(const std::string& folder, const std::string& kind, std::string worldName)
{
    // With the prefix in place, the five letters replaced below are "World" in either case:
    // Garden_Spring becomes World_Garden_Spring and then scene_garden_spring.
    if (!worldName.starts_with("World")) worldName = "World_" + worldName;
    worldName.replace(0, 5, kind);
    // The letter is taken as unsigned, because tolower is undefined for negative values.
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

// Waits until the camera has arrived, before the world can be seen again.
Routine ZoomIn(Row<UserRacerEntity> racer)
{
    GlobalValue::selectedRacerId = racer->Id();
    // Without a camera, the half second passes all the same.
    if (const auto camera = WorldCamera::Find()) camera->SwitchMoveCamera();
    co_await Seconds(kFlightSeconds);
}
}

// ---- The homes

Routine WorldLevelManager::EnterGarden()
{
    return EnterHome(&WorldLevelManager::LoadGardenWorld, MainView::CreateGardenUI, &MainView::SpawnFarmSlug);
}

Routine WorldLevelManager::EnterTrainingCamp()
{
    return EnterHome(&WorldLevelManager::LoadTrainingWorld, MainView::CreateTrainingCampUI,
                     &MainView::SpawnTrainingCampSlug);
}

// Does not bring back the light: GoHome and ReturnFromLottery do so after they have added their
// own screens.
Routine WorldLevelManager::EnterHome(Routine (WorldLevelManager::*loadWorld)(), CanvasTemplate screen,
                                     Routine (*spawnSlugs)())
{
    LoadingManager::Instance()->Show(LoadingManager::ShowType::FadeParallel);
    co_await LeaveWorld();
    co_await (this->*loadWorld)();
    LevelManager2::Instance()->ClearAllUI();
    GlobalValue::selectedRacerId = 0;  // no slug is zoomed in on
    co_await NextFrame();

    screen();
    MainView::CreateHomeFooterUI();
    MainView::CreateUserInfoHeader();
    LevelManager2::SetActiveFooterUI(true);
    LevelManager2::SetActiveHeaderUI(true);
    co_await spawnSlugs();
    // Started, not awaited, so the caller can go on while the animation runs.
    Start(MainView::StartHUDAnimation());
}

Routine WorldLevelManager::GoHome(Routine enter, Racer zoomTargetRacer, bool isSlugOver)
{
    co_await std::move(enter);
    MainView::CreateHomeScene();  // not in EnterHome, which the tutorial uses, too
    if (zoomTargetRacer) co_await ZoomIn(zoomTargetRacer);
    co_await ComeToLight();
    // Only one of the two runs: with too many slugs, there is no login bonus on this visit.
    co_await (isSlugOver ? SlugOverRoutine() : ShowLoginBonusRoutine());
}

// Back to the screen that led to the lottery: the inbox for a ticket, else the choice of lotteries.
Routine WorldLevelManager::ReturnFromLottery()
{
    // Read and cleared in one step, or the next lottery without a ticket would lead back to the
    // inbox, too.
    const bool isTicket = std::exchange(GlobalValue::isTicketGacha, false);
    // The camp is entered only for a ticket used outside the garden scene; each other case leads
    // to the garden.
    co_await (isTicket && !GlobalValue::isGardenScene ? EnterTrainingCamp() : EnterGarden());
    LevelManager2::Instance()->SetActiveRootObjectCanvas(false);
    isTicket ? MainView::CreateMailUI() : MainView::CreateGachaUI();
    if (UserRacerModel::Get()->HasTooManySires()) MenuView::CreateMenuSellSireList();
    co_await ComeToLight();
}

// ---- Choices for one racer

Routine WorldLevelManager::LoadOverCamp(Racer racer, std::function<void()> openScreen)
{
    GlobalValue::selectedRacerId = racer->Id();  // the screen reads it when it opens
    co_await LeaveWorld();
    co_await LoadTrainingWorld();
    LevelManager2::Instance()->ClearAllUI();
    co_await NextFrame();

    MainView::CreateUserInfoHeader();
    LevelManager2::SetActiveHeaderUI(true);
    LevelManager2::SetActiveFooterUI(false);
    co_await MainView::SpawnTrainingCampSlug();
    openScreen();
    co_await NextFrame();
    co_await ZoomIn(racer);
    LevelManager2::Instance()->ClearChildRootObject();  // the panel that the zoom has opened
    ComeToLight();
}

void WorldLevelManager::ExecuteLoadFeed()
{
    Go(LoadOverCamp(UserRacerModel::Get()->FindSelectRacerById(), MainView::CreateFeed));
}

void WorldLevelManager::ExecuteLoadExhaustion(Racer zoomTargetRacer)
{
    // A null racer is ignored here, because LoadOverCamp reads its id at once.
    if (zoomTargetRacer) Go(LoadOverCamp(zoomTargetRacer, MainView::CreateExhaustion));
}

Routine WorldLevelManager::LoadFeedEffect()
{
    co_await LeaveWorld();
    LevelManager2::Instance()->ClearAllUI();
    co_await NextFrame();

    MainView::CreateUserInfoHeader();
    // The header is created but stays hidden while the result is seen.
    LevelManager2::SetActiveHeaderUI(false);
    MainView::CreateFeedEffectResult();
    co_await NextFrame();
    ComeToLight();
}

// ---- The worlds

Routine WorldLevelManager::LoadGardenWorld()
{
    const auto owner = UserModel::Player();
    co_await LoadSceneAssetBundle(owner->WorldSeasonName());
    // Set after the load, so that the place changes only once its world is there.
    _currentSceneEnum = ::CurrentSceneEnum::HomeGarden;
    GlobalValue::_beforePlace = GlobalValue::PlaceEnum::GrassLand;
    AudioManager2::Instance()->PlayBGM(MusicOf(owner->CurrentSeason()));
}

Routine WorldLevelManager::LoadTrainingWorld()
{
    // Asked before the load, which makes another world the active one.
    const bool comesFromVictory = App::Current().stage().ActiveSceneName().find("World_Victory") != std::string::npos;
    co_await LoadSceneAssetBundle(UserModel::Player()->WorldStableModelName());
    _currentSceneEnum = ::CurrentSceneEnum::HomeTrainingRoom;
    GlobalValue::_beforePlace = GlobalValue::PlaceEnum::TrainingRoom;
    if (!comesFromVictory) PlayCampMusic();  // else the current music goes on
}

void WorldLevelManager::PlayCampMusic()
{
    const StableEnum size = UserModel::Player()->StableType();
    // Small and middle stables share a tune; any other size gets bgm_07.
    const bool isSmall = size == StableEnum::Small || size == StableEnum::Middle;
    AudioManager2::Instance()->PlayBGM(isSmall ? "bgm_06" : "bgm_07");
}

// Downloaded bundles of a world replace the files that came with the game.
Routine WorldLevelManager::LoadSceneAssetBundle(std::string loadWorldName)
{
    // Both paths are stored even if no such file exists, so they tell which world was asked for,
    // not what was downloaded.
    _sceneFilePath = BundlePath("scenes", "scene", loadWorldName);
    _lightmapFilePath = BundlePath("lightmaps", "lightmap", loadWorldName);
    // The bundles have to be in memory before the stage loads the world by its name. A missing
    // file is skipped.
    for (const std::string& path : {_lightmapFilePath, _sceneFilePath})
        if (Files::Exists(path)) AssetBundleManager::LoadAssetBundle(path);
    co_await App::Current().stage().Load(loadWorldName);
}

void WorldLevelManager::ClearAssetBundleNotT_G()
{
    // The manager is given the bare file name: a path that ends in /scenes/scene_garden_spring
    // gives scene_garden_spring. Paths are empty until a first world is loaded.
    for (const std::string& path : {_sceneFilePath, _lightmapFilePath})
        if (!path.empty()) AssetBundleManager::ClearAssetBundleNotT_G(path.substr(path.rfind('/') + 1));
}

// ---- What a home has to say

Routine WorldLevelManager::ShowLoginBonusRoutine()
{
    const auto owner = UserModel::Player();
    if (owner->IsGameStateTutorial()) co_return;
    const auto account = UserAccountModel::Get()->First();
    // Past this line the account exists, which the ids below rely on.
    if (UserRacerModel::Get()->IsBirthDue() || !account) co_return co_await NextFrame();

    // The bonus for days in a row goes first: with ids 3 and 2, only that one opens, and the total
    // has to wait.
    const bool isInARow = account->LoginBonusContinuationId() >= 1;
    if (!isInARow && account->LoginBonusTotalId() < 1) co_return;
    // Keeps the player from touching anything during the wait. A return added before the matching
    // call below would leave the game without input.
    LevelManager2::SetActiveEventSystem(false);
    co_await Seconds(1.2);
    co_await Until([] { return !App::Current().stage().Find("NextMonth_Animation"); });
    LevelManager2::SetActiveEventSystem(true);
    if (isInARow) MainView::CreateContinuationLoginBonus();
    else MainView::CreateTotalLoginBonus();
}

Routine WorldLevelManager::SlugOverRoutine()
{
    LevelManager2::SetActiveFooterUI(false);
    LevelManager2::SetActiveHeaderUI(false);
    LevelManager2::Instance()->SetActiveRootObjectCanvas(false);

    // With too many slugs, each of these opens the screen to choose who leaves, and throws: the routine ends there.
    const auto owner = UserModel::Player();
    // The farm goes first; if it is too full, the throw skips the stable.
    DrevaltValidation::EnoughFarmCapacity(owner->MasterGrassland());
    DrevaltValidation::EnoughStableCapacity(owner->MasterStable());
    // Makes this function a coroutine. Without it, the checks would run as a plain call and throw
    // at the caller, before there is a routine to end.
    co_return;
}
