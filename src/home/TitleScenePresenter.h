#pragma once

#include "engine/Value.h"
#include "engine/animation/Skeleton.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "ways/TutorialView.h"

// The title screen: starts the game, takes over a farm from another device, or quits.
class TitleScenePresenter : public BaseViewPresenter<TutorialView> {
public:
    void OnStart() override;

    void SetTitleBackGround3D(bool is3D);  // else a quiet ground, for the screens above it
    void RestoreTitle();                   // waits for the next tap

private:
    void OpeningEndAction(bool wasTouched);
    void InitializeTitle();
    void CoverTitle();

    // Started again whenever they end, also after an error.
    Routine StartRoutine();
    Routine BackUp();
    static void TellHowToMove();

    Routine EnterGame();
    Routine ComeBack(std::exception_ptr error);
    Routine WelcomeBeginner();
    Routine WelcomeStranger();
    RoutineOf<bool> LogIn();
    static Routine CompareCopies(Value copies);
    RoutineOf<bool> PrepareMasterData(std::string newMasterHash);
    Routine FetchContents();

    FIELD(Handle<Object>, TitleGameObject, OpeningGameObject, ThreeDGameObject, BackGroundGameObject);
    FIELD(Handle<Canvas>, TitleCanvas);
    FIELD(Handle<Button>, GameStartButton, ContinuationButton);
    FIELD(Handle<Text>, VersionText);
    FIELD(Handle<Skeleton>, slugSkeletonRenderer);
    FIELD(bool, isDebugUIEnabled);  // Scenes/Title_Scene.xml may say so in a build for developers

    Running _fadeIn;
};
