/*
 * Dresses slug figures from user, race, master and battle rows, fades them, and puts up the title
 * board of a race. The Initialize methods pass most rows to Dress, which hands the values to the
 * SetSlug methods; these write to slots of the Skeleton below the given object. Steps that change
 * a dressed slug, such as LetSlugBeam, must come after Dress, as it would overwrite them. A title
 * board carries the name of its asset bundle, so that the bundle is released together with it.
 */
#include "racer/GameRacerView.h"

#include "data/UserBattleRacerModel.h"
#include "data/UserRacerModel.h"
#include "engine/Files.h"
#include "engine/Templates.h"
#include "engine/Tween.h"
#include "engine/animation/Skeleton.h"
#include "framework/GameConstants.h"
#include "framework/enums/BodyShapeEnum.h"
#include "framework/enums/SlugModelEnums.h"
#include "framework/text/ExString.h"
#include "net/AssetBundleManager.h"
#include "race/sim/GameRacerModel.h"
#include "racer/AppearanceSprite.h"
#include "racer/SlugAge.h"
#include "racer/SlugFigure.h"
#include "store/master/MasterBaseRacerEntity.h"
#include "store/master/MasterRaceCardModel.h"

namespace {
Handle<SkeletonSlot> Slot(Handle<Skeleton> slug, SkeletonSlotsEnum slot)
{
    return slug->FindSlot(std::string(NameOf(slot)));
}

// Works for any row type that offers these getters. With setFace false, the face stays as the
// figure already has it.
template <class Racer>
void Dress(Handle<Object> slug, const Racer& racer, bool setFace, bool isRacerSlug)
{
    const auto skeleton = slug->GetFirstBelow<Skeleton>();
    GameRacerView::SetSlugColor(skeleton, racer.BodyColor());
    if (setFace)
        GameRacerView::SetSlugFace(skeleton, racer.EyeId(), racer.EyebrowId(), racer.NoseId(), racer.MouthId());
    GameRacerView::SetSlugScale(skeleton, racer.BodyShapeId(), racer.BodySizeId(), isRacerSlug);
    GameRacerView::SetSlugBodyPattern(slug, racer.ColorPatternId());
}
}

void GameRacerView::InitializeRacerAppearance(Handle<Object> racer, Row<GameRacerEntity> gameRacer,
                                              Row<UserRacerEntity> userRacer)
{
    // The user's row takes precedence over the race's. gameRacer may be null only if userRacer is
    // given.
    if (userRacer) Dress(racer, *userRacer, true, true);
    else Dress(racer, *gameRacer, true, true);
    if (!gameRacer) return;

    const auto skeleton = racer->GetFirstBelow<Skeleton>();
    // The number cloth is set only for slugs dressed from the race's row; with a userRacer the
    // slot is left alone.
    if (!userRacer)
        Slot(skeleton, SkeletonSlotsEnum::Zekken)->attachment = "Zekken" + ExString::D2ToString(gameRacer->Id());
    // The player's own slug keeps its usual proportions.
    if (!gameRacer->IsPlayer()) return;
    // Dress has already scaled the slug by the values of the row it was given. If the stored slug
    // is found, its shape and size replace them; otherwise the first scale stays.
    const auto player = GameRacerModel::Get()->FindPlayer();
    const auto own = player ? UserRacerModel::Get()->FindById(player->racerId()) : nullptr;
    if (own) SetSlugScale(skeleton, own->BodyShapeId(), own->BodySizeId(), true);
}

void GameRacerView::InitializeSlugAppearance(Handle<Object> slug, Row<UserRacerEntity> userRacer, bool setFace)
{
    // A young foal gets its body colour and nothing else: no face, scale or pattern, so setFace
    // has no effect on it.
    if (IsYoungFoal(*userRacer)) SetSlugColor(slug->GetFirstBelow<Skeleton>(), userRacer->BodyColor());
    else Dress(slug, *userRacer, setFace, false);
}

void GameRacerView::InitializeSlugAppearance(Handle<Object> slug, Row<MasterBaseRacerEntity> masterRacer)
{
    Dress(slug, *masterRacer, true, false);
}

void GameRacerView::InitializeSlugAppearance(Handle<Object> slug, Row<UserBattleRacerEntity> battleRacer)
{
    Dress(slug, *battleRacer, true, false);
}

// Both eyes share one id, and only the left eyebrow slot gets a picture.
void GameRacerView::SetSlugFace(Handle<Skeleton> slug, int eyeId, int eyebrowId, int noseId, int mouthId)
{
    using enum SkeletonSlotsEnum;
    Slot(slug, LeftEye)->sprite = AppearanceSprite::GetLeftEyeSprite(eyeId);
    Slot(slug, RightEye)->sprite = AppearanceSprite::GetRightEyeSprite(eyeId);
    Slot(slug, LeftEyebrows)->sprite = AppearanceSprite::GetLeftEyebrowSprite(eyebrowId);
    Slot(slug, Nose)->sprite = AppearanceSprite::GetNoseSprite(noseId);
    Slot(slug, Mouth)->sprite = AppearanceSprite::GetMouthSprite(mouthId);
}

// Puts fixed pictures on the eyes, eyebrow and mouth, whatever ids the slug has. The nose is left
// as it was dressed.
void GameRacerView::LetSlugBeam(Handle<Object> slug)
{
    using enum SkeletonSlotsEnum;
    const auto skeleton = slug->GetFirstBelow<Skeleton>();
    Slot(skeleton, LeftEye)->sprite = AppearanceSprite::GetLeftEyeSprite(5);
    Slot(skeleton, RightEye)->sprite = AppearanceSprite::GetRightEyeSprite(5);
    Slot(skeleton, LeftEyebrows)->sprite = AppearanceSprite::GetLeftEyebrowSprite(2);
    Slot(skeleton, Mouth)->sprite = AppearanceSprite::GetMouthSprite(3);
}

void GameRacerView::SetSlugScale(Handle<Skeleton> slug, int bodyShapeId, int bodySizeId, bool isRacerSlug)
{
    const Vector2 scale = ExBodyShapeEnum::GetSlugModelScale(bodyShapeId, bodySizeId, isRacerSlug);
    const auto body = slug->Host()->FindDescendant(NameOf(SkeletonSlotsEnum::Namekuji_Body));
    // Only width and height follow the shape and size; the depth scale is kept.
    body->SetScale({scale.x, scale.y, body->Scale().z});
    const auto shape = static_cast<BodyShapeEnum>(bodyShapeId);
    // Any shape other than Fat or Thin gets the plain body picture.
    Slot(slug, SkeletonSlotsEnum::Namekuji_Body)->sprite = Sprite(shape == BodyShapeEnum::Fat    ? "slug/body_fat"
                                                                  : shape == BodyShapeEnum::Thin ? "slug/body_thin"
                                                                                                 : "slug/body");
}

void GameRacerView::SetSlugBodyPattern(Handle<Object> slug, int bodyPatternId)
{
    // The pattern is the slot's attachment, apart from the sprite and colour that other methods
    // set on the same slot: id 3 gives "namekuji_body_texture_3".
    Slot(slug->GetFirstBelow<Skeleton>(), SkeletonSlotsEnum::Namekuji_Body)->attachment =
        "namekuji_body_texture_" + std::to_string(bodyPatternId);
}

void GameRacerView::SetSlugColor(Handle<Skeleton> slug, Color color)
{
    Slot(slug, SkeletonSlotsEnum::Namekuji_Body)->color = color;
}

void GameRacerView::SetSlugAlpha(Handle<Skeleton> slug, float alpha)
{
    using enum SkeletonSlotsEnum;
    // Slots that a skeleton lacks are skipped. Each of the others fades on its own over half a
    // second, the right eyebrow included, though SetSlugFace gives it no picture.
    for (const auto part : {Namekuji_Body, RightEye, RightEyebrows, LeftEye, LeftEyebrows, Nose, Mouth})
        if (const auto slot = Slot(slug, part)) Tween::Alpha(slot, alpha, 0.5f, Ease::OutCubic);
}

void GameRacerView::SetSlugAlpha(Handle<Object> slug, float alpha)
{
    const auto skeleton = slug->GetFirstBelow<Skeleton>();
    SetSlugAlpha(skeleton, alpha);
    // The shadow does not fade: it goes at once when alpha is 0 and is cast for any other value,
    // even 0.1.
    if (const auto standee = skeleton->Host()->Get<SlugStandee>()) standee->SetCastsShadow(alpha != 0);
}

void GameRacerView::SetSlugFade(Handle<Object> slug, Handle<Object> target, bool isFade)
{
    // Acts only while the slug has the smaller z: 2 against 5 fades it or brings it back, but at 5
    // against 5 its alpha stays as it is, for either value of isFade.
    if (slug->WorldPosition().z < target->WorldPosition().z) SetSlugAlpha(slug, isFade ? 0 : 1);
}

// A downloaded bundle and the board itself are both optional: the race takes place without them.
Routine GameRacerView::LoadRaceTitleRoutine(int raceId)
{
    // The race id must belong to a known card, as the grade decides both bundle and board.
    const RaceGradeEnum grade = MasterRaceCardModel::Get()->FindById(raceId)->RaceGradeType();
    const bool isG1 = grade == RaceGradeEnum::G1;
    // G1 races have a bundle each, such as "racetitle_12" for id 12. All others share
    // "racetitle_normal", although graded and ungraded races use different boards.
    const std::string bundle = "racetitle_" + (isG1 ? std::to_string(raceId) : "normal");
    const std::string path = Files::PersistentDataPath() + "/contents/raceTitles/" + bundle;
    if (Files::Exists(path)) AssetBundleManager::LoadAssetBundle(path);
    co_await NextFrame();

    const auto board =
        Templates::Load(isG1                           ? "Prefabs/RaceTitles/racetitle_g1"
                        : grade == RaceGradeEnum::None ? "Prefabs/RaceTitles/racetitle_normal"
                                                       : "Prefabs/RaceTitles/racetitle_graded");
    // With a board, the release of the bundle is left to its clone. Without one, nothing would
    // ever trigger it, so the bundle is cleared here.
    if (board) UnloadRaceTitleBundle(board->Clone(), bundle);
    else AssetBundleManager::ClearAssetBundle(bundle);
}

namespace {
// Ties a bundle to the life of the object that carries this component: when the object is
// destroyed, the bundle is cleared.
class BundleHolder : public Component {
public:
    void OnDestroy() override { AssetBundleManager::ClearAssetBundle(bundle); }
    std::string bundle;
};
}

// Despite its name, this clears nothing yet; it only attaches the holder, so the bundle stays
// loaded as long as raceTitle exists.
void GameRacerView::UnloadRaceTitleBundle(Handle<Object> raceTitle, const std::string& bundle)
{
    raceTitle->Add<BundleHolder>()->bundle = bundle;
}
