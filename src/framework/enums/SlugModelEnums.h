#pragma once

// Names of the slugs' animations and parts, as their drawings have them.
enum class SlugAnimationClipEnum {
    birth,
    idle_017,
    idle_015,
    walk_vertical_01,
    rest,
    eating_start,
    eating_loop,
    touch_do,
    touch_nemui,
};

enum class RaceAnimationEnum { Run, Run_Goal };
enum class PaddockAnimationEnum { Idle = 1, Dappun, Zekkoutyou1, Zekkoutyou2, Koutyou1, Koutyou2, Hutyou };

enum class SkeletonSlotsEnum {
    Zekken,
    LeftEye,
    RightEye,
    LeftEyebrows,
    RightEyebrows,
    Nose,
    Mouth,
    Namekuji_Body,
    fake_shadow,
    None,
};

// The signs above a slug's head.
enum class EffectEnum { None, Joy, Angery, Sad, Happy, Cry, Worry, Inspiration, Sleepy, Sweat };
