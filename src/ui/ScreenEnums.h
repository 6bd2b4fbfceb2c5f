#pragma once

// The order of layers: the highest is on top.
enum class SortingOrderEnum { BackGround = -1, Basic = 10, Modal = 100, FadePlane = 32766, NowLoading };

// The advisor's window: what is behind it, and how the player answers.
enum class CommentaryWindowTypeEnum {
    WindowOnly,
    WindowOnlyWithoutSemitransPanel,
    WindowOnlyWithoutArrow,
    WindowOnlyWithTransPanelWithoutArrow,
    OkButton,
    OkButtonWithoutSemitransPanel,
    YesNoButton,
};

enum class CommentWindowTypeEnum { None, Training, Farm };
enum class ConfirmWindowTypeEnum { None, Training, Farm, Jockey };

// The panels about a slug, by the names of their objects.
enum class UserObjectNameEnum {
    UserBroodMareInfo1,
    UserBroodmareInfo2,
    UserFoalInfo1,
    UserFoalInfo2,
    UserFoalInfoHeader,
    UserRacerInfo1,
    UserRacerInfo2,
    UserRacerInfoHeader,
    UserSireInfo2,
    UserSireInfo3,
    UserSireInfo5,
};

enum class DebugUserRacerEnum {
    UpdateRacerSkill,
    MaxEnergy,
    MaxAllStatus,
    WinAllRaceCards,
    ForceActivateRacerSkill,
    ChangeDistanceId,
    ChangeMainParameter,
    ShowParameter,
};
