/*
 * Shows the bonus for the total days of log-in. Show finds today's bonus through the account,
 * fills the texts and the row of days, and starts the stamp beside the advisor's message. When the
 * player presses OK, the screen closes and the advisor adds a last message. Only after that is the
 * stored bonus id reset.
 */
#include "shop/TotalLoginBonusPresenter.h"

#include "data/UserAccountModel.h"
#include "engine/Random.h"
#include "engine/Tween.h"
#include "framework/AudioManager2.h"
#include "framework/text/Format.h"
#include "store/master/BaseCalculation.h"
#include "store/master/MasterBaseRacerModel.h"
#include "store/master/MasterItemModel.h"
#include "ui/Ask.h"
#include "ui/CommentaryManager.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<TotalLoginBonusPresenter> kType;

// The first ten days bring advice, the others the news of the farm.
std::string GetLoginMessageId(int day)
{
    // Day 3 gives message 10600103. Day 11, and also day 0, gives a random one counted from
    // 10600200.
    return std::to_string(day >= 1 && day <= 10 ? 10600100 + day : 10600200 + Random::Range(1, 80));
}

Routine ShowLoginAfterMessage(int day)
{
    AudioManager2::Instance()->PlaySE("se_20");
    co_await Tell(GetLoginMessageId(day));
    UserAccountModel::Get()->ResetLoginBonusTotalId();
}

// The advisor runs the message, because this screen closes.
void Close(int day)
{
    LevelManager2::Instance()->ClearLastStackObject(1);
    CommentaryManager::Instance()->Start(ShowLoginAfterMessage(day));
}
}

void TotalLoginBonusPresenter::OnStart() { Start(Show()); }

Routine TotalLoginBonusPresenter::Show()
{
    const auto account = UserAccountModel::Get()->First();
    const auto today = account ? MasterTotalLoginBonusModel::Get()->FindById(account->LoginBonusTotalId()) : nullptr;
    // Without an account or a bonus the screen closes at once. Day 0 lies outside the first ten,
    // so the news of the farm follows.
    if (!today) co_return Close(0);

    AudioManager2::Instance()->PlaySE("se_20");
    DescriptionText->text = today->Description();
    // The label's text is its own format and is overwritten here. This must therefore run only
    // once for each screen.
    GetItemText->text = TextOf(GetItemText->text, *today);
    ShowDays(today->Id());
    // Started without waiting, so that the stamp falls while the message is open.
    Start(Stamp());
    co_await TellUntilOk(today->MessageId(), {}, CommentaryWindowTypeEnum::OkButtonWithoutSemitransPanel);
    Close(today->Count());
}

// Fills the format with a name and an amount, counted in slugs for a racer and in the item's own
// unit otherwise. An unknown id leaves the name empty.
std::string TotalLoginBonusPresenter::TextOf(const std::string& format, const MasterTotalLoginBonusEntity& bonus)
{
    if (bonus.RelationType() == MasterTotalLoginBonusEntity::RelationEnum::Racer) {
        const auto racer = MasterBaseRacerModel::Get()->FindById(bonus.RelationId());
        return Format(format, {racer ? racer->Name() : "", BaseCalculation::SlugText(bonus.Amount())});
    }
    const auto item = MasterItemModel::Get()->FindById(bonus.RelationId());
    return Format(format, {item ? item->Name() : "", BaseCalculation::ItemText(bonus.RelationId(), bonus.Amount(), true)});
}

// Today is in the middle, with as many days before it as after it. Days of the past are marked as done.
void TotalLoginBonusPresenter::ShowDays(int today) const
{
    // With 7 places the middle is 3. If today is 10, the places show days 7 to 13, and 7, 8 and 9
    // are marked as done.
    const int middle = static_cast<int>(LoginBonusProperties.size()) / 2;
    for (int i = 0; i < static_cast<int>(LoginBonusProperties.size()); ++i) {
        const auto day = MasterTotalLoginBonusModel::Get()->FindById(today - middle + i);
        LoginBonusProperties[static_cast<std::size_t>(i)]->Initialize(day, i < middle);
    }
}

Routine TotalLoginBonusPresenter::Stamp() const
{
    co_await Seconds(1.2);
    // The same middle place as in ShowDays, so the stamp lands on today.
    const auto today = LoginBonusProperties[LoginBonusProperties.size() / 2];
    today->Darken();
    ImageZumi->SetActive(true);
    ImageZumi->SetWorldPosition(today->Host()->WorldPosition());
    // The stamp starts at 3.5 times its size and shrinks in 0.3 seconds, as if falling onto the
    // day. Four bounces of 0.1 seconds each follow, 0.7 seconds in all.
    ImageZumi->SetScale({3.5f, 3.5f, 1});
    auto fall = Tween::Sequence(ImageZumi).Then(Tween::Scale(ImageZumi, {1, 1, 1}, 0.3f));
    for (int bounce = 0; bounce < 4; ++bounce)
        fall = fall.Then(Tween::Scale(ImageZumi, {0.95f, 0.95f, 1}, 0.05f)).Then(Tween::Scale(ImageZumi, {1, 1, 1}, 0.05f));
    AudioManager2::Instance()->PlaySE("se_43");
}
