/*
 * Opens the envelopes of the last draw and then offers the ways on from there. OnStart reads the
 * drawn ids from GlobalValue and prepares the envelopes; OpenEnvelopes plays them in turn and then
 * calls ShowChoice, which connects the faces and starts the routines for the buttons. The event
 * system is off while envelopes open and on whenever the player has something to close or choose.
 */
#include "shop/GachaResultPresenter.h"

#include <algorithm>

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/ui/Canvas.h"
#include "framework/GameConstants.h"
#include "framework/state/GlobalValue.h"
#include "framework/touch/ExCustomTrigger.h"
#include "shop/LotteryDraw.h"
#include "ui/Ask.h"
#include "ui/BackKey.h"
#include "ui/LevelManager2.h"
#include "ways/TutorialLevelManager.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<GachaResultPresenter> kType;

constexpr Vector3 kAlone{2.6f, 2.6f, 1};  // the scale of a single envelope

bool IsTutorial() { return UserModel::Player()->GameStateType() == GameStateEnum::TUTORIAL_PHASE7; }
// This list runs parallel to gachaUserRacerIdList and needs an entry for each envelope shown.
bool IsNew(int place) { return GlobalValue::gachaUserRacerIsFreshlyAcquiredList[static_cast<std::size_t>(place)]; }

// The lottery just drawn; null if it was free, or drawn with a ticket.
Row<GachaEntity> LotteryWithPrice()
{
    const auto lottery = GachaModel::Get()->FindById(GlobalValue::selectGachaId);
    // Tests for a range of currencies, so its ends depend on the order of CostTypeEnum. A currency
    // outside the range would get no button for another draw.
    const bool hasPrice = lottery && lottery->CostId() >= static_cast<int>(CostTypeEnum::Gem) &&
                          lottery->CostId() <= static_cast<int>(CostTypeEnum::FriendPoint);
    return hasPrice && !IsTutorial() ? lottery : nullptr;
}
}

void GachaResultPresenter::OnStart()
{
    for (const auto& button : {backButton, onceAgainGachaButton, panelButton}) button->Host()->SetActive(false);
    // Limited by both lists: 10 ids and 8 envelopes would show 8, and a single id leaves the other
    // envelopes hidden.
    _count = static_cast<int>(std::min(GlobalValue::gachaUserRacerIdList.size(), envelopeList.size()));
    for (std::size_t i = 0; i < envelopeList.size(); ++i) {
        const bool isDrawn = static_cast<int>(i) < _count;
        envelopeList[i]->Host()->SetActive(isDrawn);
        if (isDrawn) envelopeList[i]->PrepareEnvelope(UserRacerModel::Get()->FindById(GlobalValue::gachaUserRacerIdList[i]));
    }
    if (_count == 1) Envelopes->SetScale(kAlone);
    Start(OpenEnvelopes());
}

Routine GachaResultPresenter::OpenEnvelopes()
{
    LevelManager2::SetActiveEventSystem(false);
    for (int place = 0; place < _count; ++place) {
        const auto envelope = envelopeList[static_cast<std::size_t>(place)];
        envelope->OpenEnvelope();
        co_await Seconds(0.5);
        envelope->ChangeToIcon(IsNew(place));
        co_await Seconds(0.5);
        if (!IsNew(place)) continue;
        // The player has to be able to close the details, so input is on just for that time and
        // off again before the next envelope.
        LevelManager2::SetActiveEventSystem(true);
        co_await ShowDetail(place);
        LevelManager2::SetActiveEventSystem(false);
    }
    co_await Seconds(0.5);
    LevelManager2::SetActiveEventSystem(true);
    // Comes before the notice of the bonus, so that the buttons are already in place when that
    // dialog closes.
    ShowChoice();
    const bool hasBonus = GachaBonusPackModel::Get()->IsGachaBonus(GlobalValue::selectGachaId);
    if (hasBonus) co_await TellInDialog(GameConstants::DialogMessage::GetGachaOmake);
}

// Ends when the player has closed the details.
Routine GachaResultPresenter::ShowDetail(int place) const
{
    // The screen counts envelopes from 1, so place 2 of racer 17 is named "17_3".
    const auto detail =
        GachaView::CreateGachaDetailUI(GlobalValue::gachaUserRacerIdList[static_cast<std::size_t>(place)], place + 1);
    // The handle turns false once the detail screen is destroyed, which is the sign that the
    // player has closed it.
    co_await Until([detail] { return !detail; });
}

void GachaResultPresenter::ShowChoice()
{
    // Connected only now, so that a touch during the opening cannot bring up the details of a face
    // not yet shown.
    for (int place = 0; place < _count; ++place)
        ExCustomTrigger::OnClick(envelopeList[static_cast<std::size_t>(place)]->EnvelopeButton)
            .Subscribe(this, [=, this] { Start(ShowDetail(place)); });

    backButton->Host()->SetActive(true);
    panelButton->Host()->SetActive(true);
    Start(WaitForBackProcessing());

    const auto lottery = LotteryWithPrice();
    // The ways back are set up before this return, so they are there even when the draw cannot be
    // repeated.
    if (!lottery) return;
    Cost->text = lottery->CostToString();
    onceAgainGachaButton->Host()->SetActive(true);
    // The lottery is captured by value, because the routine goes on long after this method has
    // returned. Repeating it lets the player try again after a purchase that was called off.
    Repeat(this, [=, this]() -> Routine {
        co_await ExCustomTrigger::OnClick(onceAgainGachaButton);
        co_await LotteryDraw::Buy(lottery, HorizontalAlign::Center);
    });
}

Routine GachaResultPresenter::WaitForBackProcessing()
{
    const auto canvas = Host()->Get<Canvas>();
    const auto isOnTop = [canvas] { return canvas->IsEnabled() && MayGoBack(); };  // else the key closes the details
    co_await FirstOf({ExCustomTrigger::OnClick(backButton, "se_17").AsUnit(),
                      ExCustomTrigger::OnClick(panelButton, "se_16", false).AsUnit(),
                      OnBackKey(backButton->Host(), isOnTop)});
    // In the tutorial, going back leads on to its next step, without the notice about too many
    // sires.
    if (IsTutorial()) co_return TutorialLevelManager::Instance()->ExecuteLoadZoomBroodmare();
    // Only tells the player; the way home stays open once the dialog is closed.
    if (UserRacerModel::Get()->HasTooManySires()) co_await TellInDialog(GameConstants::DialogMessage::OverSire);
    WorldLevelManager::Instance()->ExecuteGachaReturnToHome();
}
