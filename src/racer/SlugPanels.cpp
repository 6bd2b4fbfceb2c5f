/*
 * Starts the panels that show a slug and hands their parts the right row. Usually
 * BaseUserRacerPresenter supplies it; for the battle team it is looked up by the number in the
 * panel's own name.
 */
#include "racer/SlugPanels.h"

#include "data/UserBattleRacerModel.h"
#include "framework/ExNumber.h"
#include "framework/text/ExString.h"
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
    // "Info_12" stands for member 12; an end that is no number gives 0.
    return UserBattleRacerModel::FindById(ExNumber::ToInt(ExString::SubStringAfterLast(panel.Name(), "_"), 0));
}
}

void SlugPanel::OnStart()
{
    const auto show = [this](auto&... parts) {
        if (RacerType() != RaceRacerTypeEnum::BATTLE) return ShowSlug(parts...);
        // Blanked first, since a battle row leaves parts such as SlugDetailRacerProperty
        // untouched.
        BlankParts(parts...);
        FillParts(TeamMember(*Host()), Host(), parts...);
    };
    show(BaseSlugProperty, SlugDetailProperty, SlugDetail2Property, SlugDetail3Property, SlugDetailRacerProperty,
         SlugIconProperty);
}

void UserSireInfo6::OnStart()
{
    ShowSlug(BaseSlugProperty, SlugDetailProperty, SlugDetail6Property, SlugDetailRacerProperty);
}

void UserRacerInfoHeader::OnStart()
{
    if (RacerType() == RaceRacerTypeEnum::BATTLE) return FillParts(TeamMember(*Host()), Host(), BaseSlugProperty);
    BaseUserRacerPresenter::OnStart();
    BlankParts(BaseSlugProperty);
    FillParts(_masterRacer, Host(), BaseSlugProperty);
    // Comes last, so that where both rows fill a field, the user's own value stays.
    FillParts(_userRacer, Host(), BaseSlugProperty);
}
