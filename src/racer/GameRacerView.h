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
    // ---- Whole slugs. The skeleton may also be on an object below the given one
    // A slug in a race, with its number. If `userRacer` is given, it decides the looks, and there is no number.
    static void InitializeRacerAppearance(Handle<Object> racer, Row<GameRacerEntity> gameRacer,
                                          Row<UserRacerEntity> userRacer = nullptr);
    // A slug outside a race. Young foals get only their colour.
    static void InitializeSlugAppearance(Handle<Object> slug, Row<UserRacerEntity> userRacer, bool setFace = true);
    static void InitializeSlugAppearance(Handle<Object> slug, Row<MasterBaseRacerEntity> masterRacer);
    static void InitializeSlugAppearance(Handle<Object> slug, Row<UserBattleRacerEntity> battleRacer);

    // ---- Parts
    static void SetSlugFace(Handle<Skeleton> slug, int eyeId, int eyebrowId, int noseId, int mouthId);
    static void LetSlugBeam(Handle<Object> slug);  // gives it the face of a winner
    static void SetSlugScale(Handle<Skeleton> slug, int bodyShapeId, int bodySizeId, bool isRacerSlug);
    static void SetSlugBodyPattern(Handle<Object> slug, int bodyPatternId);
    static void SetSlugColor(Handle<Skeleton> slug, Color color);

    // ---- Fading
    static void SetSlugAlpha(Handle<Skeleton> slug, float alpha);
    static void SetSlugAlpha(Handle<Object> slug, float alpha);  // also switches its shadow, at once
    // Fades `slug` out, or in again, if it stands in front of `target`.
    static void SetSlugFade(Handle<Object> slug, Handle<Object> target, bool isFade = true);

    // ---- The board with the title of a race
    // Adds the board to the scene, if there is one for this race.
    static Routine LoadRaceTitleRoutine(int raceId);
    static void UnloadRaceTitleBundle(Handle<Object> raceTitle, const std::string& bundle);  // when the board goes

    static constexpr CanvasTemplate CreateNewspaperUI{"Prefabs/UI/Canvas - Newspaper", InWorld};
    static constexpr CanvasTemplate CreateVictoryUI{"Prefabs/UI/Canvas - Victory", Apart};
};
