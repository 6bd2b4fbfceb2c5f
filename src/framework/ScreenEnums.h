#pragma once

// Which layer lies above which.
enum class SortingOrderEnum { BackGround = -1, Basic = 10, Modal = 100, FadePlane = 32766, NowLoading };

// How the advisor's window looks: what lies behind it, and how it is answered.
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
