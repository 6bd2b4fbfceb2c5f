/*
 * Binds names of animation calls to component methods, each of which passes the moment on through
 * a Subject that a screen can subscribe to.
 */
#include "ui/AnimationRelays.h"

#include "engine/animation/Animator.h"

namespace {
const ComponentType<TrainerEventTrigger> kTrainer;
const ComponentType<HotSpringEventTrigger> kHotSpring;
const ComponentType<NewsPaperEventTrigger> kNewsPaper;

const AnimationCall kHit("TrainerHit", &TrainerEventTrigger::TrainerHit);
const AnimationCall kStrike("OnHitBambooTube", &HotSpringEventTrigger::OnHitBambooTube);
const AnimationCall kFlash("OnCameraFlash", &NewsPaperEventTrigger::OnCameraFlash);
}
