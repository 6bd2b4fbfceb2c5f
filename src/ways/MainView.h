#pragma once

#include "data/UserRacerEntity.h"
#include "ui/CommonView.h"

// Opens the screens of the two homes, the farm and the training camp, and puts the player's slugs into their worlds.
class MainView : public CommonView {
public:
    static constexpr CanvasTemplate
        CreateGardenUI{"Prefabs/UI/Canvas - Garden", InWorld},
        CreateTrainingCampUI{"Prefabs/UI/Canvas - TrainingCamp", InWorld},
        CreateGachaUI{"Prefabs/UI/Canvas - GachaTop"},
        CreateFriendTopUI{"Prefabs/UI/Canvas - Friend"},
        CreateMenuUI{"Prefabs/UI/Canvas - MenuTop"},
        CreateMissionUI{"Prefabs/UI/Canvas - Mission", OnStackAlone},
        CreateMailUI{"Prefabs/UI/Canvas - InBox", OnStackAlone},
        // What runs in the worlds of a farewell, of new energy and of the trophies
        CreateSlugRetire{"Prefabs/ForScene/Retire", Apart},
        CreateSlugSelling{"Prefabs/ForScene/Selling", Apart},
        CreateEnergyRecoveryScene{"Prefabs/ForScene/EnergyRecover", Apart},
        CreateTrophyRoomUI{"Prefabs/UI/Canvas - TrophyRoom", Apart};
    static Handle<Object> CreateShopTopUI(bool canEqualObject);

    // The panel of a slug that the camera has zoomed in on; null for a slug that is not shown in a home.
    static Handle<Object> CreateZoomUI(const Row<UserRacerEntity>& userRacer);
    static Handle<Object> CreateTutorialZoomUI(const Row<UserRacerEntity>& userRacer);
    static void SetActiveUserExtensionUI(bool active);

    // The player's slugs, as many as there are places.
    static Routine SpawnFarmSlug();
    static Routine SpawnTrainingCampSlug();
    static Routine StartHUDAnimation();  // their name plates, one after the other
};
