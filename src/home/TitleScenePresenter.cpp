#include "home/TitleScenePresenter.h"

#include <algorithm>

#include "data/UserAccountModel.h"
#include "data/UserModel.h"
#include "data/UserRaceRecordModel.h"
#include "engine/App.h"
#include "engine/Files.h"
#include "engine/Log.h"
#include "engine/Templates.h"
#include "engine/device/Reports.h"
#include "framework/AppDefine.h"
#include "framework/AudioManager2.h"
#include "framework/GameConstants.h"
#include "framework/Privacy.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "home/DailyNews.h"
#include "home/LocalTables.h"
#include "home/OpeningPresenter.h"
#include "home/TitleLanding.h"
#include "net/AssetBundleManager.h"
#include "net/Downloader.h"
#include "net/HttpClient.h"
#include "net/NetworkManager.h"
#include "net/UnsavedTables.h"
#include "racer/GameRacerView.h"
#include "social/SocialManager.h"
#include "store/PlayerPrefRepository.h"
#include "ui/Ask.h"
#include "ui/BackKey.h"
#include "ui/FadeManager.h"
#include "ui/LoadingManager.h"

namespace {
const ComponentType<TitleScenePresenter> kType;

constexpr float kFadeInSeconds = 0.2f, kSlowFadeInSeconds = 5;

Routine ShowOffers()
{
    constexpr const char* kPlacement = "Title";
    OfferWall::Get().Request(kPlacement);
    co_await Until([] { return OfferWall::Get().IsReady(kPlacement); });
    OfferWall::Get().Show(kPlacement);
}

// The slug on the title: a champion with the number 3.
void Dress(Handle<Skeleton> slug)
{
    GameRacerView::SetSlugFace(slug, 1, 2, 1, 3);
    GameRacerView::SetSlugBodyPattern(slug->Host(), 3);
    slug->FindSlot("Zekken")->attachment = "Zekken03";
}

// True if the server's file was replaced by one of another day or computer, but the files of this device were not. If
// they belong together, they agree on the last news and, but for this log-in, on the number of log-ins.
bool HasServerAnotherFile(const JsonClass& login)
{
    const auto owner = UserModel::Player();
    const auto* const logins = login["logins"].As<std::int64_t>();
    const auto* const news = login["news"].Text();
    return owner && logins && (*logins != owner->TotalLogins() + 1 || (news && *news != owner->LastDailyTime()));
}

void TellVictories()
{
    if (Privacy::IsOptOut()) return;
    const auto races = UserRaceRecordModel::Get()->FindAllByRaceGradeType(RaceGradeEnum::G1);
    const auto victories = std::ranges::count_if(races, [](const auto& race) { return race->IsWin(); });
    OfferWall::Get().SetUserLevel(static_cast<int>(victories));
}
}

// ---- The title

void TitleScenePresenter::OnStart()
{
    AppDefine::Initialize();
    AudioManager2::Instance()->PlayBGM("bgm_01");
    Advertising::Get().RemoveBanner();
    OpeningGameObject->Get<OpeningPresenter>()->SetAction([this](bool wasTouched) { OpeningEndAction(wasTouched); });
}

void TitleScenePresenter::OpeningEndAction(bool wasTouched)
{
    TitleGameObject->SetActive(true);
    OpeningGameObject->SetActive(false);
    InitializeTitle();
    _fadeIn = FadeManager::Instance()->ExecuteFadeIn(wasTouched ? kFadeInSeconds : kSlowFadeInSeconds);
}

void TitleScenePresenter::InitializeTitle()
{
    Advertising::Get().ShowBanner();
    Dress(slugSkeletonRenderer);
    VersionText->text = Format("バージョン {0}", {AppDefine::GetBundleVersion()});
    AssetBundleManager::ClearAllAssetBundle();

    Repeat(this, [this] { return StartRoutine(); });
    Repeat(this, [this] { return BackUp(); });
    OnBackKey(ThreeDGameObject, MayGoBack).Subscribe(this, [] { App::Current().Quit(); });
    Start(ShowOffers());
    if (isDebugUIEnabled) Templates::Load("Prefabs/Debug/Canvas - DebugTitle")->Clone(TitleGameObject);
}

void TitleScenePresenter::SetTitleBackGround3D(bool is3D)
{
    if (is3D) Advertising::Get().ShowBanner();
    else Advertising::Get().RemoveBanner();
    ThreeDGameObject->SetActive(is3D);
    BackGroundGameObject->SetActive(!is3D);
}

void TitleScenePresenter::CoverTitle()
{
    SetTitleBackGround3D(false);
    TitleCanvas->SetEnabled(false);
}

void TitleScenePresenter::RestoreTitle()
{
    SetTitleBackGround3D(true);
    TitleCanvas->SetEnabled(true);
    LoadingManager::Instance()->Hide(LoadingManager::HideType::Force);
}

// ---- Into the game

Routine TitleScenePresenter::StartRoutine()
{
    co_await ExCustomTrigger::OnClick(GameStartButton);
    AudioManager2::Instance()->PlaySE("se_16");
    if (!NetworkUtil::IsConnectNetwork()) {
        Refuse(GameConstants::DialogMessage::NetworkUnconnect);
        co_return;
    }
    const Running entry = Start(EnterGame());
    co_await Until([entry] { return !entry.IsRunning(); });
    if (const auto error = entry.run()->error()) co_await ComeBack(error);
}

// Brings the title back after an error, and tells the player why.
Routine TitleScenePresenter::ComeBack(std::exception_ptr error)
{
    std::string why = GameConstants::DialogMessage::BackToTitle;
    try {
        std::rethrow_exception(error);
    } catch (const Refusal&) {
        co_return;  // the player was told, and is being led away
    } catch (const std::system_error&) {
        why = GameConstants::DialogMessage::CannotSave;
    } catch (...) {
    }
    RestoreTitle();
    co_await FadeManager::Instance()->ExecuteFadeIn(kFadeInSeconds);
    Refuse(why);
}

Routine TitleScenePresenter::EnterGame()
{
    LoadingManager::Instance()->Show(LoadingManager::ShowType::Force);
    if (!FadeManager::IsFading().Value()) _fadeIn.Stop();  // the slow one, after a story that nobody touched
    co_await FadeManager::Instance()->ExecuteFadeOut();
    CoverTitle();

    const auto visitor = LocalTables::LoadPlayer();
    if (visitor == LocalTables::Visitor::New) co_return co_await WelcomeBeginner();
    co_await FadeManager::Instance()->ExecuteFadeIn(kFadeInSeconds);

    if (visitor == LocalTables::Visitor::Unnamed) {
        LocalTables::MarkPlayer();  // these tables may belong to another farm than the one opened now
        PlayerPrefRepository::Get()->SaveSync();
        if (!AppDefine::PlaysAtHome()) co_return co_await WelcomeStranger();
        if (!co_await HttpClient::OpenFarmAgainApi()) co_return RestoreTitle();
    }
    if (!UserAccountModel::Get()->First()) co_return co_await WelcomeBeginner();
    AudioManager2::Instance()->PlayBGM("bgm_39");
    if (!co_await LogIn()) co_return RestoreTitle();
    if (!UserModel::Player()) co_return co_await WelcomeBeginner();
    co_await FetchContents();
    LocalTables::LoadLocalUserData();
    if (!co_await UnsavedTables::Fetch()) co_return RestoreTitle();  // of those whose files were damaged
    TellVictories();
    LoadingManager::Instance()->Hide(LoadingManager::HideType::Force);
    TitleLanding::ExecuteLogin();
    DailyNews::Fetch();
}

Routine TitleScenePresenter::WelcomeBeginner()
{
    GetView()->CreateGuidelineUI();
    co_await FadeManager::Instance()->ExecuteFadeIn(kFadeInSeconds);
    LoadingManager::Instance()->Hide(LoadingManager::HideType::Force);
}

// The account is lost. Only a server on this computer could find the farm without it.
Routine TitleScenePresenter::WelcomeStranger()
{
    co_await WelcomeBeginner();
    co_await TellInDialog(GameConstants::DialogMessage::AccountIsLost);
}

RoutineOf<bool> TitleScenePresenter::LogIn()
{
    const auto login = co_await HttpClient::AuthLoginApi();
    if (!login) co_return false;
    SocialManager::ReportLogIn(UserAccountModel::Get()->First()->ClientCode());
    if (HasServerAnotherFile(*login)) LocalTables::MarkPlayer();
    co_await CompareCopies((*login)["copies"]);

    const auto friends = co_await HttpClient::GetFriendListApi();
    if (!friends) co_return false;
    LocalTables::LoadMissions();
    if (!co_await UnsavedTables::Fetch()) co_return false;
    co_return co_await PrepareMasterData(login->NeedPart("m").NeedText("h"));
}

// After the server has lost rows and restored older ones, this device's may be newer: all are fetched again.
Routine TitleScenePresenter::CompareCopies(Value copies)
{
    const auto account = UserAccountModel::Get();
    const auto* const number = copies.As<std::int64_t>();  // null for a server that keeps no copies
    const int known = account->First()->Copies();
    if (!number || *number == known) co_return;
    LocalTables::MarkPlayer();
    PlayerPrefRepository::Get()->SaveSync();
    account->UpdateEntityField("copies", copies);
    // If the number is lower, the player has put back a file from before the damage himself.
    if (*number > known) co_await TellInDialog(GameConstants::DialogMessage::FromTheCopy);
}

RoutineOf<bool> TitleScenePresenter::PrepareMasterData(std::string newMasterHash)
{
    const bool isNew = UserAccountModel::Get()->First()->IsUpdateNewMasterVersion(newMasterHash);
    if (!isNew && LocalTables::LoadLocalMasterData()) co_return true;
    if (co_await HttpClient::DownloadMasterDataApi(newMasterHash)) co_return true;
    CrashReports::Get().Report(GameConstants::CRASH_REPORT_RUNTIME_ERROR, "011-198");
    co_return Refuse("エラーです。\nタイトルに戻ります。\n\nエラーコード: 011-198");
}

Routine TitleScenePresenter::FetchContents()
{
    LoadingManager::Instance()->Hide(LoadingManager::HideType::Force);
    const auto owner = UserModel::Player();
    co_await Downloader::Instance()->DownloadRoutine([] { CommonView::CreateDownloadWindow(); },
                                                     owner && owner->IsGameStateTutorial());
    LoadingManager::Instance()->Show(LoadingManager::ShowType::Force);
    co_await AudioManager2::Instance()->LoadAudioClipRoutine();
}

// ---- With a farm from another device

// A server on this computer only knows the farms of its own folder.
void TitleScenePresenter::TellHowToMove()
{
    Refuse(Format(GameConstants::DialogMessage::CopyTheFolder, {Files::PersistentDataPath()}));
}

Routine TitleScenePresenter::BackUp()
{
    co_await ExCustomTrigger::OnClick(ContinuationButton);
    if (AppDefine::PlaysAtHome()) co_return TellHowToMove();
    LocalTables::Load(*UserAccountModel::Get());
    if (!UserAccountModel::Get()->First()) {
        if (!co_await HttpClient::AuthNewApi()) co_return UserAccountModel::Get()->DeleteAll();
        co_await Seconds(0.2);
    }
    CoverTitle();
    const auto screen = GetView()->CanvasBackUp();
    co_await Until([screen] { return !screen; });
    RestoreTitle();
}
