/*
 * Lets the player post a victory from the race result screen. PreparePost decides whether the
 * button is hidden, disabled or live, and in the last case repeats OnClickTweetButton, which
 * handles one click per run. LogIn and Compose wrap the callbacks of SocialPost in streams, so
 * that the routine can await them one after the other.
 */
#include "data/UserModel.h"
#include "data/UserRacerEntity.h"
#include "engine/device/Reports.h"
#include "engine/device/SocialPost.h"
#include "framework/AppDefine.h"
#include "framework/GameConstants.h"
#include "framework/Privacy.h"
#include "framework/touch/ExCustomTrigger.h"
#include "raceflow/RaceResultPresenter.h"
#include "store/master/MasterRaceCardEntity.h"
#include "ui/Ask.h"

// A victory, told to the player's friends in a social network.
namespace {
Stream<bool> LogIn()
{
    return Stream<bool>([](const auto& to) {
        SocialPost::Get().LogIn([to](bool hasSucceeded) { to->Next(hasSucceeded); });
    });
}

Stream<SocialPost::Result> Compose(std::string text, std::vector<std::string> hashTags)
{
    return Stream<SocialPost::Result>([=](const auto& to) {
        SocialPost::Get().Compose(text, hashTags, "", [to](SocialPost::Result result) { to->Next(result); });
    });
}
}

void RaceResultPresenter::PreparePost()
{
    if (!SocialPost::Get().IsAvailable()) {
        TweetButton->Host()->SetActive(false);
        TweetButtonBlock->SetActive(false);
    } else if (UserModel::Player()->IsGameStateTutorial()) {
        TweetButton->interactable = false;
    } else {
        // The block is up from the start unless the player came first: place 1 gives false, place
        // 2 true.
        TweetButtonBlock->SetActive(_player->RealOrder() > 1);
        Repeat(this, [this] { return OnClickTweetButton(); });
    }
}

Routine RaceResultPresenter::OnClickTweetButton()
{
    co_await ExCustomTrigger::OnClick(TweetButton);
    const std::string race = _raceCard->NameSingleLine(), winner = _player->RacerName() + "が優勝";
    // The log-in is tried only if there is none yet; a refused one ends like a failed post.
    if (!SocialPost::Get().IsLoggedIn() && !*co_await LogIn()) co_return co_await TellPostFailed();
    const auto result = co_await Compose("【速報】" + race + "、" + winner + "！！ " + AppDefine::LINK_OFFICIAL(),
                                         {"#" + race, "#" + winner, "#どればると"});
    if (*result == SocialPost::Result::Failed) co_return co_await TellPostFailed();
    // Cancelling changes nothing on the screen, and Repeat waits for the next click.
    if (*result == SocialPost::Result::Cancelled) co_return;
    if (!Privacy::IsOptOut()) OfferWall::Get().Report(GameConstants::OfferWall::Option, "つぶやく", 1);
    // Reached only when the post neither failed nor was cancelled; the block then goes up as it
    // does for a lost race.
    TweetButtonBlock->SetActive(true);
}

Routine RaceResultPresenter::TellPostFailed()
{
    // Logging out makes the next attempt begin with LogIn again.
    SocialPost::Get().LogOut();
    co_await TellInDialog(GameConstants::DialogMessage::PostFailed);
}
