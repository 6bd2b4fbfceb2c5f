/*
 * Plays the awakening effect for one slug, then opens its skill panel and walks through its
 * skills, stopping at those with a row in UserRacerAwakeningSkillModel. For such a skill it fades
 * in the name, starts the sound and waits while the player goes through two messages. The rows are
 * needed until the last skill has been shown, so MarkAsActive, which deletes them, comes after the
 * loop.
 */
#include "raceflow/AwakeningSkills.h"

#include <algorithm>

#include "data/UserRacerAwakeningSkillModel.h"
#include "data/UserRacerModel.h"
#include "engine/Templates.h"
#include "engine/Tween.h"
#include "engine/ui/Canvas.h"
#include "framework/AudioManager2.h"
#include "framework/GameConstants.h"
#include "framework/text/ExString.h"
#include "racer/GameRacerView.h"
#include "store/master/MasterRacerSkillEntity.h"
#include "ui/Ask.h"
#include "ui/CommentaryManager.h"
#include "ways/RaceView.h"

namespace {
constexpr CanvasTemplate kAwakening{"Prefabs/Effects/Canvas - SkillAwakeEffect", CanvasTemplate::Apart};
constexpr double kBeforeTheFirst = 1.5;

// Half a second after the reveal this plays se_29 for an id in PositiveSkillIdList, and se_44 for
// another.
Routine PlaySound(int skillId)
{
    co_await Seconds(0.5);
    const auto& positive = GameConstants::PositiveSkillIdList;
    const bool isPositive = std::ranges::find(positive, skillId) != std::end(positive);
    AudioManager2::Instance()->PlaySE(isPositive ? "se_29" : "se_44", false, 1, true);
}

// These windows have no veil behind them, so that the skill can be seen.
Routine Explain(int skillId)
{
    const std::string skill = ExString::D2ToString(skillId);
    const auto advisor = CommentaryManager::Instance();
    advisor->ShowWindow(CommentaryWindowTypeEnum::WindowOnlyWithoutSemitransPanel, "031201" + skill);
    co_await advisor->OnTouchScreenEvent();
    co_await TellUntilOk("031202" + skill, {}, CommentaryWindowTypeEnum::OkButtonWithoutSemitransPanel);
}

void Reveal(Handle<Object> place, const std::string& skill)
{
    place->SetActive(true);
    place->Find("Value")->Get<Text>()->text = skill;
    // The fade runs on a CanvasGroup, which is added if the place has none yet.
    const auto look = place->GetOrAdd<CanvasGroup>();
    look->alpha = 0;
    Tween::Alpha(look, 1, 2);
    Templates::Load("Prefabs/Effects/SkillEffect")->Clone(place);
}

// Both ids must match, since the same skill may have awakened in another slug.
bool HasAwakened(const UserRacerSkillEntity& skill)
{
    return bool(UserRacerAwakeningSkillModel::Get()->FindWhere([&](const auto& awakened) {
        return awakened.userRacerId() == skill.userRacerId() && awakened.racerSkillId() == skill.racerSkillId();
    }));
}

// Changes both models in memory first. The deletion of the awakenings is saved only after the
// skills have been saved with their new flag.
void MarkAsActive(int racerId)
{
    const auto skills = UserRacerSkillModel::Get();
    for (const auto& skill : skills->FindAllSkillByUserRacerId(racerId))
        if (HasAwakened(*skill)) skill->UpdateField({{"actv", true}});
    const auto awakenings = UserRacerAwakeningSkillModel::Get();
    awakenings->DeleteAll();
    if (skills->TrySave()) awakenings->TrySave();  // skills first, or an awakening could get lost
    else skills->UpdateInProgress();               // the next start fetches the skills from the server
}
}

Routine AwakeningSkillRoutine(int racerId)
{
    const auto effect = kAwakening();
    GameRacerView::InitializeSlugAppearance(effect, UserRacerModel::Get()->FindById(racerId));
    co_await Seconds(2.5);
    effect->Destroy();
    CommentaryManager::Instance()->ShowWindow(false);

    // At first the panel only shows the skills that were active before the race.
    const auto screen = RaceView::CreateAwakeningSkillUI(racerId);
    const auto places = screen->FindDescendant("Skills");
    co_await Seconds(kBeforeTheFirst);
    int number = 0;
    for (const auto& skill : UserRacerSkillModel::Get()->FindAllSkillByUserRacerId(racerId)) {
        // Counts the skipped skills too, because the places are named by position: if the first
        // and the third skill awakened, they go to the places "1" and "3".
        ++number;
        if (!HasAwakened(*skill)) continue;
        Reveal(places->Find(std::to_string(number)), skill->MasterRacerSkill()->Name());
        // Started without waiting, so that the delay in PlaySound does not hold up the messages.
        StartRoutine(&*screen, PlaySound(skill->racerSkillId()));
        co_await Explain(skill->racerSkillId());
    }
    MarkAsActive(racerId);
    screen->Destroy();
}
