/*
 * Presents one drawn sire on the lottery stage, with its rank, a sound for its rarity and the
 * number owned. The object's name carries the input, so it must be set before OnStart reads it.
 * OnStart fills the texts and the stage and then starts a routine that reveals the canvas, drops
 * the rank in and waits for a touch or the back key. OnDestroy clears the stage however the screen
 * came to its end.
 */
#include "shop/GachaDetailPresenter.h"

#include <algorithm>

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/Tween.h"
#include "engine/ui/Canvas.h"
#include "framework/AudioManager2.h"
#include "framework/ExNumber.h"
#include "framework/state/GlobalValue.h"
#include "framework/text/ExString.h"
#include "framework/touch/ExCustomTrigger.h"
#include "racer/Labels.h"
#include "shop/LotteryStage.h"
#include "ui/BackKey.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<GachaDetailPresenter> kType;

struct Sound { RarityTypeEnum key; const char* clip; };
constexpr Sound kSounds[] = {{RarityTypeEnum::Rare, "se_35"}, {RarityTypeEnum::SRare, "se_36"}, {RarityTypeEnum::SSRare, "se_37"}};

void PlayRaritySE(RarityEnum rarity)
{
    // A rarity type without a row in kSounds gets the plain sound se_34.
    const auto sound = std::ranges::find(kSounds, ExRarityEnum::GetRarityType(rarity), &Sound::key);
    AudioManager2::Instance()->PlaySE(sound == std::end(kSounds) ? "se_34" : sound->clip);
}

auto CountOfName(const std::string& name)
{
    // Counts the sires that share the name, whatever their ids, so several of the same kind add
    // up.
    return std::ranges::count_if(UserRacerModel::Get()->FindAllSire(),
                                 [&](const auto& sire) { return sire->Name() == name; });
}
}

void GachaDetailPresenter::OnStart()
{
    const std::string& name = Host()->Name();
    const auto racer = UserRacerModel::Get()->FindById(ExNumber::ToInt(name.substr(0, name.find('_')), 0));
    // The number in the name starts at 1 and the list at 0: "17_3" gives racer 17 and place 2. A 0
    // in the name would wrap round to a huge place, which the comparison with the list's size
    // below turns away.
    const auto place = static_cast<std::size_t>(ExNumber::ToInt(ExString::SubStringAfterLast(name, "_"), 1)) - 1;
    const auto rarity = static_cast<RarityEnum>(racer->RarityId());

    userSireInfo6->SetName(std::to_string(racer->Id()));
    SetText(amountValue, "所持数：" + std::to_string(CountOfName(racer->Name())));
    RankGround->text = ExRarityEnum::Name(rarity);
    SetRank(RankText, rarity, ExRarityEnum::Name(rarity));

    const auto& areNew = GlobalValue::gachaUserRacerIsFreshlyAcquiredList;
    const bool isTutorial = UserModel::Player()->GameStateType() == GameStateEnum::TUTORIAL_PHASE7;
    // In this phase of the tutorial no sire is presented as new, and neither is one whose place
    // lies beyond the end of the list.
    LotteryStage::Find()->Present(racer, !isTutorial && place < areNew.size() && areNew[place]);
    PlayRaritySE(rarity);
    Start(InitializeRoutine());
}

void GachaDetailPresenter::OnDestroy()
{
    // The stage is looked up again and tested, because it may be gone by the time this screen is
    // destroyed.
    if (const auto stage = LotteryStage::Find()) stage->Clear();
}

// At first only the slug is shown; the letters of its rank drop in last.
Routine GachaDetailPresenter::InitializeRoutine()
{
    constexpr float kHeight = 420, kSeconds = 0.45f;
    const auto canvas = Host()->Get<Canvas>();
    // Must be read before the letters are moved up by kHeight, since it is where the tween has to
    // end.
    const Vector2 place = Rank->AnchoredPosition();
    canvas->SetEnabled(false);
    Rank->SetAnchoredPosition(place + Vector2(0, kHeight));
    co_await Seconds(0.8);
    canvas->SetEnabled(true);
    Tween::AnchoredPosition(Rank, place, kSeconds, Ease::OutBack);
    // Shorter than the tween's 0.45 seconds, so a touch already counts while the letters are still
    // settling.
    co_await Seconds(0.25);

    // The pedigree shows the footer when it closes: hidden again each time.
    Watch(this, [canvas] { return canvas->IsEnabled(); }).Subscribe(this, [] { LevelManager2::SetActiveFooterUI(false); });
    // With the canvas disabled, the back key is not taken here, so it cannot close this screen
    // from beneath another.
    const auto key = OnBackKey(Host(), [canvas] { return canvas->IsEnabled() && MayGoBack(); });
    co_await FirstOf({ExCustomTrigger::OnClick(Ground, "", false).AsUnit(), key});
    LevelManager2::Instance()->ClearLastStackObject(1);
}
