/*
 * Turns the three choices into the id of a training menu, keeps that id in
 * GlobalValue::selectTrainingId, and sends it to the server when the training button is clicked.
 * OnStart sets up the watchers that refresh the screen and the repeated routine that handles one
 * click at a time. Advise and HoldTraining are virtual, so a derived presenter can replace the
 * advice or the request and keep the rest.
 */
#include "care/TrainingPresenter.h"

#include "data/GameUserAchievementModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "framework/GameConstants.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "racer/GameRacerView.h"
#include "store/master/MasterTrainingMenuModel.h"
#include "ui/Ask.h"
#include "ui/DrevaltValidation.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<TrainingPresenter> kType;
constexpr int kCost = GameConstants::Value::ApTraining;
constexpr int kManyTrainings = 1000;
}

void TrainingPresenter::OnStart()
{
    UserRacerInfo1->Host()->SetName(std::to_string(GlobalValue::selectedRacerId));
    GameRacerView::InitializeSlugAppearance(Slug, UserRacerModel::Get()->FindSelectRacerById());
    Watch(this, [this] { return MenuId(); }).Subscribe(this, [this](int menuId) {
        GlobalValue::selectTrainingId = menuId;
        // Choices count from 1 and Courses from 0: when 2 is chosen, Courses[1] is shown and the
        // others are hidden.
        for (int i = 0; i < std::ssize(Courses); ++i) Courses[i]->SetActive(i + 1 == Course->chosen);
        // The gutter has no choice of partner and intensity.
        WhoAndHowMuchBlock->SetActive(Course->chosen == static_cast<int>(TrainingCourseMaterialEnum::Groove));
    });
    Watch(this, [] { return UserModel::Player()->ActivePoints(); }).Subscribe(this, [this](int points) {
        Cost->text = Format(GameConstants::String::ConsumeStaminaValue, {kCost, points});
        // One point is enough to enable the button; the full cost is checked in Train after the
        // click.
        TrainingButton->interactable = points > 0;
    });
    ExCustomTrigger::OnClick(RecommendTrainingButton).Subscribe(this, [this] { Recommend(); });
    // Train serves a single click, so an early return in it only leads back to waiting for the
    // next one.
    Repeat(this, [this] { return Train(); });
    Start([this]() -> Routine {
        co_await NextFrame();  // the card has its racer by then
        UserRacerInfo1->ApplyTrainigEffect();
    });
}

int TrainingPresenter::MenuId() const
{
    const auto menu = MasterTrainingMenuModel::Get()->FindByTrainig(Course->chosen, Treatment->chosen, Intensity->chosen);
    // 0 stands for a combination that has no menu.
    return menu ? menu->Id() : 0;
}

TrainingAdvice TrainingPresenter::Advise() const
{
    const auto racer = UserRacerModel::Get()->FindSelectRacerById();
    return TrainingAdvice::For({racer->Speed(), racer->Stamina(), racer->Acceleration(), racer->Spirit(),
                                racer->DiffWithBestWeightText()});
}

void TrainingPresenter::Recommend()
{
    const TrainingAdvice advice = Advise();
    // Setting the choices is enough: the watcher on MenuId in OnStart then updates the stored id
    // and the pictures.
    Course->chosen = static_cast<int>(advice.course);
    Treatment->chosen = static_cast<int>(advice.treatment);
    Intensity->chosen = static_cast<int>(advice.type);
    Start(Tell(ExTrainingCourseMaterialEnum::TrainingComment(advice.course)));
}

Stream<Unit> TrainingPresenter::HoldTraining() const
{
    return HttpClient::TrainingApi(GlobalValue::selectedRacerId, MenuId()).AsUnit();
}

Routine TrainingPresenter::Train() const
{
    co_await ExCustomTrigger::OnClick(TrainingButton);
    if (!DrevaltValidation::EnoughActivePoint(kCost)) co_return;
    const auto training = co_await HoldTraining();
    // A failed request ends the round here, before the achievement and the change of world.
    if (!training) co_return;
    // The total is read after the request has succeeded. From 1000 on the condition holds after
    // each further training too, not just once.
    if (UserModel::Player()->TotalTraining() >= kManyTrainings)
        GameUserAchievementModel::Get()->ClearAchievement(AchievementEnum::TrainingThousandTimes);
    WorldLevelManager::Instance()->ExecuteLoadTrainingAnimation(static_cast<TrainingCourseMaterialEnum>(Course->chosen));
}
