/*
 * Runs the naming of a foal for the screens derived from it. A subclass calls ShowFoal, which
 * fills in the texts and sets up the buttons; then the player can draw random names, change the
 * crown name, view the pedigree or submit. A submitted name is checked, confirmed by the player
 * and sent to the server, and only after that does GoOn of the subclass take over.
 */
#include "breeding/NamingPresenter.h"

#include "data/NameControlManager.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "framework/GameConstants.h"
#include "framework/enums/DataEnums.h"
#include "framework/text/ExString.h"
#include "framework/text/Format.h"
#include "framework/text/StringUtil.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "ui/Ask.h"
#include "ui/DrevaltValidation.h"

void NamingPresenter::ShowFoal(const Row<UserRacerEntity>& foal, const Parents& parents)
{
    // Stored before the buttons are set up, because the pedigree and submit routines take the
    // foal's id from here.
    _foal = foal;
    BaseSlugProperty.Initialize(foal);
    ColorValue->text = foal->BodyColorName();
    SireNameValue->text = parents.sire;
    BroodmareNameValue->text = parents.broodmare;
    BroodmareSireNameValue->text = parents.broodmareSire;
    AskForName();
}

void NamingPresenter::AskForName()
{
    NameInputField->filter = ExString::DeleteEmoji;
    // Despite its name, this button closes nothing: it puts a new random name into the field.
    ExCustomTrigger::OnClick(LeaveButton).Subscribe(this, [this] { ProposeName(); });
    ExCustomTrigger::OnClick(ChangeNameButton).Subscribe(this, [this] { ChangeCrownName(); });
    // The crown name is changed on another screen, so its text here follows the player's data, not
    // the click.
    Watch(this, [] { return UserModel::Player()->CrownName(); }).Subscribe(this, [this](const std::string& crownName) {
        ShowCrownName(crownName);
    });
    Repeat(this, [this] { return OnClickPedigreeButton(); });
    Repeat(this, [this] { return OnClickExecuteNameButton(); });
}

void NamingPresenter::ProposeName() const
{
    using namespace NameControlManager;
    const auto owner = UserModel::Player();
    // Replaces whatever was typed. A crown name, if the player has one, becomes part of the random
    // name, and the flag tells whether it goes in front.
    NameInputField->text =
        owner->CrownName().empty()
            ? GetNoDuplicatedRandomFullName()
            : GetNoDuplicatedRandomFullNameWithCrown(owner->CrownName(), owner->IsPrefixCrownName());
}

void NamingPresenter::ShowCrownName(const std::string& crownName)
{
    CurrentNameValue->text = crownName.empty() ? "設定ナシ" : crownName;
    ChangeNameButton->Host()->GetFirstBelow<Text>()->text = crownName.empty() ? "設定" : "変更";
}

Routine NamingPresenter::OnClickPedigreeButton() const
{
    co_await ExCustomTrigger::OnClick(PedigreeButton);
    const auto pedigree = co_await HttpClient::PedigreeApi(_foal->Id(), DataModelEnum::USER);
    // The pedigree screen opens only once the data has arrived; otherwise the click has no effect.
    if (pedigree) CommonView::CreatePedigree(_foal->Id(), RaceRacerTypeEnum::PLAYER);
}

Routine NamingPresenter::OnClickExecuteNameButton() const
{
    co_await ExCustomTrigger::OnClick(ExecuteNameButton);
    // Converted before the checks, so that they, the question and the server all get the same
    // name: はな is handled as ハナ.
    const std::string name = ExString::ToKatakanaFromHiragana(NameInputField->text);
    // Both return true when they refuse the name.
    if (DrevaltValidation::SlugName(name) || DrevaltValidation::EqualSlugName(name)) co_return;
    const bool yes = co_await AskYesNoDialog(
        Format(GameConstants::DialogMessage::SubmitUserName, {StringUtil::Size(name, NameSize())}));
    if (!yes) co_return;
    const auto naming = co_await HttpClient::GiveBirthApi(name, _foal->Id());
    // If the server does not accept the name, the text stays in the field and the player can
    // submit again.
    if (!naming) co_return;

    co_await Tell("04140101", {name});
    GoOn(_foal);
}
