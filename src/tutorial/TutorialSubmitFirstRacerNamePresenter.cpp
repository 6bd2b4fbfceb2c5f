/*
 * Shows the first slug's data and lets the player name it. Two repeated routines wait for taps,
 * one on the pedigree button and one on the submit button. A submitted name is converted,
 * validated, confirmed by the player and sent to the server, and a stop at any of these steps
 * leaves the form open. After success the form gives way to the happy slug, a short talk and the
 * training scene.
 */
#include "tutorial/TutorialSubmitFirstRacerNamePresenter.h"

#include "data/NameControlManager.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "framework/GameConstants.h"
#include "framework/text/ExString.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "racer/GameRacerView.h"
#include "tutorial/TutorialGuide.h"
#include "ui/Ask.h"
#include "ui/DrevaltValidation.h"
#include "ui/FadeManager.h"
#include "ui/LoadingManager.h"
#include "ways/TutorialLevelManager.h"

namespace {
const ComponentType<TutorialSubmitFirstRacerNamePresenter> kType;

// For texts that a canvas may lack: an absent part is skipped.
void SetText(const Optional<Text>& part, const std::string& text)
{
    if (part) part->text = text;
}
}

void TutorialSubmitFirstRacerNamePresenter::OnStart()
{
    ShowSlug();
    // The model must already hold a slug here, as First() is used unchecked.
    const int slugId = UserRacerModel::Get()->First()->Id();
    Repeat(this, [=, this] { return OnClickPedigreeButton(slugId, DataModelEnum::USER); });
    NameInputField->filter = ExString::DeleteEmoji;
    ExCustomTrigger::OnClick(LeaveButton).Subscribe(this, [this] {
        // Fills in a random name without submitting it, so the player can still edit it or ask for
        // another.
        NameInputField->text = NameControlManager::GetNoDuplicatedRandomFullName();
    });
    Repeat(this, [this] { return OnClickSubmitNameButton(); });
    FadeManager::Instance()->ExecuteFadeIn(0.2f);
    Start(TutorialGuide::Talk({"90050101", "90050102", "90050103", "90050104", "90050105"},
                              {UserModel::Player()->Name()}));
}

void TutorialSubmitFirstRacerNamePresenter::ShowSlug()
{
    const auto slug = UserRacerModel::Get()->First();
    NameValue->text = slug->Name();
    SireName->text = slug->SireNameText();
    BroodmareName->text = slug->BroodmareNameText();
    // Set to empty on purpose, so that no text from the canvas remains.
    BroodmareSireName->text = "";
    SetText(SexValue, ExSexEnum::Name(slug->SexType()));
    SetText(AgeValue, slug->AgeToString());
    SetText(ColorValue, slug->BodyColorName());
    GameRacerView::InitializeSlugAppearance(UserFoalInfoHeader, slug);
}

// Shows the slug, happy about its new name.
void TutorialSubmitFirstRacerNamePresenter::ShowItsJoy()
{
    NamedSlug->SetActive(true);
    GameRacerView::InitializeSlugAppearance(NamedSlug, UserRacerModel::Get()->First());
    GameRacerView::LetSlugBeam(NamedSlug);
}

Routine TutorialSubmitFirstRacerNamePresenter::OnClickPedigreeButton(int userRacerId, DataModelEnum dataModel)
{
    co_await ExCustomTrigger::OnClick(PedigreeButton);
    const auto pedigree = co_await HttpClient::PedigreeApi(userRacerId, dataModel);
    // The reply serves as a sign of success here: the pedigree screen gets the id, not the reply.
    if (pedigree) CommonView::CreatePedigree(userRacerId, RaceRacerTypeEnum::PLAYER);
}

Routine TutorialSubmitFirstRacerNamePresenter::OnClickSubmitNameButton()
{
    co_await ExCustomTrigger::OnClick(SubmitNameButton);
    // Converted before all else, so that the check, the question, the server and the talk share
    // one spelling: "なめ" becomes "ナメ".
    const std::string name = ExString::ToKatakanaFromHiragana(NameInputField->text);
    // Returns true when it refuses the name.
    if (DrevaltValidation::SlugName(name)) co_return;
    const bool yes = co_await AskYesNoDialog(Format(GameConstants::DialogMessage::SubmitSlugName, {name}));
    if (!yes) co_return;
    // Names the first foal, while the screen shows the model's first slug. They are the same as
    // long as the player owns just this one foal.
    const auto reply = co_await HttpClient::Phase1(UserRacerModel::Get()->FindAllFoal().at(0)->Id(), name);
    if (!reply) co_return;

    // Hidden after the server has accepted the name, since a failed request must leave the input
    // in place for another try.
    NameChangeCanvas->SetActive(false);
    UserFoalInfoHeader->SetActive(false);
    ShowItsJoy();
    co_await TutorialGuide::Talk({"90080101", "90080102"}, {name});
    LoadingManager::Instance()->Show(LoadingManager::ShowType::FadeParallel);
    TutorialLevelManager::Instance()->ExecuteLoadStartTraining();
}
