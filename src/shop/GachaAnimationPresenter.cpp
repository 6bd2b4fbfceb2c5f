/*
 * Plays the draw from the box and then opens the result screen. OnStart first dresses the box and
 * ticket for the lottery in GlobalValue, then starts the routine with the best rarity among the
 * drawn racers, which decides both the animation and the music. The draw itself is already settled
 * by then: the ids are read from GlobalValue, not chosen here.
 */
#include "shop/GachaAnimationPresenter.h"

#include <algorithm>

#include "data/GachaGroupModel.h"
#include "data/GachaModel.h"
#include "data/UserRacerModel.h"
#include "engine/TableOf.h"
#include "framework/AudioManager2.h"
#include "framework/state/GlobalValue.h"
#include "shop/LotteryColors.h"
#include "ui/FadeManager.h"

namespace {
const ComponentType<GachaAnimationPresenter> kType;

struct Music { GachaAnimationEnum key; const char* clip; };
constexpr auto kMusic = TableOf<Music>({
    {GachaAnimationEnum::None, "bgm_29"},
    {GachaAnimationEnum::Kuji_1, "bgm_29"},
    {GachaAnimationEnum::Kuji_2, "bgm_30"},
    {GachaAnimationEnum::Kuji_3, "bgm_31"},
    {GachaAnimationEnum::Kuji_4, "bgm_32"},
    {GachaAnimationEnum::Kuji_5, "bgm_29"},
    {GachaAnimationEnum::Kuji_6, "bgm_29"},
    {GachaAnimationEnum::Kuji_7, "bgm_33"},
    {GachaAnimationEnum::Kuji_8, "bgm_33"},
});

RarityEnum BestRarity()
{
    int best = 0;
    // Ids without a racer are skipped. Rarities 2, 5 and 3 give 5; if no racer is found, the
    // result is the enum value 0.
    for (const int id : GlobalValue::gachaUserRacerIdList)
        if (const auto racer = UserRacerModel::Get()->FindById(id)) best = std::max(best, racer->RarityId());
    return static_cast<RarityEnum>(best);
}

// A ticket has the box of its rank.
GachaGroupEnum BoxGroup(const GachaEntity& lottery)
{
    switch (static_cast<ItemEnum>(lottery.CostId())) {
    case ItemEnum::GachaTicketRankA: return GachaGroupEnum::ATicket;
    case ItemEnum::GachaTicketRankS: return GachaGroupEnum::STicket;
    case ItemEnum::GachaTicketRankSS: return GachaGroupEnum::SSTicket;
    default: return static_cast<GachaGroupEnum>(lottery.GachaGroupId());
    }
}

// The tutorial's lottery looks like the ordinary one.
Row<GachaGroupEntity> PictureGroup(const GachaEntity& lottery)
{
    const bool isFirst = lottery.GachaGroupId() == static_cast<int>(GachaGroupEnum::Tutorial);
    return GachaGroupModel::Get()->FindById(isFirst ? static_cast<int>(GachaGroupEnum::Normal) : lottery.GachaGroupId());
}
}

void GachaAnimationPresenter::OnStart()
{
    Decorate();
    Start(GachaAnimationRoutine(BestRarity()));
}

void GachaAnimationPresenter::Decorate() const
{
    const auto lottery = GachaModel::Get()->FindById(GlobalValue::selectGachaId);
    // If the lottery cannot be found, the box and ticket take the colours of the normal group.
    const int boxId = ExGachaGroupEnum::GetGachaBoxId(lottery ? BoxGroup(*lottery) : GachaGroupEnum::Normal);
    for (const auto& part : {BoxBack, BoxFront}) part->sprite = part->sprite.Styled(LotteryColors::Box(boxId));
    Ticket->sprite = Ticket->sprite.Styled(LotteryColors::Ticket(boxId));

    const auto group = lottery ? PictureGroup(*lottery) : nullptr;
    if (!group) return;
    // Comes after the styling so that a downloaded picture replaces the styled one. If there is
    // none, the styled sprite stays. The back of the box has no downloaded picture and keeps its
    // style in either case.
    if (const Sprite box = group->GachaBoxTextureFromAssetBundle()) BoxFront->sprite = box;
    if (const Sprite ticket = group->GachaTicketTextureFromAssetBundle()) Ticket->sprite = ticket;
}

Routine GachaAnimationPresenter::GachaAnimationRoutine(RarityEnum best) const
{
    // Waits for the fade to end, so that the draw does not begin behind it.
    co_await Until([] { return !FadeManager::IsFading().Value(); });
    const GachaAnimationEnum animation = ExGachaAnimationEnum::GetRarityEffectId(best);
    const auto audio = AudioManager2::Instance();
    const std::string clip = kMusic[animation].clip;
    if (audio->CurrentBGMClip().Name() == clip) audio->StopBGM();  // else that of the last draw would only go on
    audio->PlayBGM(clip, false, 4);
    // The number is set before the trigger, so that the Animator already knows which way to go
    // when Draw fires.
    Box->SetInteger("Kuji", static_cast<int>(animation));
    Box->SetTrigger("Draw");
    // Both tests are needed: the name alone would hold from the first moment of "give", and the
    // progress alone could belong to another state.
    co_await Until([this] { return Box->StateName() == "give" && Box->Progress() == 1; });

    Box->Host()->SetActive(false);
    Level_2->SetActive(false);
    GachaView::CreateGachaResultUI();
}
