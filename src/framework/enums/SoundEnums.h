#pragma once

// The clips of the music and of the sound effects: a member's name is the clip's.
enum class BGMEnum {
    bgm_01, bgm_02, bgm_03, bgm_04, bgm_05, bgm_06, bgm_07, bgm_08, bgm_09, bgm_10, bgm_11, bgm_12, bgm_13, bgm_14,
    bgm_15, bgm_16, bgm_17, bgm_18, bgm_19, bgm_20, bgm_21, bgm_24, bgm_25, bgm_26, bgm_27, bgm_28, bgm_29, bgm_30,
    bgm_31, bgm_32, bgm_33, bgm_35, bgm_36, bgm_37, bgm_38, bgm_39,
};

enum class SeEnum {
    se_01, se_02, se_03, se_04, se_05, se_06, se_07, se_08, se_09, se_10, se_11, se_12, se_13, se_14, se_15, se_16,
    se_17, se_18, se_19, se_20, se_21, se_22, se_23, se_24, se_25, se_26, se_27, se_28, se_29, se_30, se_31, se_32,
    se_33, se_34, se_35, se_36, se_37, se_38, se_39, se_40, se_41, se_42, se_43, se_44,
};
