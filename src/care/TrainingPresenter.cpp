#include "care/TrainingPresenter.h"

#include "care/ConditionComment.h"
#include "care/TrainingAdvice.h"
#include "data/GameUserAchievementModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/ui/Canvas.h"
#include "framework/AudioManager2.h"
#include "framework/ExCustomTrigger.h"
#include "framework/Format.h"
#include "framework/GlobalValue.h"
#include "home/WorldLevelManager.h"
#include "net/HttpClient.h"
#include "store/master/MasterTrainingMenuModel.h"
#include "ui/Ask.h"
#include "ui/BackKey.h"
#include "ui/DrevaltValidation.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<TrainingPresenter> kType;
constexpr int kCost = 1;  // action points
constexpr int kManyTrainings = 1000;
}

TrainingPresenter::TrainingPresenter()
{
    MaterialId = TrainingCourseMaterialEnum::Concrete;
    TreatmentId = TrainingTreatmentEnum::Solo;
    TypeId = TrainingTypeEnum::Easy;
}

void TrainingPresenter::OnStart()
{
    UserRacerInfo1->Host()->SetName(std::to_string(GlobalValue::selectedRacerId));
    Follow();
    Watch(this, [this] { return MenuId(); }).Subscribe(this, [this](int menuId) {
        GlobalValue::selectTrainingId = menuId;
        ShowChoice();
    });
    Watch(this, [] { return UserModel::Player()->ActivePoints(); }).Subscribe(this, [this](int points) {
        ConsumeStaminaValue->text = Format("ヤル気<space=2><voffset=3>-</voffset>{0}({1})", {kCost, points});
        TrainingButton->interactable = points > 0;
    });
    ExCustomTrigger::OnClick(RecommendTrainingButton).Subscribe(this, [this] { Recommend(); });
    Repeat(this, [this] { return OnClickTrainingButton(); });

    ExCustomTrigger::OnClick(BackButton, "se_17").Subscribe(this, [this] { Close(); });
    const auto canvas = Host()->Get<Canvas>();
    OnBackKey(BackButton->Host(), [canvas] { return canvas->IsEnabled() && MayGoBack(); }).First().Subscribe(this, [this] {
        AudioManager2::Instance()->PlaySE("se_17");
        Close();
    });
    Start([this]() -> Routine {
        co_await NextFrame();  // the card has its racer by then
        UserRacerInfo1->ApplyTrainigEffect();
    });
}

// Each button stands for one choice of its group.
void TrainingPresenter::Follow()
{
    const auto choose = [this](Handle<Button> button, auto& choice, auto value) {
        ExCustomTrigger::OnClick(button, "se_18").Subscribe(this, [&choice, value] { choice = value; });
    };
    choose(ConcreteButton, MaterialId, TrainingCourseMaterialEnum::Concrete);
    choose(SoilButton, MaterialId, TrainingCourseMaterialEnum::Soil);
    choose(BlockButton, MaterialId, TrainingCourseMaterialEnum::Block);
    choose(GrooveButton, MaterialId, TrainingCourseMaterialEnum::Groove);
    choose(RunningAloneButton, TreatmentId, TrainingTreatmentEnum::Solo);
    choose(RidingAreastButton, TreatmentId, TrainingTreatmentEnum::Rival);
    choose(EasyButton, TypeId, TrainingTypeEnum::Easy);
    choose(HardButton, TypeId, TrainingTypeEnum::Hard);
    choose(DriveButton, TypeId, TrainingTypeEnum::Drive);
}

int TrainingPresenter::MenuId() const
{
    const auto menu = MasterTrainingMenuModel::Get()->FindByTrainig(
        static_cast<int>(MaterialId), static_cast<int>(TreatmentId), static_cast<int>(TypeId));
    return menu ? menu->Id() : 0;
}

void TrainingPresenter::ShowChoice() const
{
    const auto show = [this](Handle<Button> button, bool isChosen) {
        button->Host()->Get<Image>()->sprite = isChosen ? SelectedButtonSprite : NotSelectedButtonSprite;
    };
    show(ConcreteButton, MaterialId == TrainingCourseMaterialEnum::Concrete);
    show(SoilButton, MaterialId == TrainingCourseMaterialEnum::Soil);
    show(BlockButton, MaterialId == TrainingCourseMaterialEnum::Block);
    show(GrooveButton, MaterialId == TrainingCourseMaterialEnum::Groove);
    show(RunningAloneButton, TreatmentId == TrainingTreatmentEnum::Solo);
    show(RidingAreastButton, TreatmentId == TrainingTreatmentEnum::Rival);
    show(EasyButton, TypeId == TrainingTypeEnum::Easy);
    show(HardButton, TypeId == TrainingTypeEnum::Hard);
    show(DriveButton, TypeId == TrainingTypeEnum::Drive);
    WhoAndHowMuchBlock->SetActive(MaterialId == TrainingCourseMaterialEnum::Groove);  // there is one way to stroll
}

void TrainingPresenter::Recommend()
{
    const auto racer = UserRacerModel::Get()->FindSelectRacerById();
    const auto advice = TrainingAdvice::For({racer->Speed(), racer->Stamina(), racer->Acceleration(), racer->Spirit(),
                                             racer->DiffWithBestWeightText()});
    MaterialId = advice.course;
    TreatmentId = advice.treatment;
    TypeId = advice.type;
    Start(Tell(ExTrainingCourseMaterialEnum::TrainingComment(advice.course)));
}

// The courses have no worlds yet: the trainer tells at once how it went.
Routine TrainingPresenter::OnClickTrainingButton() const
{
    co_await ExCustomTrigger::OnClick(TrainingButton);
    if (!DrevaltValidation::EnoughActivePoint(kCost)) co_return;
    const auto training = co_await HttpClient::TrainingApi(GlobalValue::selectedRacerId, MenuId());
    if (!training) co_return;
    if (UserModel::Player()->TotalTraining() >= kManyTrainings) {
        GameUserAchievementModel::Get()->ClearAchievement(AchievementEnum::TrainingThousandTimes);
        GameUserAchievementModel::Get()->UpdateStatus();
    }
    const auto racer = UserRacerModel::Get()->FindSelectRacerById();
    co_await Tell(ConditionComment(static_cast<int>(racer->ConditionId()), racer->DiffWithBestWeightText()));
    WorldLevelManager::Instance()->ExecuteLoadFeed();
}

void TrainingPresenter::Close() const
{
    LevelManager2::SetActiveFooterUI(true);
    LevelManager2::Instance()->ClearLastStackObject(1);
}
