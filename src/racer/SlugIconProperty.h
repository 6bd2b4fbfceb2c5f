#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "store/master/ISlugIconProperty.h"

class UserRacerEntity;

// A slug's face, small, on the colour of its body, with its rank. Foals have no face of their own yet.
class SlugIconProperty {
public:
    using IsFieldGroup = void;

    void SetFaceAdult(bool isAdult);
    void Initialize(const Row<UserRacerEntity>& userRacer);  // does nothing if null
    void Initialize(const Row<ISlugIconProperty>& slug, int month = -1);  // `month` is its age, -1 if unknown
    void InitializeNullRacer();

    FIELD(Optional<Button>, DetailButton);  // for the screen that shows the icon

private:
    void Tint(const ISlugIconProperty& slug);
    void SetFace(const ISlugIconProperty& slug);
    void SetRarity(const ISlugIconProperty& slug);

    FIELD(Optional<Graphic>, BackgroundImage);
    FIELD(Optional<Image>, LeftEyeImage, LeftEyebrowImage, RightEyeImage, NoseImage, MouthImage);
    FIELD(Optional<Object>, NoImageValue);
    FIELD(Optional<Text>, IconRarityValue);
    FIELD(Optional<Image>, Face, FoalFace);  // the head behind the parts of the face, and a foal's whole one
};
