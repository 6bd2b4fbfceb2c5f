#pragma once

#include "data/UserRacerEntity.h"
#include "engine/animation/Animator.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "framework/enums/SlugModelEnums.h"
#include "racer/GameRacerView.h"

// One of the player's slugs in a world; the object is named after its id. It moves by itself, reacts to touches, and
// shows signs of its mood while the camera is zoomed in on it.
class RacerModelPresenter : public BaseViewPresenter<GameRacerView> {
public:
    void OnStart() override;

    void SetSkillAnimation();  // tells the animator which traits it has
    EffectEnum GetRaceNameEffectAndTriggerSE(int id);  // returns the mood of that movement and plays its sound
    Handle<Object> GetEffectGameObject(EffectEnum effect) const;
    void SetActiveEffect(EffectEnum nextEffect);

private:
    void MakeRoomForName();
    void ShowMoods();
    bool IsFoal() const { return userRacer->RacerClassType() == RacerClassEnum::CHILD; }
    bool HasSkill(const char* name) const;
    void ShowFace(EffectEnum mood) const;
    void HideWhenOver(Handle<Object> effect);
    void HideAllEffects();

    FIELD(Optional<Text>, NameValue, SexValue, AgeValue);
    FIELD(Optional<Object>, RacerInfo, Tag);  // hold these labels
    FIELD(Color, ColorWomen, ColorMen);  // of the sign of its sex
    FIELD(Optional<Object>, EffectJoy, EffectAngery, EffectSad, EffectHappy, EffectCry, EffectWorry, EffectInspiration,
          EffectSleepy, EffectSweat);
    FIELD(Optional<Object>, Flip_EffectJoy, Flip_EffectAngery, Flip_EffectSad, Flip_EffectHappy, Flip_EffectCry,
          Flip_EffectWorry, Flip_EffectInspiration, Flip_EffectSleepy, Flip_EffectSweat);  // for a mirrored slug

    Handle<Animator> animator;
    Row<UserRacerEntity> userRacer;
    EffectEnum currentEffect = EffectEnum::None;
    Handle<Object> racerBody;
};
