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
