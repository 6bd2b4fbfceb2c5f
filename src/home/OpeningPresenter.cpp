/*
 * Holds the story below the window while the version is checked, then scrolls it up. The lines are
 * laid out first, because the scroll routine reads the last of them to know when the story is
 * over. Scrolling starts only if the version request succeeds and no update is forced; otherwise
 * the action is not called.
 */
#include "home/OpeningPresenter.h"

#include "engine/Input.h"
#include "engine/Time.h"
#include "framework/AppDefine.h"
#include "framework/GameConstants.h"
#include "net/HttpClient.h"
#include "net/VersionModel.h"
#include "ui/FadeManager.h"
#include "ui/OpenPage.h"

namespace {
const ComponentType<OpeningPresenter> kType;

constexpr const char* kStory[] = {
    "戦後の混乱期。",
    "",
    "希望を失った人々は、",
    "「なめブレッド」たちの走る",
    "ひたむきな姿に勇気付けられ、",
    "復興に向けて、",
    "前向きに歩み始めたという。",
    "",
    "",
    "やがて時は過ぎ、飽食の時代。",
    "",
    "物質的には豊かになった人々は、",
    "「なめブレッド」たちの走る姿に",
    "何を見るのか…",
};

// In units of the window, from its middle.
constexpr float kFirstLine = -580.55f, kLineHeight = 50.2f, kEnd = 590.55f;
constexpr float kUnitsPerSecond = (14 * 25.1f * 2 + 1136) / 14 * 0.8f;

void MoveUp(Object& line, float way) { line.SetAnchoredPosition(line.AnchoredPosition() + Vector2(0, way)); }

void AskForUpdate()
{
    const auto dialog = CommonView::CreateSystemWindow(GameConstants::DialogMessage::UpdateAppVersion, false);
    dialog->SetActiveGoButton();
    dialog->OnClickGoEvent.Subscribe(dialog, [] { OpenPage(AppDefine::STORE_LINK()); });
}
}

void OpeningPresenter::OnStart()
{
    SetText();
    Start(CheckVersionUpRoutine());
}

void OpeningPresenter::SetText()
{
    for (const char* const words : kStory) {
        const auto line = TextGameObjectOriginal->Host()->Clone(ParentGameObject);
        line->Get<Text>()->text = words;
        line->SetAnchoredPosition({0, kFirstLine - kLineHeight * static_cast<float>(_textLines.size())});
        _textLines.push_back(line);
    }
    TextGameObjectOriginal->Host()->SetActive(false);
}

// If the request fails, the player is told so, and led to a new title.
Routine OpeningPresenter::CheckVersionUpRoutine()
{
    if (!co_await HttpClient::DownloadVersionApi()) co_return;
    if (const auto newest = VersionModel::Get()->First()) {
        // Only an older game is stopped: with serial 10 here, a forced 11 asks for the update,
        // while a forced 10 goes on.
        if (newest->IsForceUpdate() && newest->SerialVersion() > AppDefine::serialVersion) co_return AskForUpdate();
        if (newest->PinnedVersion() == AppDefine::serialVersion) AppDefine::Environment = EnvironmentEnum::Review;
    }
    Start(ScrollUpRoutine());
}

Routine OpeningPresenter::ScrollUpRoutine()
{
    while (!Input::IsHeld() && !Input::IsPressed()) {
        co_await NextFrame();
        for (const auto& line : _textLines) MoveUp(*line, kUnitsPerSecond * Time::Delta());
        if (_textLines.back()->AnchoredPosition().y > kEnd) co_return _action(false);
    }
    // After a touch the screen is dark before the action runs; a story that ran out calls it
    // without this fade.
    co_await FadeManager::Instance()->ExecuteFadeOut();
    _action(true);
}
