#pragma once

#include "racer/BaseSlugProperty.h"
#include "racer/BaseUserRacerPresenter.h"
#include "racer/SlugDetail2Property.h"
#include "racer/SlugDetail3Property.h"
#include "racer/SlugDetailProperty.h"
#include "racer/SlugDetailRacerProperty.h"
#include "racer/SlugIconProperty.h"

// The panels that only show a slug. They differ in the parts that their templates have.
class SlugPanel : public BaseUserRacerPresenter {
public:
    void OnStart() override;  // also shows slugs of the battle team

private:
    FIELD(::BaseSlugProperty, BaseSlugProperty);
    FIELD(::SlugDetailProperty, SlugDetailProperty);
    FIELD(::SlugDetail2Property, SlugDetail2Property);
    FIELD(::SlugDetail3Property, SlugDetail3Property);
    FIELD(::SlugDetailRacerProperty, SlugDetailRacerProperty);
    FIELD(::SlugIconProperty, SlugIconProperty);
};
class UserRacerInfo2 : public SlugPanel {};
class UserSireInfo2 : public SlugPanel {};
class UserSireInfo3 : public SlugPanel {};
class UserSireInfo4 : public SlugPanel {};
class UserSireInfo5 : public SlugPanel {};
class UserBroodMareInfo2 : public SlugPanel {};
class UserFoalInfo2 : public SlugPanel {};

// For a sire that was just drawn: also shows skills that have not awakened.
class UserSireInfo6 : public BaseUserRacerPresenter {
public:
    void OnStart() override;

private:
    FIELD(::BaseSlugProperty, BaseSlugProperty);
    FIELD(::SlugDetailProperty, SlugDetailProperty);
    FIELD(::SlugDetail6Property, SlugDetail6Property);
    FIELD(::SlugDetailRacerProperty, SlugDetailRacerProperty);
};

// The name of a slug above another screen. The panel may have any name that ends with the slug's id.
class UserRacerInfoHeader : public BaseUserRacerPresenter {
public:
    void OnStart() override;  // also shows slugs of the battle team

private:
    FIELD(::BaseSlugProperty, BaseSlugProperty);
};
