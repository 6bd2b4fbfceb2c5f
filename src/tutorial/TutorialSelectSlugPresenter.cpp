/*
 * Lets the player browse the slugs and take one. Flicks and arrow buttons both end in Turn, which
 * changes the selected id and rotates the stand by the same step, while a subscription on the id
 * refreshes the texts. A tap on the slug asks for confirmation and sends the selected id to the
 * server. The next scene is loaded after a successful reply.
 */
#include "tutorial/TutorialSelectSlugPresenter.h"

#include "data/UserModel.h"
#include "engine/App.h"
#include "engine/ui/Canvas.h"
#include "framework/ExNumber.h"
#include "framework/GameConstants.h"
#include "framework/ReportStep.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "framework/touch/TouchManager.h"
#include "net/HttpClient.h"
#include "store/master/MasterBaseRacerModel.h"
#include "store/master/MasterHometownModel.h"
#include "tutorial/TutorialGuide.h"
#include "ui/Ask.h"
#include "ui/CommentaryManager.h"
#include "ui/FadeManager.h"
#include "ways/TutorialLevelManager.h"

namespace {
const ComponentType<TutorialSelectSlugPresenter> kType;

// The ids of the slugs in the master data run from 1 to this number, and the stand is divided into
// as many equal parts.
constexpr int kSlugs = 3;
constexpr float kTurnSeconds = 0.7f;
}

void TutorialSelectSlugPresenter::OnStart()
{
    // The title's canvas is looked up by name and may be absent, so it is checked before use.
    if (const auto title = App::Current().stage().Find("TitleCanvas")) title->Get<Canvas>()->SetEnabled(false);
    FadeManager::Instance()->ExecuteFadeIn(0.2f);
    Start(TutorialGuide::Talk({"90030101", "90030102", "90030103", "90030104", "90030105"},
                              {UserModel::Player()->Name()}));

    _selectSlug.Subscribe(this, [this](int id) { SetSlugDetail(*MasterBaseRacerModel::Get()->FindById(id)); });
    _stand = CommonView::Instantiate("Slugs/Prefabs/TutorialSlugs");
    TouchManager::OnLeftFlickAsObservable().Subscribe(this, [this] { Turn(1); });
    TouchManager::OnRightFlickAsObservable().Subscribe(this, [this] { Turn(-1); });
    ExCustomTrigger::OnClick(NextButton).Subscribe(this, [this] { Turn(1); });
    ExCustomTrigger::OnClick(PreviousButton).Subscribe(this, [this] { Turn(-1); });
    Repeat(this, [this] { return OnClickSlugButton(); });
}

void TutorialSelectSlugPresenter::SetSlugDetail(const MasterBaseRacerEntity& master)
{
    SlugName->text = master.Name();
    SireName->text = master.SireNameToString();
    BroodmareName->text = master.BroodmareNameToString();
    HometownName->text = master.MasterHometown()->Name();
    DistanceValue->text = Format(GameConstants::String::Distance, {master.DistanceMin(), master.DistanceMax()});
}

void TutorialSelectSlugPresenter::Turn(int step)
{
    // The target angle is computed from the present one. A step begun in the middle of a turn
    // would stop the stand between two slugs, and the texts would no longer fit the one in front.
    const bool isTurning = _turn && _turn->IsRunning();
    if (isTurning || CommentaryManager::Instance()->IsShowWindow() || GlobalValue::_isSystemWindowShown) return;
    // Wraps around as the stand does: 3 + 1 goes on to 1, and 1 - 1 to 3. The id has to stay in
    // this range, because the result of FindById is used without a check.
    _selectSlug.Set(ExNumber::LoopRange(_selectSlug.Value() + step, 1, kSlugs));
    // With three slugs a step is 120 degrees, negative for a step back.
    const Vector3 turned = _stand->EulerAngles() + Vector3(0, 360.0f / kSlugs * static_cast<float>(step), 0);
    _turn = Tween::EulerAngles(_stand, turned, kTurnSeconds, Ease::OutCubic);
}

Routine TutorialSelectSlugPresenter::OnClickSlugButton()
{
    co_await ExCustomTrigger::OnClick(SlugButton);
    // Read after the tap, so it is the slug selected at that moment.
    const auto slug = MasterBaseRacerModel::Get()->FindById(_selectSlug.Value());
    const bool yes = co_await AskYesNoDialog(Format(GameConstants::DialogMessage::SelectRacer, {slug->Name()}));
    // A "no" or a failed request ends this pass with nothing chosen, and Repeat waits for the next
    // tap.
    if (!yes) co_return;
    const auto reply = co_await HttpClient::Phase0(slug->Id());
    if (!reply) co_return;

    co_await TellInDialog(Format(GameConstants::DialogMessage::SelectRacerConfirm, {slug->Name()}));
    ReportStep("なめ選択完了");
    co_await Tell("90040101");
    TutorialLevelManager::Instance()->ExecuteLoadTutorialPhase0();
}
