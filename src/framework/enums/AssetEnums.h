/*
 * Lists the categories of downloaded assets and the files for the tutorial as plain enums. No
 * member sets its value, so each one's number is its place in the list, and a member put in the
 * middle shifts all that follow.
 */
#pragma once

// The folders of the asset server.
enum class AssetVersionCategoryType { none, scenes, raceTitles, lightmaps, banners, audios, itemTextures, masterData };
// Separate from the categories above: audio is 0 here, while audios is 5 there, so a cast from one
// to the other gives a wrong category.
enum class DownloadCategoryEnum { audio };

// The files that a new player needs for the tutorial.
enum class TutorialAssetBundleFilesEnum {
    // The numbers in the names have gaps and are not the values: bgm_02 is 0, bgm_06 is 1.
    bgm_02, bgm_06, bgm_14, bgm_15, bgm_18, bgm_21, bgm_24, bgm_26, bgm_29, bgm_30, bgm_31, bgm_32, bgm_33, bgm_35,
    // The values run on from the music, so se_01 is 14.
    se_01, se_02, se_03, se_04, se_05, se_06, se_07, se_08, se_18, se_19, se_20, se_21, se_22, se_23, se_24, se_25,
    se_27, se_28, se_29, se_30, se_31, se_34, se_35, se_36, se_37, se_38, se_40, se_41, se_42, se_43, se_44,
    banner_gacha_3, banner_gacha_4, lightmap_garden_spring_small_scene, lightmap_kuji_scene, lightmap_racecourse_4_1,
    lightmap_racecourse_4_2, lightmap_racecourse_4_3, lightmap_training_sewer_scene, lightmap_victory_cloudy_scene,
    lightmap_victory_rainy_scene, lightmap_victory_sunny_scene, racetitle_, racetitle_normal,
    // Each scene here has a lightmap of the same name in the list, except scene_mating_scene. The
    // two can stand far apart, as for the paddocks, so look through the whole list when adding or
    // removing a scene.
    scene_garden_spring_small_scene, scene_kuji_scene, scene_mating_scene, scene_paddock_cloudy, scene_paddock_rainy,
    scene_paddock_sunny, scene_racecourse_4_1, scene_racecourse_4_2, scene_racecourse_4_3,
    scene_training_room_eating_small, scene_training_room_small, scene_training_sewer_scene,
    scene_victory_cloudy_scene, scene_victory_rainy_scene, scene_victory_sunny_scene, banner_gacha_box_2,
    banner_gacha_ticket_2, banner_gacha_0, banner_gacha_2, lightmap_paddock_sunny, lightmap_paddock_cloudy,
    lightmap_paddock_rainy, lightmap_training_room_eating_small, lightmap_training_room_small, item_icon,
    scene_racecourse_2_1, scene_racecourse_2_2, scene_racecourse_2_3, lightmap_racecourse_2_1, lightmap_racecourse_2_2,
    lightmap_racecourse_2_3,
};
