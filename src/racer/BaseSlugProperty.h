#pragma once

#include "engine/Row.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "framework/enums/SexEnum.h"

class MasterBaseRacerEntity;
class UserBattleRacerEntity;
class UserRacerEntity;

// Name, sex, age and class, which nearly every panel about a slug shows, with its picture if the template has one.
class BaseSlugProperty {
public:
    using IsFieldGroup = void;

    void Initialize(const Row<UserRacerEntity>& userRacer);
    void Initialize(const Row<MasterBaseRacerEntity>& masterRacer);
    void Initialize(const Row<UserBattleRacerEntity>& userBattleRacer);
    void InitializeBackground(SexEnum sexType);

private:
    struct Words { std::string sex, age, className; };
    template <class Racer>
    void Fill(const Row<Racer>& racer, const Words& words, bool isYoungFoal);

    FIELD(Optional<Text>, NameValue, SexValue, AgeValue, ClassValue, RankValue);
    FIELD(Optional<Image>, Background);
    FIELD(Sprite, ImgWomen, ImgMen);
    FIELD(Color, ColorWomen, ColorMen);        // of the sign of its sex
    FIELD(Optional<Object>, AdultSlug, FoalSlug);  // one of them is shown, depending on its age
};
