/*
 * Describes worlds as OtherWorld values, each holding a scene name, music, a callback that opens
 * the screen and a flag for the fade-in. LoadOtherWorld works through such a value: it darkens the
 * screen, clears the old UI, loads the scene, starts the music and then runs the callback. Most of
 * the worlds are constants, while those for rest and training are built on each call from its
 * argument.
 */
#include "engine/NameOf.h"
#include "engine/Random.h"
#include "engine/TableOf.h"
#include "framework/AudioManager2.h"
#include "ui/LevelManager2.h"
#include "ways/FarewellPresenter.h"
#include "ways/GachaView.h"
#include "ways/TrainingView.h"
#include "ways/WorldLevelManager.h"

// The worlds that the player passes through.
namespace {
struct RestWorld { ExhaustionRecoveryEnum key; SceneEnum world; const char* music; };
// ExecuteLoadRestWorld looks up its row by the recovery: Spa leads to the hot springs scene with
// bgm_12.
constexpr auto kRestWorlds = TableOf<RestWorld>({
    {ExhaustionRecoveryEnum::None, SceneEnum::None, ""},
    {ExhaustionRecoveryEnum::RestOneMonth, SceneEnum::World_Rest_One_Month_Scene, "bgm_10"},
    {ExhaustionRecoveryEnum::RestTwoMonth, SceneEnum::World_Rest_Two_Months_Scene, "bgm_11"},
    {ExhaustionRecoveryEnum::Spa, SceneEnum::World_Rest_Hot_Springs_Scene, "bgm_12"},
});

// A foal can be heard before it is seen.
Routine Cry()
{
    co_await Seconds(Random::Range(1.0f, 3.0f));
    AudioManager2::Instance()->PlaySE("se_11");
}

using WayBack = void (FarewellPresenter::*)();
// Builds one farewell world for either way home. The callback opens the scene and calls the given
// setter on its FarewellPresenter, so the same prefab can lead back to the garden or to training.
// The lambda copies the template and the setter, because it runs after this function has returned.
WorldLevelManager::OtherWorld Farewell(SceneEnum world, const CanvasTemplate& scene, WayBack setWayBack)
{
    return {NameOf(world), "", [=] { (scene()->Get<FarewellPresenter>().get()->*setWayBack)(); }, false};
}

using World = WorldLevelManager::OtherWorld;
using enum SceneEnum;
}

// The callback only starts Cry and returns, so LoadOtherWorld goes on without waiting the one to
// three seconds before the sound.
const World WorldLevelManager::ExecuteLoadBirthWorld{
    NameOf(World_Birth_Scene), "bgm_27", [] { Instance()->Start(Cry()); }};
const World WorldLevelManager::ExecuteLoadGachaWorld{NameOf(World_Kuji_Scene), "", GachaView::CreateGachaView};
const World WorldLevelManager::ExecuteLoadEnergyRecoveryWorld{
    NameOf(World_Energy_Recover_Scene), "", MainView::CreateEnergyRecoveryScene};
const World WorldLevelManager::ExecuteLoadExhibitionRoom{
    NameOf(World_Trophy_Room_Scene), "", MainView::CreateTrophyRoomUI};
const World WorldLevelManager::ExecuteLoadEndingWorld{NameOf(World_Ending), "", [] {}};

const World WorldLevelManager::ExecuteLoadRetireWorldReturnToGarden =
    Farewell(World_Release_Scene, MainView::CreateSlugRetire, &FarewellPresenter::SetReturnToGarden);
const World WorldLevelManager::ExecuteLoadRetireWorldReturnToTraining =
    Farewell(World_Release_Scene, MainView::CreateSlugRetire, &FarewellPresenter::SetReturnToTraining);
const World WorldLevelManager::ExecuteLoadSellingWorldReturnToGarden =
    Farewell(World_Selling_Scene, MainView::CreateSlugSelling, &FarewellPresenter::SetReturnToGarden);
const World WorldLevelManager::ExecuteLoadSellingWorldReturnToTraining =
    Farewell(World_Selling_Scene, MainView::CreateSlugSelling, &FarewellPresenter::SetReturnToTraining);

void WorldLevelManager::ExecuteLoadRestWorld(ExhaustionRecoveryEnum recovery)
{
    const auto& [key, world, music] = kRestWorlds[recovery];
    OtherWorld{NameOf(world), music, MainView::CreateExhaustionEffectResult, false}();
}

void WorldLevelManager::ExecuteLoadTrainingAnimation(TrainingCourseMaterialEnum course)
{
    OtherWorld{TrainingView::TrainingAnimationName(course), "", [] {}}();
}

// What stands in the world may open screens of its own, so the old ones go first.
Routine WorldLevelManager::LoadOtherWorld(OtherWorld world)
{
    // The screen must be dark before the UI is cleared and the scene replaced, or the player would
    // watch the old world come apart.
    co_await LeaveWorld();
    LevelManager2::Instance()->ClearAllUI();
    LevelManager2::SetActiveHeaderUI(false);
    LevelManager2::SetActiveFooterUI(false);
    co_await LoadSceneAssetBundle(world.scene);
    _currentSceneEnum = ::CurrentSceneEnum::Other;
    // With an empty name this routine leaves the music as it is.
    if (!world.music.empty()) AudioManager2::Instance()->PlayBGM(world.music);
    world.openScreen();
    // Farewells and rests pass false, so for them this routine ends without a fade-in of its own.
    if (world.fadesIn) co_await ComeToLight();
}
