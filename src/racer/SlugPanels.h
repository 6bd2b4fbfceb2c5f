#pragma once

#include "racer/BaseSlugProperty.h"
#include "racer/BaseUserRacerPresenter.h"
#include "racer/SlugDetail2Property.h"
#include "racer/SlugDetail3Property.h"
#include "racer/SlugDetailProperty.h"
#include "racer/SlugDetailRacerProperty.h"
#include "racer/SlugIconProperty.h"

// The panels that only show a slug. They differ in the parts that they have; the template names them.

class UserRacerInfo2 : public BaseUserRacerPresenter {
public:
    void OnStart() override;

private:
    FIELD(::BaseSlugProperty, BaseSlugProperty);
    FIELD(::SlugDetail2Property, SlugDetail2Property);
    FIELD(::SlugDetailProperty, SlugDetailProperty);
};

class UserRacerInfoHeader : public BaseUserRacerPresenter {
public:
    void OnStart() override;  // also shows slugs of the battle team

private:
    FIELD(::BaseSlugProperty, BaseSlugProperty);
};

class UserSireInfo2 : public BaseUserRacerPresenter {
public:
    void OnStart() override;

private:
    FIELD(::BaseSlugProperty, BaseSlugProperty);
    FIELD(::SlugDetailProperty, SlugDetailProperty);
    FIELD(::SlugDetail2Property, SlugDetail2Property);
    FIELD(::SlugDetailRacerProperty, SlugDetailRacerProperty);
    FIELD(::SlugIconProperty, SlugIconProperty);
};

class UserSireInfo3 : public BaseUserRacerPresenter {
public:
    void OnStart() override;  // the same

private:
    FIELD(::BaseSlugProperty, BaseSlugProperty);
    FIELD(::SlugDetailProperty, SlugDetailProperty);
    FIELD(::SlugDetail2Property, SlugDetail2Property);
    FIELD(::SlugDetail3Property, SlugDetail3Property);
    FIELD(::SlugIconProperty, SlugIconProperty);
};

class UserSireInfo4 : public BaseUserRacerPresenter {
public:
    void OnStart() override;

private:
    FIELD(::BaseSlugProperty, BaseSlugProperty);
    FIELD(::SlugDetail2Property, SlugDetail2Property);
    FIELD(::SlugDetailRacerProperty, SlugDetailRacerProperty);
    FIELD(::SlugIconProperty, SlugIconProperty);
};

class UserSireInfo5 : public BaseUserRacerPresenter {
public:
    void OnStart() override;

private:
    FIELD(::BaseSlugProperty, BaseSlugProperty);
    FIELD(::SlugDetail2Property, SlugDetail2Property);
    FIELD(::SlugDetailRacerProperty, SlugDetailRacerProperty);
    FIELD(::SlugIconProperty, SlugIconProperty);
};

class UserSireInfo6 : public BaseUserRacerPresenter {
public:
    void OnStart() override;

private:
    FIELD(::BaseSlugProperty, BaseSlugProperty);
    FIELD(::SlugDetailProperty, SlugDetailProperty);
    FIELD(::SlugDetail6Property, SlugDetail6Property);
    FIELD(::SlugDetailRacerProperty, SlugDetailRacerProperty);
};

class UserBroodMareInfo2 : public BaseUserRacerPresenter {
public:
    void OnStart() override;

private:
    FIELD(::BaseSlugProperty, BaseSlugProperty);
    FIELD(::SlugDetailProperty, SlugDetailProperty);
    FIELD(::SlugDetail2Property, SlugDetail2Property);
    FIELD(::SlugIconProperty, SlugIconProperty);
};

class UserFoalInfo2 : public BaseUserRacerPresenter {
public:
    void OnStart() override;

private:
    FIELD(::BaseSlugProperty, BaseSlugProperty);
    FIELD(::SlugIconProperty, SlugIconProperty);
    FIELD(::SlugDetail2Property, SlugDetail2Property);
};
