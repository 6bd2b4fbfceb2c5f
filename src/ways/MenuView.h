/*
 * Declares the canvas templates of the menu's screens, each a prefab path with an optional way of
 * stacking.
 */
#pragma once

#include "ui/CommonView.h"

// Opens the screens of the menu.
class MenuView : public CommonView {
public:
    // These are objects that are called like functions: naming one opens nothing, calling it opens
    // the screen. That also lets them be passed on as callbacks.
    static constexpr CanvasTemplate
        CreateMenuSellSireList{"Prefabs/UI/Canvas - MenuSellSireList", OnStackAlone},
        CreateMenuItemList{"Prefabs/UI/Canvas - UserItemList", OnStackAlone},
        CreateMenuOwnerInfo{"Prefabs/UI/Canvas - MenuOwnerInfo", OnStackAlone},
        CreateMenuChangeCrownName{"Prefabs/UI/Canvas - MenuChangeCrownName", OnStackAlone},
        CreateMenuChangeTopIcon{"Prefabs/UI/Canvas - MenuChangeTopIcon", OnStackAlone},
        CreateOption{"Prefabs/UI/Canvas - 9-8-1", OnStackAlone},
        CreateHelpAndOther{"Prefabs/UI/Canvas - HelpAndOther", OnStackAlone},
        CreateHelpTop{"Prefabs/UI/Canvas - HelpTop"},
        CreateOptOut{"Prefabs/UI/Canvas - 9-9-5"},
        CreateContactForm{"Prefabs/UI/Canvas - 9-9-4-4"},
        CreateConfirmContact{"Prefabs/UI/Canvas - 9-9-4-5"};
};
