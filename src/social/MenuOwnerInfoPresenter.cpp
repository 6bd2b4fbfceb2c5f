/*
 * Shows the player's profile and leads to the screens that change it. The year, the invitation id
 * and the record are filled in once, whereas ShowOwner redraws the icon and the names when a
 * watched value changes. So the two screens for changes need not tell this one that something was
 * saved.
 */
#include "social/MenuOwnerInfoPresenter.h"

#include "data/GameUserMissionModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "framework/GameConstants.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/Format.h"
#include "framework/text/StringUtil.h"
#include "framework/touch/ExCustomTrigger.h"
#include "social/OwnerInfoEnum.h"
#include "ui/LevelManager2.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<MenuOwnerInfoPresenter> kType;
const ComponentType<MenuCrownNameListNodePresenter> kLineType;

// Pairs each title with the UserEntity method that gives its text. The lines appear in this order,
// and a further one needs only a row here.
constexpr struct { OwnerInfoEnum info; std::string (UserEntity::*text)() const; } kRecord[] = {
    {OwnerInfoEnum::TotalWins, &UserEntity::TotalWinCountText},
    {OwnerInfoEnum::TotalEarnings, &UserEntity::TotalEarningsText},
    {OwnerInfoEnum::TotalTopGradeWins, &UserEntity::TotalTopGradeWinsText},
    {OwnerInfoEnum::TotalBornRacers, &UserEntity::TotalBornRacersText},
    {OwnerInfoEnum::TotalGrownRacers, &UserEntity::TotalGrownRacersText},
    {OwnerInfoEnum::TotalHallOfFames, &UserEntity::TotalHallOfFamesText},
};
}

void MenuOwnerInfoPresenter::OnCreate()
{
    GlobalValue::_beforeUi = GlobalValue::UiEnum::OwnerInfo;
    GameUserMissionModel::Get()->ClearMission(MissionEnum::SeeOwnerInfo);

    // The year shown is one ahead of InGameYear: 0 gives 1, and 3 gives 4.
    ElapsedTimeValue->text = Format(GameConstants::String::CountYear, {UserModel::Player()->InGameYear() + 1});
    InvitationIdValue->text = UserModel::Player()->InvitationIdText();
    for (const auto& [info, text] : kRecord)
        OwnerInfoView->AddRow()->Get<MenuCrownNameListNodePresenter>()->Show(ExOwnerInfoEnum::Name(info),
                                                                             ((*UserModel::Player()).*text)());
    // Only these three values set off a redraw, compared together as one tuple.
    Watch(this, [] {
        const auto owner = UserModel::Player();
        return std::tuple(owner->IconRacerId(), owner->CrownName(), owner->IsPrefixCrownName());
    }).Subscribe(this, [this] { ShowOwner(); });

    ExCustomTrigger::OnClick(ChangeIconButton).Subscribe(this, [] { MenuView::CreateMenuChangeTopIcon(); });
    ExCustomTrigger::OnClick(ChangeCrownNameButton).Subscribe(this, [] { MenuView::CreateMenuChangeCrownName(); });
    // Start is enough instead of Repeat, because the click leaves for another world.
    Start(VisitTrophyRoom());
}

void MenuOwnerInfoPresenter::ShowOwner()
{
    const auto owner = UserModel::Player();
    // There may be no icon racer, and the else branch then replaces the icon drawn before.
    if (const auto racer = owner->UserIconRacer()) SlugIconProperty.Initialize(racer);
    else SlugIconProperty.InitializeNullRacer();
    OwnerNameValue->text = StringUtil::AsTyped(owner->Name());
    // The place is shown even for an empty name: with IsPrefixCrownName true, the two texts read
    // "未設定" and "前".
    CrownNameValue->text = owner->CrownName().empty() ? "未設定" : owner->CrownName();
    CrownPositionValue->text = owner->IsPrefixCrownName() ? "前" : "後";
}

Routine MenuOwnerInfoPresenter::VisitTrophyRoom() const
{
    co_await ExCustomTrigger::OnClick(ExhibitionRoomButton);
    LevelManager2::Instance()->ResetSelectedFooterUI();
    WorldLevelManager::ExecuteLoadExhibitionRoom();
}

void MenuCrownNameListNodePresenter::Show(const std::string& title, const std::string& value)
{
    TitleValue->text = title;
    // CrownNameValue takes the text of any record here, such as the total earnings, and not just a
    // crown name.
    CrownNameValue->text = value;
}
