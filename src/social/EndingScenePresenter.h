#pragma once

#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "racer/SlugIconProperty.h"
#include "ways/MainView.h"

// One of the player's slugs in the audience. It watches the film, and sways to the song.
class EndingSpectatorPresenter : public BaseViewPresenter<MainView> {
public:
    void OnCreate() override;
    void Seat(const Row<UserRacerEntity>& slug);
    Routine TurnRound() const;  // to the player

private:
    FIELD(Handle<Image>, Back);
    FIELD(Handle<Object>, Front);
    FIELD(SlugIconProperty, SlugIcon);
};

// The ending: an open-air cinema shows pictures of the farm's great races, and the staff roll, while the song plays.
class EndingScenePresenter : public BaseViewPresenter<MainView> {
public:
    void OnCreate() override;

private:
    void SeatSpectators();
    Routine StartRoutine();
    void LoadScreenshots();
    void RollStaff();
    Routine ShowOpening() const;
    Routine Sing() const;
    void SetSubtitle(const std::string& text) const;
    void ShowSung(float part, float beats) const;
    Routine ShowPictures() const;
    static void Slide(Handle<Image> slot, const Sprite& picture, float from);
    Routine SayThanks() const;
    static Routine End();

    FIELD(Handle<Object>, RootGameObject, SubtitleMaskPanel, StaffRollPanel);
    FIELD(std::vector<Handle<Image>>, BgImageTexture);
    FIELD(std::vector<Handle<EndingSpectatorPresenter>>, Spectator);
    FIELD(Handle<CanvasGroup>, Night);
    FIELD(Handle<Image>, Trail, Foal, Drop);
    FIELD(Handle<Text>, SubtitleOpeningText, SubtitleTextBase, SubtitleTextColored);

    std::vector<Sprite> _textureList;  // saved at the finish of the player's G1 races
};

// One entry of the staff roll, on its way up.
class EndingSceneStaffRoleNodePresenter : public BaseViewPresenter<MainView> {
public:
    void Set(float time, const std::string& role, const std::vector<std::string>& name);
    void OnFrame() override;

private:
    FIELD(Handle<Text>, RoleText, NamesText);
};
