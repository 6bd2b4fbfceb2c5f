/*
 * Runs the battle screen: the player picks a slug from the team, then searches for a battle or
 * announces one. `_racer` and `_found` hold the two choices, and Take and Search replace them. The
 * team nodes watch both through Racer and Conditions, so their marks follow the selection and the
 * open panel without being told. Join combines the two into one request.
 */
#include "raceflow/BattleMainPresenter.h"

#include "data/GameBattleCreateModel.h"
#include "data/LocalTimeText.h"
#include "data/UserBattleModel.h"
#include "framework/AppDefine.h"
#include "framework/AudioManager2.h"
#include "framework/ExCollection.h"
#include "framework/ExNumber.h"
#include "framework/enums/BattleEnums.h"
#include "framework/text/ExString.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "raceflow/BattleWords.h"
#include "store/master/MasterRacecourseModel.h"
#include "ui/Ask.h"
#include "ui/FillList.h"
#include "ui/OpenPage.h"

namespace {
const ComponentType<BattleMainPresenter> kType;
const ComponentType<BattleTeamListNodePresenter> kNode;
constexpr const char* kMusic = "bgm_19";
}

void BattleMainPresenter::OnStart()
{
    const auto audio = AudioManager2::Instance();
    // Read before the new music starts, or OnDestroy would find kMusic here and have nothing to go
    // back to.
    _musicBefore = audio->CurrentBGMClip().Name();
    audio->PlayBGM(kMusic);

    // The id of the first slug comes from the name of the host: a name ending in "_12" selects
    // slug 12.
    const int battleRacerId = ExNumber::ToInt(ExString::SubStringAfterLast(Host()->Name(), "_"), 0);
    UserSireInfo3->SetActive(false);  // each slug gets a copy of it
    // Comes before the team list is filled, so that the nodes find a selected slug when they
    // compare.
    Take(UserBattleRacerModel::FindById(battleRacerId));
    FillList<BattleTeamListNodePresenter>(
        Team, ExCollection::OrderBy(UserBattleRacerModel::FindAll(), &UserBattleRacerEntity::BattleRacerTypeId));

    Show(SearchObject);
    ExCustomTrigger::OnClick(SearchRaceButton).Subscribe(this, [this] { Show(SearchObject); });
    ExCustomTrigger::OnClick(CreateNewRaceButton).Subscribe(this, [this] { Show(CreateRaceObject); });
    ExCustomTrigger::OnClick(BattleRuleButton).Subscribe(this, [] {
        OpenPage(AppDefine::DREVALT_WEB() + AppDefine::LINK_BATTLE_RULES);
    });
    Repeat(this, [this] { return Search(); });
    Repeat(this, [this] { return Join(); });
}

void BattleMainPresenter::OnDestroy()
{
    const auto audio = AudioManager2::Instance();
    // The old music returns only while kMusic is still playing, so a screen that has already
    // started its own keeps it. The audio manager may be gone by now, hence the test.
    if (audio && !_musicBefore.empty() && audio->CurrentBGMClip().Name() == kMusic) audio->PlayBGM(_musicBefore);
}

void BattleMainPresenter::Take(const Row<UserBattleRacerEntity>& racer)
{
    _racer = racer;
    if (_header) _header->Destroy();
    _header = UserSireInfo3->Clone(Host());
    // The name carries the id of the slug and is set while the copy is still inactive, so it is in
    // place when the header becomes active.
    _header->SetName(ExRaceRacerTypeEnum::ObjectNamePrefix(RaceRacerTypeEnum::BATTLE) + std::to_string(racer->Id()));
    _header->SetActive(true);
}

// Depends on the visible panel: the form, the search result, or, while the player is still
// searching, conditions of all zeros, which pale no slug.
BattleConditions BattleMainPresenter::Conditions() const
{
    if (CreateRaceObject->IsActive()) return BattleConditions::Of(*GameBattleCreateModel::Get()->First());
    return SearchResultObject->IsActive() ? BattleConditions::Of(*_found) : BattleConditions();
}

void BattleMainPresenter::Show(const Handle<Object>& panel) const
{
    for (const auto& each : {SearchObject, SearchResultObject, CreateRaceObject}) each->SetActive(each == panel);
    Stroll->SetActive(panel != CreateRaceObject);  // which fills the screen
}

Routine BattleMainPresenter::Search()
{
    co_await ExCustomTrigger::OnClick(SearchButton);
    // Input that is not a number is sent as 0. Without a reply, the panel and the earlier result
    // stay as they are.
    const auto reply = co_await HttpClient::SearchBattleApi(ExNumber::ToInt(RaceIdInputField->text, 0));
    if (!reply) co_return;
    // A fresh row keeps values of an earlier search out. It is filled from two parts of the reply,
    // "ub" and then "ou", before the panel opens, because Conditions reads it as soon as the panel
    // is active.
    _found = NewRow<BattleSearchRaceResultEntity>();
    _found->UpdateField(reply->NeedPart("ub").NeedDictionary());
    _found->UpdateField(reply->NeedPart("ou").NeedDictionary());
    ShowResult();
    Show(SearchResultObject);
}

void BattleMainPresenter::ShowResult() const
{
    const auto course = _found->MasterRacecourse();
    const auto place = _found->MasterRacecoursePlace();
    RaceId->text = std::to_string(_found->BattleInvitationId());
    TimeAndPlace->text = LocalTimeText(_found->StartTime(), "M/d (ddd) H時m分");
    OwnerName->text = _found->OwnerName();
    // A place or course that is not in the master data leaves its text empty.
    RaceNameValue->text = place ? place->Name() : "";
    RaceDistanceValue->text = course ? course->DistanceToString() : "";
    AgeCondition->text = ExBattleAgeEnum::NodeName(static_cast<BattleAgeEnum>(_found->AgeId()));
    SexCondition->text = ExSexEnum::Name(_found->SexType());
    OtherConditions->text = BattleConditions::Of(*_found).OtherText();
}

// The game keeps only one battle. If it is this one, the player has already joined it.
Routine BattleMainPresenter::Join() const
{
    co_await ExCustomTrigger::OnClick(ExecuteSelectButton);
    const auto waiting = UserBattleModel::FindWaiting();
    // Opens the entry window again without a question or a second request.
    if (waiting && waiting->BattleInvitationId() == _found->BattleInvitationId()) co_return CommonView::CreateBattleEntryWindow();

    // The warning appears only if another battle is waiting, which joining this one would replace.
    const bool yes = co_await AskYesNoDialog(Format(BattleWords::Join, {_found->OwnerName(), _racer->Name()}) +
                                             (waiting ? BattleWords::WaitingIsLost : ""));
    if (yes && co_await HttpClient::JoinRaceApi(_found->Id(), _racer->Id())) CommonView::CreateBattleEntryWindow();
}

void BattleTeamListNodePresenter::Show(const Row<UserBattleRacerEntity>& racer)
{
    SlugIcon.Initialize(racer);
    const auto battle = Host()->GetInParents<BattleMainPresenter>();
    // Evaluates the conditions anew, so the slug turns pale or clear when the player changes the
    // form or switches panels.
    Watch(this, [=] { return battle->Conditions().Allow(*racer); }).Subscribe(this, [this](bool mayEnter) {
        Pale->SetActive(!mayEnter);
    });
    Watch(this, [=] { return battle->Racer() == racer; }).Subscribe(this, [this](bool isTaken) { Taken->SetActive(isTaken); });
    // A pale slug can still be taken; the shade only informs the player.
    ExCustomTrigger::OnClick(TakeButton).Subscribe(this, [=] { battle->Take(racer); });
}
