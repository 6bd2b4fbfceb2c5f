#pragma once

#include "engine/ui/Button.h"
#include "racer/BaseSlugProperty.h"
#include "racer/BaseUserRacerPresenter.h"

// The card of a broodmare, which tells whose foal she carries.
class UserBroodMareInfo1 : public BaseUserRacerPresenter {
public:
    void OnStart() override;

private:
    void ShowPregnancy(const std::string& sireName);

    FIELD(Optional<Text>, CommentValue);
    FIELD(Optional<Button>, DetailButton);
    FIELD(::BaseSlugProperty, BaseSlugProperty);
};

// The card of a foal, which tells whose it is.
class UserFoalInfo1 : public BaseUserRacerPresenter {
public:
    void OnStart() override;

private:
    FIELD(Optional<Text>, CommentValue);
    FIELD(Optional<Button>, DetailButton);
    FIELD(::BaseSlugProperty, BaseSlugProperty);
};
