#include "racer/SlugPanels.h"

#include "data/UserBattleRacerModel.h"
#include "framework/ExNumber.h"
#include "framework/ExString.h"
#include "racer/FillParts.h"

namespace {
const ComponentType<UserRacerInfo2> kRacerInfo2;
const ComponentType<UserRacerInfoHeader> kRacerInfoHeader;
const ComponentType<UserSireInfo2> kSireInfo2;
const ComponentType<UserSireInfo3> kSireInfo3;
const ComponentType<UserSireInfo4> kSireInfo4;
const ComponentType<UserSireInfo5> kSireInfo5;
const ComponentType<UserSireInfo6> kSireInfo6;
const ComponentType<UserBroodMareInfo2> kBroodMareInfo2;
const ComponentType<UserFoalInfo2> kFoalInfo2;

Row<UserBattleRacerEntity> TeamMember(const Object& panel)
{
    return UserBattleRacerModel::FindById(ExNumber::ToInt(ExString::SubStringAfterLast(panel.Name(), "_"), 0));
}
}

void UserRacerInfo2::OnStart() { ShowSlug(BaseSlugProperty, SlugDetail2Property, SlugDetailProperty); }

void UserRacerInfoHeader::OnStart()
{
    if (RacerType() == RaceRacerTypeEnum::BATTLE) return FillParts(TeamMember(*Host()), Host(), BaseSlugProperty);
    BaseUserRacerPresenter::OnStart();
    BlankParts(BaseSlugProperty);
    FillParts(_masterRacer, Host(), BaseSlugProperty);
    FillParts(_userRacer, Host(), BaseSlugProperty);
}

void UserSireInfo2::OnStart()
{
    ShowSlug(BaseSlugProperty, SlugDetailProperty, SlugDetail2Property, SlugDetailRacerProperty, SlugIconProperty);
}

void UserSireInfo3::OnStart()
{
    if (RacerType() != RaceRacerTypeEnum::BATTLE)
        return ShowSlug(BaseSlugProperty, SlugDetailProperty, SlugDetail2Property, SlugDetail3Property, SlugIconProperty);
    BlankParts(BaseSlugProperty, SlugDetailProperty, SlugDetail2Property, SlugDetail3Property, SlugIconProperty);
    FillParts(TeamMember(*Host()), Host(), BaseSlugProperty, SlugDetailProperty, SlugDetail2Property,
              SlugDetail3Property, SlugIconProperty);
}

void UserSireInfo4::OnStart()
{
    BaseUserRacerPresenter::OnStart();
    BlankParts(BaseSlugProperty, SlugDetail2Property, SlugDetailRacerProperty, SlugIconProperty);
    FillParts(_userRacer, Host(), BaseSlugProperty, SlugDetail2Property, SlugDetailRacerProperty, SlugIconProperty);
}

void UserSireInfo5::OnStart()
{
    ShowSlug(BaseSlugProperty, SlugDetail2Property, SlugDetailRacerProperty, SlugIconProperty);
}

void UserSireInfo6::OnStart()
{
    ShowSlug(BaseSlugProperty, SlugDetailProperty, SlugDetail6Property, SlugDetailRacerProperty);
}

void UserBroodMareInfo2::OnStart()
{
    ShowSlug(BaseSlugProperty, SlugDetailProperty, SlugDetail2Property, SlugIconProperty);
}

void UserFoalInfo2::OnStart() { ShowSlug(BaseSlugProperty, SlugIconProperty, SlugDetail2Property); }
