/*
 * Plays the ending as several coroutines side by side: pictures, opening text, subtitles and staff
 * roll, with StartRoutine as the main thread of time. They are not joined; each follows its own
 * waits or clock, so they have to start together with the music. EndingCredits supplies the texts
 * and times, while the player's slugs fill the audience. After the last line the spectators turn
 * round, and End goes home once the server has answered.
 */
#include "social/EndingScenePresenter.h"

#include <cmath>
#include <numbers>

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/Files.h"
#include "engine/Time.h"
#include "engine/Tween.h"
#include "framework/AppDefine.h"
#include "framework/AudioManager2.h"
#include "framework/text/Format.h"
#include "framework/text/StringUtil.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "racer/SlugColors.h"
#include "social/EndingCredits.h"
#include "ui/Ask.h"
#include "ui/CommentaryManager.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<EndingScenePresenter> kType;
const ComponentType<EndingSpectatorPresenter> kSpectatorType;
const ComponentType<EndingSceneStaffRoleNodePresenter> kNodeType;

// Both the hopping drop and the swaying spectators take their rhythm from this.
constexpr float kBeat = 0.625f;  // of the song, in seconds
constexpr float kRiseSpeed = 100, kFirstLine = 500;  // of the staff roll
constexpr float kHop = 14;

void GoHome() { WorldLevelManager::Instance()->ExecuteLoadGarden(); }

bool NobodySpeaks() { return !CommentaryManager::Instance()->IsShowWindow(); }  // else a touch is for the window

void Dress(Handle<Image> picture, const UserRacerEntity& slug)
{
    picture->sprite = picture->sprite.Styled(SlugColors(slug.BodyColor()));
}
}

void EndingScenePresenter::OnCreate()
{
    SeatSpectators();
    // The picture slots stay invisible until Slide fades them in.
    for (const auto& slot : BgImageTexture) slot->color.a = 0;
    SetSubtitle("");
    // A touch can skip the ending just for a player who has already ended. Otherwise the way home
    // leads through End, which reports to the server first.
    if (UserModel::Player()->HasEnded()) ExCustomTrigger::OnScreenTouch(this).Where(NobodySpeaks).Subscribe(this, GoHome);
    Start(StartRoutine());
}

void EndingScenePresenter::SeatSpectators()
{
    const auto slugs = UserRacerModel::Get();
    auto guests = EndingCredits::Heroes();
    for (const auto& mother : slugs->FindAllBroodMare()) guests.push_back(mother);
    // Heroes take the first seats, mothers the rest. Guests beyond the number of seats are left
    // out, and spare seats are not filled.
    for (std::size_t i = 0; i < std::min(guests.size(), Spectator.size()); ++i) Spectator[i]->Seat(guests[i]);
    const auto foals = slugs->FindAllFoal();
    if (!foals.empty()) Dress(Foal, *foals.front());
}

Routine EndingScenePresenter::StartRoutine()
{
    LoadScreenshots();
    // Needs the list from LoadScreenshots. ShowPictures divides by its size to choose a picture,
    // so it must not start with an empty list.
    if (!_textureList.empty()) Start(ShowPictures());
    Start(ShowOpening());
    Start(Sing());
    RollStaff();
    AudioManager2::Instance()->StopBGM();  // else the song would begin late, after its subtitles
    AudioManager2::Instance()->PlayBGM("bgm_38", false);

    // Takes 60 seconds, the same as the two waits below together, so it ends as the last line
    // begins.
    Tween::Alpha(Night, 1, 60, Ease::Linear);
    co_await Seconds(40);  // until the line "ふりかえれば ひかる道"
    Tween::Alpha(Trail, 1, 5, Ease::Linear);
    co_await Seconds(20);  // until the last line, "世界一の きみへ"
    co_await SayThanks();
    // The last line ends at 63 seconds. The farewell comes at 64 at the earliest, later by a
    // quarter of a second for each spectator.
    co_await Seconds(4);
    co_await End();
}

void EndingScenePresenter::LoadScreenshots()
{
    constexpr std::string_view kEnding = ".png";
    for (const auto& file : Files::List(AppDefine::ScreenShotPath())) {
        if (!file.ends_with(kEnding)) continue;
        // The sprite is loaded by its path without the ending ".png". One without any width is
        // left out of the list.
        const Sprite picture(AppDefine::ScreenShotPath() + "/" + file.substr(0, file.size() - kEnding.size()));
        if (picture.Size().x > 0) _textureList.push_back(picture);
    }
}

void EndingScenePresenter::RollStaff()
{
    auto staffRoll = EndingCredits::StaffOf(*UserModel::Player());
    EndingCredits::CalcTime(staffRoll);
    for (auto& [role, names, startTime] : staffRoll) {
        for (auto& name : names) name = EndingCredits::AdjustSpacing(name);
        const auto node = MainView::Instantiate("Prefabs/ForScene/Ending - StaffRollNode");
        node->SetParent(StaffRollPanel, false);
        node->Get<EndingSceneStaffRoleNodePresenter>()->Set(startTime, role, names);
    }
}

Routine EndingScenePresenter::ShowOpening() const
{
    const auto owner = UserModel::Player();
    // The text already in the label serves as the pattern, so it can be filled in just once.
    SubtitleOpeningText->text = Format(SubtitleOpeningText->text, {StringUtil::AsTyped(owner->Name()), owner->InGameYear() + 1});
    co_await Seconds(7.5);
    SubtitleOpeningText->Host()->SetActive(false);
}

Routine EndingScenePresenter::Sing() const
{
    const double begin = Time::Now();
    for (const auto& [text, startTime, endTime] : EndingCredits::Subtitles()) {
        const auto time = [=] { return static_cast<float>(Time::Now() - begin); };
        co_await Until([=, start = startTime] { return time() >= start; });
        SetSubtitle(text);
        // Times are measured from begin and not added up frame by frame, so a slow frame does not
        // make later lines drift.
        while (time() < endTime) {
            // In the line from 12.5 to 15 seconds, at 13.75, half is sung and 22 beats have
            // passed: the drop is in the middle and touches the line.
            ShowSung((time() - startTime) / (endTime - startTime), time() / kBeat);
            co_await NextFrame();
        }
    }
    SetSubtitle("");
}

void EndingScenePresenter::SetSubtitle(const std::string& text) const
{
    SubtitleTextBase->text = SubtitleTextColored->text = text;
    const float width = SubtitleTextBase->PreferredWidth();
    // Both copies get the same width, so that the coloured one lies exactly over the base.
    for (const auto& part : {SubtitleTextBase, SubtitleTextColored}) part->Host()->Resize({width, part->Host()->Size().y});
    SubtitleMaskPanel->SetAnchoredPosition({-width / 2, 0});
    Drop->Host()->SetActive(!text.empty());
}

// Colours this part of the line, from 0 to 1, and lets a drop hop above it.
void EndingScenePresenter::ShowSung(float part, float beats) const
{
    const float fullWidth = SubtitleTextBase->Host()->Size().x;
    // The absolute sine gives one hop for each beat: 0 on whole beats and the full kHop of 14 at
    // 22.5.
    const float hop = kHop * std::abs(std::sin(beats * std::numbers::pi_v<float>));
    // The mask starts at the left end of the line and the drop follows its right edge. For a width
    // of 400 and a part of 0.25, the mask is 100 wide from -200, and the drop is at -100.
    SubtitleMaskPanel->SetSize({fullWidth * part, SubtitleMaskPanel->Size().y});
    Drop->Host()->SetAnchoredPosition({fullWidth * (part - 0.5f), hop});
}

// Pictures come from the right and from the left in turn, each over the one before.
Routine EndingScenePresenter::ShowPictures() const
{
    co_await Seconds(10);
    const float width = RootGameObject->Size().x;
    for (std::size_t count = 0; !BgImageTexture.empty(); ++count) {
        const auto slot = BgImageTexture[count % BgImageTexture.size()];
        // The last place among the pictures draws this one over the others.
        slot->Host()->SetSiblingIndex(static_cast<int>(BgImageTexture.size()) - 1);
        Slide(slot, _textureList[count % _textureList.size()], count % 2 == 0 ? width : -width);
        // A picture stays for 0.5 + 1 + 0.5 = 2 seconds, so the next one comes in while it leaves.
        co_await Seconds(1.5);
    }
}

void EndingScenePresenter::Slide(Handle<Image> slot, const Sprite& picture, float from)
{
    constexpr float kSeconds = 0.5f;
    const auto place = slot->Host();
    slot->sprite = picture;
    slot->color = Color(0.5f, 0.5f, 0.5f, 0);
    place->SetAnchoredPosition({from, 0});
    Tween::Sequence(slot)
        .Then(Tween::AnchoredPosition(place, {0, 0}, kSeconds, Ease::OutQuint))
        .With(Tween::Alpha(slot, 1, kSeconds, Ease::Linear))
        .ThenWait(1)
        .Then(Tween::AnchoredPosition(place, {-from, 0}, kSeconds, Ease::InQuint))
        .With(Tween::Alpha(slot, 0, kSeconds, Ease::Linear));
}

// The spectators turn round to the player, who has only seen their backs so far.
Routine EndingScenePresenter::SayThanks() const
{
    for (const auto& spectator : Spectator) {
        // The turn is started and not awaited. It takes 0.65 seconds, so neighbours overlap and a
        // wave runs through the audience.
        spectator->Start(spectator->TurnRound());
        co_await Seconds(0.25);
    }
}

// Repeats the farewell until the server answers: the player must be able to leave.
Routine EndingScenePresenter::End()
{
    do co_await Tell("10990101", {}, CommentaryWindowTypeEnum::WindowOnlyWithoutSemitransPanel);
    while (!co_await HttpClient::UpdateGameStateHomeApi());
    GoHome();
}

void EndingSceneStaffRoleNodePresenter::Set(float time, const std::string& role, const std::vector<std::string>& name)
{
    RoleText->text = role;
    std::string names;
    for (const auto& one : name) names += one + "\n";
    NamesText->text = names;
    // Places the entry below the starting line by the distance it will rise until its time. For
    // 2.28 seconds that is -228 - 500 = -728, and it reaches -500 after 2.28 seconds.
    Host()->SetAnchoredPosition({0, -kRiseSpeed * time - kFirstLine});
}

void EndingSceneStaffRoleNodePresenter::OnFrame()
{
    // Scaled by the length of the frame, so the roll keeps pace with the song at any frame rate.
    Host()->SetAnchoredPosition(Host()->AnchoredPosition() + Vector2(0, kRiseSpeed * Time::Delta()));
}

void EndingSpectatorPresenter::OnCreate()
{
    // One sway takes two beats, 1.25 seconds.
    Tween::EulerAngles(Host(), {0, 0, 4}, 2 * kBeat, Ease::InOutQuad).Swing();
}

void EndingSpectatorPresenter::Seat(const Row<UserRacerEntity>& slug)
{
    Dress(Back, *slug);
    SlugIcon.Initialize(slug);
}

Routine EndingSpectatorPresenter::TurnRound() const
{
    // The back shrinks to no width before the front grows, which looks like a turn.
    co_await Tween::Scale(Back->Host(), {0, 1, 1}, 0.15f, Ease::InQuad);
    co_await Tween::Scale(Front, {1, 1, 1}, 0.5f, Ease::OutBack);
}
