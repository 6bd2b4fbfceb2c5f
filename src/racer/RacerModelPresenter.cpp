/*
 * Brings one of the player's slugs to life in a world: it fills the tag, tells the animator the
 * slug's traits, and turns the animator's movements into signs, faces and sounds. OnStart must set
 * userRacer, racerBody and animator first, as the other methods rely on them. From then on the
 * watches in ShowMoods drive everything: a new movement number becomes a mood, SetActiveEffect
 * shows it, and idling, zooming out or selecting another slug takes it away. currentEffect holds
 * the mood on show.
 */
#include "racer/RacerModelPresenter.h"

#include <algorithm>
#include <utility>

#include "data/UserRacerModel.h"
#include "data/UserRacerSkillModel.h"
#include "engine/Utf16.h"
#include "engine/animation/Particles.h"
#include "engine/animation/Skeleton.h"
#include "framework/AudioManager2.h"
#include "framework/ExGameObject.h"
#include "framework/ExNumber.h"
#include "framework/state/GlobalValue.h"
#include "framework/touch/ExCustomTrigger.h"
#include "racer/Labels.h"
#include "racer/SlugAge.h"
#include "racer/WorldCamera.h"
#include "racer/WorldTag.h"
#include "store/master/MasterRacerSkillEntity.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<RacerModelPresenter> kType;

using enum EffectEnum;

// A movement of the animator, its mood and its sound. With a `trait`, the sound is only played for slugs that have it.
struct Reaction { int id; EffectEnum effect; const char* sound; const char* trait = nullptr; };
// The ids must match the numbers that the animator behaviours choose. Foals have no entries for 7
// to 10, so those movements bring neither sign nor sound.
constexpr Reaction kFoalReactions[] = {
    {2, Joy, "se_09"},
    {3, Sad, "se_10"},
    {4, Worry, "se_11"},
    {5, Inspiration, "se_09"},
    {6, Sleepy, "se_09"},
    {11, Happy, "se_12"},
    {12, Cry, "se_10"},
    {13, Inspiration, "se_13"},
    {14, Joy, "se_14", "Nobinobi"},
    {15, Sweat, "se_13", "Kibari"},
    {16, Joy, "se_12", "Pyonpyon"},
    {17, Joy, "se_09", "Sori"},
    {18, Cry, "se_15", "Gonegone"},
    {19, Angery, "se_13", "Buruburu"},
    {20, Joy, "se_12", "Guruguru"},
};
// The traits from 14 on must stay in step with kTraits in the behaviours. Buruburu is 17 here but
// 19 for foals, so the two tables can't be merged.
constexpr Reaction kAdultReactions[] = {
    {2, Joy, "se_04"},
    {3, Angery, "se_02"},
    {4, Sad, "se_03"},
    {5, Happy, "se_04"},
    {6, Sleepy, "se_05"},
    {11, Angery, "se_06"},
    {12, Inspiration, "se_07"},
    {13, Sleepy, "se_05"},
    {14, Happy, "se_04", "Genkiippai"},
    {15, Worry, "se_07", "Hetatteru"},
    {16, Sweat, "se_03", "Haahaa"},
    {17, Sad, "se_08", "Buruburu"},
    {18, Cry, "se_02", "Kushyami"},
    {19, Worry, "se_02", "Gishigishi"},
    {20, Joy, "se_08", "Nayonayo"},
    {21, Happy, "se_04", "Ketaketa"},
    {22, Sleepy, "se_05", "Daradara"},
};

// The faces of a grown slug in these moods; in all others it keeps its own. The numbers are those of the pictures.
struct Face { EffectEnum mood; int eyes, brows, mouth; };
constexpr Face kFaces[] = {
    {Angery, 6, 3, 5}, {Sad, 3, 4, 5}, {Cry, 3, 4, 5}, {Worry, 4, 4, 6}, {Sleepy, 5, 2, 8},
};

constexpr const char* kIdle = "idle_0.17";
}

void RacerModelPresenter::OnStart()
{
    const auto racers = UserRacerModel::Get();
    // A name that is no number gives 0; if no row has that id, the selected slug is taken instead.
    userRacer = racers->FindById(ExNumber::ToInt(Host()->Name(), 0));
    if (!userRacer) userRacer = racers->FindSelectRacerById();
    if (!userRacer) return;

    // A child that has reached ToAdultModelAge already wears the adult body, but IsFoal still
    // holds for it, so it keeps the traits and reactions of a foal.
    racerBody = Host()->Find(IsFoal() && IsYoungFoal(*userRacer) ? "FoalSlug" : "AdultSlug");
    animator = Host()->GetFirstBelow<Animator>();
    GameRacerView::InitializeSlugAppearance(racerBody, userRacer, true);
    SetSkillAnimation();

    SetText(NameValue, userRacer->Name());
    MakeRoomForName();
    SetText(SexValue, ExSexEnum::Name(userRacer->SexType()));
    if (SexValue) SexValue->color = userRacer->SexType() == SexEnum::Female ? ColorWomen : ColorMen;
    // Watched rather than set once, because the age can change while the slug is on show.
    Watch(this, [this] { return userRacer->AgeMonth(); }).Subscribe(this, [this] {
        SetText(AgeValue, userRacer->AgeToString());
    });
    // A touch doesn't count while the level manager has something on its stack, so tapping a panel
    // doesn't stir the slug behind it.
    ExCustomTrigger::OnTouch3DGameObject(Host())
        .Where([] { return !LevelManager2::Instance()->ExistChildInStackObject(); })
        .Subscribe(this, [this] { animator->SetTrigger("IsTouch"); });
    ShowMoods();
}

// The tag grows with a long name, and hangs higher over a tall slug.
void RacerModelPresenter::MakeRoomForName()
{
    constexpr float kLetter = 20;
    if (!RacerInfo) return;
    const auto body = racerBody->FindDescendant(NameOf(SkeletonSlotsEnum::Namekuji_Body));
    if (body) RacerInfo->Get<WorldTag>()->above.y *= body->Scale().y;
    // Allows 20 units for each UTF-16 unit of the name. Nine of them need 180, so a label 120 wide
    // grows by 60; a short name gives 0 and never shrinks the tag.
    const float needed = kLetter * static_cast<float>(ToUtf16(userRacer->Name()).size());
    const Vector2 more(std::max(needed - NameValue->Host()->Size().x, 0.0f), 0);
    RacerInfo->SetSize(RacerInfo->Size() + more);
    // The tag, its holder and the label grow by the same amount, which keeps the margins between
    // them.
    for (const auto& part : {Tag.get(), NameValue->Host().get()}) part->Resize(part->Size() + more);
}

void RacerModelPresenter::ShowMoods()
{
    // Idle and touch movements have parameters of their own, but both end in the same mood
    // display. Only the selected slug reacts, and only while the camera is zoomed in; this also
    // keeps the others silent.
    for (const std::string movement : {"RandomId", "TouchRandomId"})
        Watch(this, [this, movement] { return animator->GetInteger(movement); })
            .Where([this] { return GlobalValue::selectedRacerId == userRacer->Id() && WorldCamera::IsZoomedIn(); })
            .Subscribe(this, [this](int id) { SetActiveEffect(GetRaceNameEffectAndTriggerSE(id)); });

    // Back in the idle state the mood is over, but its sign may finish playing, as
    // SetActiveEffect(None) hides it with a delay.
    Watch(this, [this] { return animator->StateName() == kIdle; })
        .Where([](bool isIdle) { return isIdle && WorldCamera::IsZoomedIn(); })
        .Subscribe(this, [this] { SetActiveEffect(None); });
    Watch(this, WorldCamera::IsZoomedIn).Where([](bool isZoomedIn) { return !isZoomedIn; }).Subscribe(this, [this] {
        SetActiveEffect(None);
    });
    // The camera goes on to another slug, and may pass right behind the signs of this one: they go at once.
    Watch(this, [this] { return GlobalValue::selectedRacerId == userRacer->Id(); })
        .Where([](bool isSelected) { return !isSelected; })
        .Subscribe(this, [this] { HideAllEffects(); });
}

void RacerModelPresenter::HideAllEffects()
{
    // Resets currentEffect along with the face, so a caller that shows a new mood must set it
    // after this call.
    ShowFace(currentEffect = None);
    // Needs the moods to be numbered without gaps from Joy to Sweat.
    for (int effect = static_cast<int>(Joy); effect <= static_cast<int>(Sweat); ++effect)
        ExGameObject::SafeSetActive(GetEffectGameObject(static_cast<EffectEnum>(effect)), false);
}

bool RacerModelPresenter::HasSkill(const char* name) const
{
    const auto skills = UserRacerSkillModel::Get()->FindAllSkillByUserRacerId(userRacer->Id());
    return std::ranges::any_of(skills, [&](const auto& skill) {
        // A skill without a master row is passed over.
        const auto known = skill->MasterRacerSkill();
        return known && known->Name() == name;
    });
}

void RacerModelPresenter::SetSkillAnimation()
{
    // Public, so it may also be called on a slug for which OnStart found no row.
    if (!userRacer) return;
    if (IsFoal()) {
        // A foal earns a trait by its values: a speed of 199 is not enough, 200 is. Temper works
        // the other way round, and 7 or less sets Gonegone.
        animator->SetBool("Nobinobi", userRacer->Speed() > 199);
        animator->SetBool("Kibari", userRacer->Stamina() > 199);
        animator->SetBool("Pyonpyon", userRacer->Acceleration() > 199);
        animator->SetBool("Sori", userRacer->Spirit() > 199);
        animator->SetBool("Gonegone", userRacer->Temper() < 8);
        animator->SetBool("Buruburu", userRacer->Power() > 11);
        animator->SetBool("Guruguru", userRacer->Dexterity() > 11);
        return;
    }
    animator->SetBool("Genkiippai", userRacer->ConstitutionId() == 2);
    animator->SetBool("Hetatteru", userRacer->ConstitutionId() == 3);
    // These names are compared with the master data as they stand. If one is renamed there, its
    // movement is no longer chosen, without any error.
    animator->SetBool("Haahaa", HasSkill("暑がり"));
    animator->SetBool("Buruburu", HasSkill("寒がり"));
    animator->SetBool("Kushyami", HasSkill("花粉症"));
    animator->SetBool("Gishigishi", HasSkill("リウマチ"));
    animator->SetBool("Nayonayo", HasSkill("オネェ"));
    animator->SetBool("Ketaketa", HasSkill("おしゃべり"));
    animator->SetBool("Daradara", HasSkill("天才肌"));
}

EffectEnum RacerModelPresenter::GetRaceNameEffectAndTriggerSE(int id)
{
    const auto find = [&](const auto& reactions) {
        const auto found = std::ranges::find(reactions, id, &Reaction::id);
        return found == std::end(reactions) ? nullptr : &*found;
    };
    const Reaction* const reaction = IsFoal() ? find(kFoalReactions) : find(kAdultReactions);
    if (!reaction) return None;
    // Only the sound depends on the trait; the mood is returned either way. Foals draw their
    // movements without regard to traits, so one without Nobinobi may do movement 14 and show Joy
    // in silence.
    if (!reaction->trait || animator->GetBool(reaction->trait)) AudioManager2::Instance()->PlaySE(reaction->sound);
    return reaction->effect;
}

Handle<Object> RacerModelPresenter::GetEffectGameObject(EffectEnum effect) const
{
    // Both arrays are indexed by EffectEnum and must keep its order. The empty first place stands
    // for None, which SetActiveEffect takes as the wish to hide.
    const Handle<Object> effects[] = {nullptr,   EffectJoy,   EffectAngery,      EffectSad,    EffectHappy,
                                      EffectCry, EffectWorry, EffectInspiration, EffectSleepy, EffectSweat};
    const Handle<Object> flipped[] = {nullptr,           Flip_EffectJoy, Flip_EffectAngery, Flip_EffectSad,
                                      Flip_EffectHappy,  Flip_EffectCry, Flip_EffectWorry,  Flip_EffectInspiration,
                                      Flip_EffectSleepy, Flip_EffectSweat};
    // A grown slug is mirrored by turning its body about the y axis, so its signs need the flipped
    // set. Foals use the normal set whichever way they face.
    const bool isFlipped = !IsFoal() && racerBody->WorldEulerAngles().y != 0;
    return (isFlipped ? flipped : effects)[static_cast<int>(effect)];
}

void RacerModelPresenter::SetActiveEffect(EffectEnum nextEffect)
{
    const auto effect = GetEffectGameObject(nextEffect);
    // A mood whose sign isn't set in the scene ends here as well, just like None. currentEffect is
    // cleared at once, while the old sign and the face stay until the particles are over.
    if (!effect) return HideWhenOver(GetEffectGameObject(std::exchange(currentEffect, None)));
    HideAllEffects();  // two would hang in the same place
    ShowFace(currentEffect = nextEffect);
    effect->SetActive(true);
    // Lets the sign play just once, so that its duration tells HideWhenOver when it is finished.
    for (const auto& particles : effect->GetBelow<Particles>()) particles->loops = false;
}

void RacerModelPresenter::ShowFace(EffectEnum mood) const
{
    const auto skeleton = racerBody->GetFirstBelow<Skeleton>();
    if (!skeleton->FindSlot(std::string(NameOf(SkeletonSlotsEnum::Mouth)))) return;  // the youngest are one picture
    // A mood without an entry, None among them, gives back the slug's own eyes, brows and mouth.
    // The nose is its own in each case.
    const auto face = std::ranges::find(kFaces, mood, &Face::mood);
    const auto [_, eyes, brows, mouth] = face != std::end(kFaces) ? *face
        : Face{mood, userRacer->EyeId(), userRacer->EyebrowId(), userRacer->MouthId()};
    GameRacerView::SetSlugFace(skeleton, eyes, brows, userRacer->NoseId(), mouth);
}

void RacerModelPresenter::HideWhenOver(Handle<Object> effect)
{
    if (!effect) return;
    float seconds = 0;
    // Waits for the longest of the particles: with 1 and 2.5 seconds, the sign is hidden after
    // 2.5.
    for (const auto& particles : effect->GetBelow<Particles>()) seconds = std::max(seconds, particles->duration);
    Timer(seconds).Subscribe(this, [this, effect] {
        if (currentEffect == None && effect->IsActive()) HideAllEffects();  // else it has another mood by now
    });
}
