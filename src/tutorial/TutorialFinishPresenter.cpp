#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/device/Reports.h"
#include "engine/ui/Button.h"
#include "framework/AudioManager2.h"
#include "framework/BaseViewPresenter.h"
#include "framework/Privacy.h"
#include "framework/ReportStep.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/Downloader.h"
#include "net/HttpClient.h"
#include "store/master/MasterAdustEventsModel.h"
#include "ui/Ask.h"
#include "ui/CommentaryManager.h"
#include "ui/CommonView.h"
#include "ui/FadeManager.h"
#include "ui/LevelManager2.h"
#include "ways/WorldLevelManager.h"

namespace {
void ReportFinish()
{
    ReportStep("後半突破");
    if (Privacy::IsOptOut()) return;
    Analytics::Get().Report("チュートリアル突破");
    const auto event = MasterAdustEventsModel::Get()->FindByRelation(AdustEventsRelationEnum::GameTime, "3");
    if (event) Attribution::Get().Report(event->Token());
}

// The end of the tutorial: the farm's work is summed up once more, then the normal game begins.
class TutorialFinishPresenter : public BaseViewPresenter<CommonView> {
public:
    void OnStart() override
    {
        // Removes the screens of the tutorial's home, which do not work in the normal game.
        LevelManager2::Instance()->ClearChildRootObject();
        LevelManager2::Instance()->ClearRootObjectDontDestroy();
        FadeManager::Instance()->ExecuteFadeIn(0.2f);
        Repeat(this, [this] { return OnClickOkButton(); });
    }

private:
    Routine OnClickOkButton() const
    {
        co_await ExCustomTrigger::OnClick(OkButton);
        ReviewObject->SetActive(false);
        const auto advisor = CommentaryManager::Instance();
        const auto farewell = advisor->Start(TellUntilOk("91160101"));
        advisor->AddMessage({"91160102", "91160103", "91160104"});
        co_await farewell;
        if (!co_await Finish()) co_return ReviewObject->SetActive(true);

        AudioManager2::Instance()->PlayBGM("bgm_39");
        co_await Downloader::Instance()->DownloadRoutine([] { CommonView::CreateDownloadWindow(); }, false);
        co_await AudioManager2::Instance()->LoadAudioClipRoutine();
        WorldLevelManager::Instance()->ExecuteLoadTraining(UserRacerModel::Get()->FindAllRacer().at(0), false);
    }
    // If the tutorial has ended before, but the request for the day's news failed, only that is repeated.
    static RoutineOf<bool> Finish()
    {
        if (UserModel::Player()->IsGameStateTutorial()) {
            const auto end = co_await HttpClient::Finish();
            if (!end) co_return false;
            ReportFinish();
        }
        const auto news = co_await HttpClient::GetDailyInfoApi();
        co_return bool(news);
    }

    FIELD(Handle<Button>, OkButton);
    FIELD(Handle<Object>, ReviewObject);
};
const ComponentType<TutorialFinishPresenter> kType;
}
