/*
 * Fills a list with name cards cloned from a template, first from a fixed set and then from the
 * input field. Each card's erase button starts a routine that waits for the answer of a dialog and
 * destroys the card only on a yes. The dialog lives on its own canvas, which is gone before the
 * answer is returned.
 */
#include "ui/FirstScreen.h"

#include "engine/Templates.h"
#include "engine/Tween.h"
#include "framework/ExCustomTrigger.h"

namespace {
const ComponentType<FirstScreen> kScreen;
const ComponentType<FirstNameCard> kCard;
const ComponentType<FirstQuestion> kQuestion;

constexpr const char* kNames[] = {"ゴロゴロウ", "シロップ", "ドロンコキング", "ノンビリヤ", "コケマクラ", "ツユノサキ",
                                  "シズクチャン", "アジサイロード", "イナズマドロン"};
constexpr const char* kFaces[] = {"slug/glad", "slug/asking", "slug/worried"};
}

void FirstScreen::OnStart()
{
    for (const char* const name : kNames) AddCard(name);
    ExCustomTrigger::OnClick(WriteButton).Subscribe(this, [this] { Write(); });
    ExCustomTrigger::OnClick(BackButton, "se_17").Subscribe(this, [] { App::Current().Quit(); });
}

void FirstScreen::Write()
{
    if (NameInput->text.empty()) return;
    // Takes the text and empties the field in one step, ready for the next name.
    AddCard(std::exchange(NameInput->text, ""));
}

// The newest name stands on top.
void FirstScreen::AddCard(const std::string& name)
{
    const auto card = NameCard->Clone(NameCard->Parent());
    card->SetActive(true);
    card->SetSiblingIndex(0);
    const auto parts = card->Get<FirstNameCard>();
    parts->NameText->text = name;
    // The count includes the template and the new card. With nothing else below the parent, the
    // first card gets 2 % 3 = 2, "slug/worried", and the second 3 % 3 = 0, "slug/glad".
    parts->Face->sprite = Sprite(kFaces[card->Parent()->ChildCount() % std::size(kFaces)]);
    ExCustomTrigger::OnClick(parts->EraseButton).Subscribe(card, [=, this] { Start(Erase(card, name)); });
}

// Takes the name by value, so that the coroutine owns its copy.
Routine FirstScreen::Erase(Handle<Object> card, std::string name)
{
    if (co_await FirstQuestion::Ask("「" + name + "」を消します。\nよろしいですか？")) card->Destroy();
}

RoutineOf<bool> FirstQuestion::Ask(std::string question)
{
    const auto canvas = Templates::Load("Prefabs/UI/Canvas - FirstQuestion")->Clone();
    const auto dialog = canvas->Get<FirstQuestion>();
    dialog->QuestionText->text = question;
    dialog->Paper->SetScale({0.8f, 0.8f, 1});
    // OutBack overshoots: the paper grows from 0.8 to slightly more than full size before it
    // settles at 1.
    Tween::Scale(dialog->Paper, {1, 1, 1}, 0.2f, Ease::OutBack);

    const auto back = EveryFrame(canvas).Where(Input::IsBackReleased).Do(Input::UseBack);
    // The answer is the position in this list: 0 is yes, 1 is no, 2 is the back key. Keep the yes
    // button first, as only 0 counts as consent.
    const int answer = co_await FirstOf({ExCustomTrigger::OnClick(dialog->YesButton).AsUnit(),
                                         ExCustomTrigger::OnClick(dialog->NoButton, "se_17").AsUnit(), back});
    canvas->Destroy();
    co_return answer == 0;
}
