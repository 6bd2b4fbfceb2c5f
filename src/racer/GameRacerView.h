#pragma once

#include "engine/Row.h"
#include "ui/CommonView.h"

class GameRacerEntity;
class MasterBaseRacerEntity;
class Skeleton;
class UserBattleRacerEntity;
class UserRacerEntity;

// Gives slugs their looks: on panels, on the farm, in races.
class GameRacerView : public CommonView {
public:
    // ---- Whole slugs. The object, or the first one below it that has one, carries the skeleton
    // One that runs, with its number. One of the player's slugs that is given as well counts alone, and has no number.
    static void InitializeRacerAppearance(Handle<Object> racer, Row<GameRacerEntity> gameRacer,
                                          Row<UserRacerEntity> userRacer = nullptr);
    // One that does not. The youngest have their colour only.
    static void InitializeSlugAppearance(Handle<Object> slug, Row<UserRacerEntity> userRacer, bool setFace = true);
    static void InitializeSlugAppearance(Handle<Object> slug, Row<MasterBaseRacerEntity> masterRacer);
    static void InitializeSlugAppearance(Handle<Object> slug, Row<UserBattleRacerEntity> battleRacer);

    // ---- Parts
    static void SetSlugFace(Handle<Skeleton> slug, int eyeId, int eyebrowId, int noseId, int mouthId);
    static void LetSlugBeam(Handle<Object> slug);  // it has won, and has the face for it
    static void SetSlugScale(Handle<Skeleton> slug, int bodyShapeId, int bodySizeId, bool isRacerSlug);
    static void SetSlugBodyPattern(Handle<Object> slug, int bodyPatternId);
    static void SetSlugColor(Handle<Skeleton> slug, Color color);

    // ---- Fading
    static void SetSlugAlpha(Handle<Skeleton> slug, float alpha);
    static void SetSlugAlpha(Handle<Object> slug, float alpha);  // and its shadow goes or comes at once
    // Hides it, or shows it again, if it stands before the target.
    static void SetSlugFade(Handle<Object> slug, Handle<Object> target, bool isFade = true);

    // ---- The board with the title of a race
    // Afterwards it stands in the scene, unless there is none for this race.
    static Routine LoadRaceTitleRoutine(int raceId);
    static void UnloadRaceTitleBundle(Handle<Object> raceTitle, const std::string& bundle);  // when the board goes

    static constexpr CanvasTemplate CreateNewspaperUI{"Prefabs/UI/Canvas - Newspaper", InWorld};
    static constexpr CanvasTemplate CreateVictoryUI{"Prefabs/UI/Canvas - Victory", Apart};
};
