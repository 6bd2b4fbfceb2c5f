/*
 * Takes a new player from the owner's name to a farm, either into the tutorial or past it.
 * Submitting a name founds the farm on the server, fetches the contents and opens the screen of
 * the first racer. Skipping sends similar requests, lets SkipTutorial complete the steps, and
 * loads the training directly. Both routines run under Repeat, so after an early return the button
 * is listened to again. The canvas is disabled during the requests, and enabled again where the
 * player can make another attempt.
 */
#include "tutorial/TutorialOwnerNamePresenter.h"

#include "data/UserAccountModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/device/Reports.h"
#include "engine/ui/Canvas.h"
#include "framework/AppDefine.h"
#include "framework/AudioManager2.h"
#include "framework/GameConstants.h"
#include "framework/Privacy.h"
#include "framework/ReportStep.h"
#include "framework/text/ExString.h"
#include "framework/text/Format.h"
#include "framework/text/StringUtil.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/Downloader.h"
#include "net/HttpClient.h"
#include "net/NetworkManager.h"
#include "social/SocialManager.h"
#include "tutorial/SkipTutorial.h"
#include "ui/Ask.h"
#include "ui/DrevaltValidation.h"
#include "ui/FadeManager.h"
#include "ui/LoadingManager.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<TutorialOwnerNamePresenter> kType;

// The order of the texts fixes the cohort numbers: "0 円" is number 1 and "1 年" is number 5. After
// an opt-out none is set.
void ReportBeginner()
{
    constexpr const char* kCohorts[] = {"0 円", "0 勝", "牧場(小)-合宿所(小)", "0 人", "1 年"};
    if (Privacy::IsOptOut()) return;
    for (int number = 1; const char* const cohort : kCohorts) OfferWall::Get().SetCohort(number++, cohort);
}
}

void TutorialOwnerNamePresenter::InitializeOwnerName()
{
    OwnerInputField->text = "ヴェルコ";
    OwnerInputField->filter = ExString::DeleteEmoji;
    Repeat(this, [this] { return SubmitOwnerNameRoutine(); });
}

Routine TutorialOwnerNamePresenter::SubmitOwnerNameRoutine()
{
    co_await ExCustomTrigger::OnClick(SubmitOwnerNameButton);
    // Copied once, so that the name checked and confirmed is also the one sent, whatever happens
    // to the field meanwhile.
    const std::string name = OwnerInputField->text;
    // Returns true when it refuses the name.
    if (DrevaltValidation::OwnerName(name)) co_return;
    const bool yes = co_await AskYesNoDialog(
        Format(GameConstants::DialogMessage::SubmitUserName, {StringUtil::Size(name, 40)}));
    if (!yes) co_return;

    const auto canvas = Host()->Get<Canvas>();
    LoadingManager::Instance()->Show(LoadingManager::ShowType::Force);
    canvas->SetEnabled(false);
    // On success the canvas stays disabled, as the next screen takes over.
    if (!co_await FoundFarm(name)) co_return canvas->SetEnabled(true);
    co_await FetchContents(true);

    LoadingManager::Instance()->Show(LoadingManager::ShowType::FadeParallel);
    co_await FadeManager::Instance()->ExecuteFadeOut();
    GetView()->CreateFirstRacerUI();
}

// If a step after the creation of the account fails, the next attempt uses the same account.
RoutineOf<bool> TutorialOwnerNamePresenter::FoundFarm(std::string ownerName)
{
    if (!UserAccountModel::Get()->First()) {
        const auto account = co_await HttpClient::AuthNewApi();
        if (!account) {
            // Leaves no account behind, so that the next attempt asks for a new one instead of
            // trying to log in.
            UserAccountModel::Get()->DeleteAll();
            co_return false;
        }
    }
    // Runs on each attempt that gets this far, also when the account existed before.
    ReportBeginner();
    ReportStep("オーナーデータ作成");

    const auto login = co_await HttpClient::AuthLoginApi();
    if (!login) co_return false;
    SocialManager::ReportLogIn(UserAccountModel::Get()->First()->ClientCode());
    const auto farm = co_await HttpClient::Start(ownerName);
    if (!farm) co_return false;

    const auto masterData = co_await HttpClient::DownloadMasterDataApi(login->NeedPart("m").NeedText("v"));
    if (masterData) co_return true;
    CrashReports::Get().Report(GameConstants::CRASH_REPORT_RUNTIME_ERROR, "011-197");
    co_return Refuse("エラーです。\nタイトルに戻ります。\n\nエラーコード: 011-197");
}

// Both ways into the game use this. The flag is passed to the downloader, and decides whether the
// step is reported.
Routine TutorialOwnerNamePresenter::FetchContents(bool isTutorial)
{
    UserModel::Player()->InitializeActionPoint();
    // The loading sign makes way for the download window, and returns while the sounds are loaded.
    LoadingManager::Instance()->Hide(LoadingManager::HideType::Force);
    NetUtil::SystemNetHttpRequest(AppDefine::REQUEST_URI() + "u/ve");
    co_await Downloader::Instance()->DownloadRoutine([] { CommonView::CreateDownloadWindow(); }, isTutorial);
    if (isTutorial) ReportStep("1回目のダウンロード完了");

    LoadingManager::Instance()->Show(LoadingManager::ShowType::Force);
    co_await AudioManager2::Instance()->LoadAudioClipRoutine();
    LoadingManager::Instance()->Hide(LoadingManager::HideType::Force);
}

// ---- Without the tutorial

void TutorialOwnerNamePresenter::SetSkipTutorial()
{
    // From here on the player has two ways to go on, each with its own button and its own repeated
    // routine.
    SkipTutorialButton->Host()->SetActive(true);
    Repeat(this, [this] { return SkipTutorialRoutine(); });
}

// Unlike FoundFarm, this asks for a new account each time, without looking for one that is stored.
Routine TutorialOwnerNamePresenter::SkipTutorialRoutine()
{
    co_await ExCustomTrigger::OnClick(SkipTutorialButton);
    const auto canvas = Host()->Get<Canvas>();
    LoadingManager::Instance()->Show(LoadingManager::ShowType::Force);
    canvas->SetEnabled(false);
    const auto account = co_await HttpClient::AuthNewApi();
    if (!account) {
        UserAccountModel::Get()->DeleteAll();
        co_return canvas->SetEnabled(true);
    }
    SocialManager::ReportLogIn(UserAccountModel::Get()->First()->ClientCode());
    if (!Privacy::IsOptOut()) OfferWall::Get().SetUserLevel(0);
    const std::string ownerName = OwnerInputField->text;
    if (!co_await HttpClient::Start(ownerName)) co_return canvas->SetEnabled(true);
    // The parts `m` and `v` come from the reply to AuthNewApi, as this way sends no separate
    // login.
    if (!co_await HttpClient::DownloadMasterDataApi(account->NeedPart("m").NeedText("v"))) {
        Refuse("マスターデータがおかしいよ。");
        co_return;
    }
    // The training loaded at the end needs a racer, and the slug becomes one during these steps.
    if (!co_await SkipTutorial()) co_return canvas->SetEnabled(true);
    if (!co_await HttpClient::GetDailyInfoApi()) co_return;
    // The tutorial is over by now, so the flag is false and no download step is reported.
    co_await FetchContents(false);
    WorldLevelManager::Instance()->ExecuteLoadTraining(UserRacerModel::Get()->FindAllRacer().at(0), false);
}
