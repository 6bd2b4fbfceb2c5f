/*
 * Builds a small icon from optional parts. Each Initialize chooses between an adult's face and a
 * foal's, tints the heads with the body's colours, then sets the parts of the face and the rank
 * where they apply. InitializeNullRacer leaves the icon without a slug.
 */
#include "racer/SlugIconProperty.h"

#include "data/UserRacerEntity.h"
#include "framework/ExGameObject.h"
#include "racer/AppearanceSprite.h"
#include "racer/Labels.h"
#include "racer/SlugAge.h"
#include "racer/SlugColors.h"
#include "store/master/MasterRacerRarityModel.h"

namespace {
void Show(const Handle<Component>& part, bool isShown)
{
    if (part) part->Host()->SetActive(isShown);
}
}

void SlugIconProperty::SetFaceAdult(bool isAdult)
{
    // Takes the place of the face, so just one of the two is on.
    if (NoImageValue) NoImageValue->SetActive(!isAdult);
    for (const auto& part : {Face, LeftEyeImage, LeftEyebrowImage, RightEyeImage, NoseImage, MouthImage})
        Show(part, isAdult);
}

void SlugIconProperty::Initialize(const Row<UserRacerEntity>& userRacer)
{
    if (!userRacer) return;
    const bool isAdult = !IsYoungFoal(*userRacer);
    SetFaceAdult(isAdult);
    Tint(*userRacer);
    if (isAdult) SetFace(*userRacer);
    SetRarity(*userRacer);
}

void SlugIconProperty::Initialize(const Row<ISlugIconProperty>& slug, int month)
{
    if (!slug) return;
    // An unknown age of -1 is not young; then the class alone decides, and a CHILD still shows no
    // face.
    const bool isYoung = month >= 0 && month < GameConstants::Value::ToAdultModelMonth;
    SetFaceAdult(!isYoung && slug->ClassType() != RacerClassEnum::CHILD);
    Tint(*slug);
    if (!isYoung) SetFace(*slug);
    // The screen that shows the icon may have switched the rank off.
    if (isYoung || (IconRarityValue && IconRarityValue->Host()->IsActive())) SetRarity(*slug);
}

void SlugIconProperty::InitializeNullRacer()
{
    SetFaceAdult(false);
    // Tint switches it on again if a slug follows.
    Show(FoalFace, false);
    // Hides the parent, and with it whatever else that holds.
    if (IconRarityValue) IconRarityValue->Host()->Parent()->SetActive(false);
}

void SlugIconProperty::Tint(const ISlugIconProperty& slug)
{
    const std::string colors = SlugColors(slug.BodyColor());
    if (BackgroundImage) BackgroundImage->color = slug.BodyColor();
    Show(FoalFace, true);
    // Restyles the sprite that the head already has; SetFace picks its sprites by id instead.
    for (const auto& head : {Face, FoalFace})
        if (head) head->sprite = head->sprite.Styled(colors);
}

void SlugIconProperty::SetFace(const ISlugIconProperty& slug)
{
    const std::string colors = SlugColors(slug.BodyColor());
    const auto set = [&](const Handle<Image>& part, const Sprite& sprite) {
        if (part) part->sprite = sprite.Styled(colors);
    };
    set(LeftEyeImage, AppearanceSprite::GetLeftEyeSprite(slug.EyeId()));
    set(LeftEyebrowImage, AppearanceSprite::GetLeftEyebrowSprite(slug.EyebrowId()));
    set(RightEyeImage, AppearanceSprite::GetRightEyeSprite(slug.EyeId()));
    set(NoseImage, AppearanceSprite::GetNoseSprite(slug.NoseId()));
    set(MouthImage, AppearanceSprite::GetMouthSprite(slug.MouthId()));
}

void SlugIconProperty::SetRarity(const ISlugIconProperty& slug)
{
    const auto rarity = slug.MasterRarity();
    // Without a master rarity the rank is still set, with an empty text.
    SetRank(IconRarityValue, static_cast<RarityEnum>(slug.RarityId()), rarity ? rarity->Name() : "");
}
