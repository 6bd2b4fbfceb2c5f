#pragma once

#include <string>

#include "engine/draw/Painter.h"
#include "framework/BaseView.h"
#include "framework/enums/RaceRacerTypeEnum.h"
#include "ui/AlertDialog.h"
#include "ui/CanvasTemplate.h"

// Opens the canvases that many screens share. The views of the other families derive from it and add their own.
class CommonView : public BaseView {
public:
    using enum CanvasTemplate::Place;

    // Create a copy of a template, named after the last part of its path. Return null if the layer already has an
    // object of that name. A missing template throws.
    static Handle<Object> Instantiate(const std::string& path);
    static Handle<Object> InstantiateRootObject(const std::string& path);
    static Handle<Object> InstantiateRootObjectDontDestroy(const std::string& path);
    static Handle<Object> InstantiateStackObject(const std::string& path, bool lastCanvasEnbaled, bool canEqualObject);
    // Sets the name of a panel on the canvas. The panel reads from its name which racer to show.
    static void SetRacer(Handle<Object> canvas, const char* panel, int racerId, RaceRacerTypeEnum raceRacerType);

    // ---- Canvases that are opened by a single call
    static constexpr CanvasTemplate
        // The frame of the home screens
        CreateUserInfoHeader{"Prefabs/UI/Canvas - HeaderUI", AcrossWorlds},
        CreateHomeFooterUI{"Prefabs/UI/Canvas - FooterUI", AcrossWorlds},
        CreateHomeScene{"Prefabs/ForScene/Home", AcrossWorlds},
        // Care, and too many slugs
        CreateFeed{"Prefabs/UI/Canvas - Feed"},
        CreateExhaustion{"Prefabs/UI/Canvas - Exhaustion", OnStackAlone},
        CreateExhaustionHotSpring{"Prefabs/UI/Canvas - ExhaustionHotSpring"},
        CreateOverSellSlugUI{"Prefabs/UI/Canvas - OverSellSlug", OnStackAlone},
        CreateOverSellBroodMareUI{"Prefabs/UI/Canvas - OverSellBroodMare", OnStackAlone},
        CreateOverRetireRacerUI{"Prefabs/UI/Canvas - OverRetireRacer", OnStackAlone},
        // The player's own name, codes and gifts
        CreateMailReceiveRacerName{"Prefabs/UI/Canvas - MailReceiveRacerName", OnStackAlone},  // with the slug's id
        CreateCrownName{"Prefabs/UI/Canvas - MenuChangeCrownName", OnStackAlone},
        CanvasContinuation{"Prefabs/UI/Canvas - Continuation", OnStackAlone},
        CanvasBackUp{"Prefabs/UI/Canvas - BackUp", OnStackAlone},
        CreateContinuationLoginBonus{"Prefabs/UI/Canvas - LoginContinuationBonus"},
        CreateTotalLoginBonus{"Prefabs/UI/Canvas - LoginTotalBonus"},
        CreateSoundTestWindow{"Prefabs/UI/Canvas - SoundTest", OnStackAlone},
        // Battles: choose a racer for a place in the team, its details, and its next battle
        CreateBattleRegisterSlug{"Prefabs/UI/Canvas - BattleRegisterSlug", OnStackAlone, "register_"},
        CreateBattleSlugDetail{"Prefabs/UI/Canvas - BattleSlugDetail", OnStackAlone},
        CreateBattleMain{"Prefabs/UI/Canvas - BattleMain", OnStackAlone, "battle_"},
        // The lists of the form for a new battle, which stays visible under them
        CreateBattleAgeDropDown{"Prefabs/Window/Canvas - BattleAgeDropDown", OnStackBeside},
        CreateBattleSexDropDown{"Prefabs/Window/Canvas - BattleSexDropDown", OnStackBeside},
        CreateBattleRankDropDown{"Prefabs/Window/Canvas - BattleRankDropDown", OnStackBeside},
        CreateBattleColorDropDown{"Prefabs/Window/Canvas - BattleColorDropDown", OnStackBeside},
        CreateBattleConditionDropDown{"Prefabs/Window/Canvas - BattleConditionDropDown", OnStackBeside},
        CreateBattleJockeyDropDown{"Prefabs/Window/Canvas - BattleJockeyDropDown", OnStackBeside},
        CreateBattlePlaceDropDown{"Prefabs/Window/Canvas - BattleRacecoursePlaceDropDown", OnStackBeside},
        CreateBattleDistanceDropDown{"Prefabs/Window/Canvas - BattleRacecourseDistanceDropDown", OnStackBeside},
        CreateBattleTimeDropDown{"Prefabs/Window/Canvas - BattleTimeDropDown", OnStackBeside},
        CreateBattleWeatherDropDown{"Prefabs/Window/Canvas - BattleWeatherDropDown", OnStackBeside},
        // Over everything else
        CreateCommentaryWindow{"Prefabs/Window/Canvas - CommentaryWindow", Apart},
        CreateDownloadWindow{"Prefabs/UI/Canvas - DownloadWindow", Apart},
        CreateConfirmApDrink{"Prefabs/UI/Canvas - ConfirmApDrink", Apart},
        CreateNextMonthAnimation{"Prefabs/UI/NextMonth_Animation", Apart},
        CreateClassUpAnimation{"Prefabs/Effects/Canvas - ClassUpEffect", Apart};

    // ---- Messages and questions
    static Handle<AlertDialog> CreateSystemWindow(const std::string& message, bool activeOkButton,
                                                  HorizontalAlign anchor = HorizontalAlign::Center);
    static Handle<Button> CreateErrorWindow(const std::string& message);
    static Handle<Button> CreateErrorWindowReLoadTitle(const std::string& message);
    static void CreateToast(const std::string& msg);

    // ---- All about one slug
    static Handle<Object> CreateBroodmareDetail(int userRacerId, RaceRacerTypeEnum raceRacerType);
    static Handle<Object> CreateFoalDetail(int userRacerId, RaceRacerTypeEnum raceRacerType);
    static Handle<Object> CreateRacerDetail(int userRacerId, RaceRacerTypeEnum raceRacerType,
                                            bool isEnableRetireButton);
    static Handle<Object> CreateSireDetail(int userRacerId, RaceRacerTypeEnum raceRacerType);
    static void CreatePedigree(int userRacerId, RaceRacerTypeEnum raceRacerType);
    static void CreatePedigree();  // of one that is not born yet

    // ---- Others
    static void CreateFeedEffectResult();
    static void CreateExhaustionEffectResult();
    static Handle<Button> CreateEnergyRecovery();  // its back button
    static void CreateOverSellFoalUI(const std::string& name, bool enableBackButtonPresenter);
    static void CreateGeneralWebView(const std::string& url);
    static void CreateNewsWebView(const std::string& url);
    static void CreateDummyUI();  // an empty canvas that hides those below
    static Handle<Object> GetEnoughActivePointBinder();  // runs the routine that offers a drink

    static void ShowSlugHud(bool isActive);  // the name plates of the slugs

    // ---- Battles
    static Handle<Object> CreateBattleSelectSlug();  // the places in the team
    static void CreateBattleEntryWindow();           // where one waits for the others
    static void CreateBattleWindow();                // the field
};
