/*
 * Plays the music on creation, then says goodbye to the slugs left in `GlobalValue` before this
 * world was loaded.
 */
#include "care/SlugRetirePresenter.h"

#include "framework/AudioManager2.h"
#include "framework/state/GlobalValue.h"

namespace {
const ComponentType<SlugRetirePresenter> kType;
}

void SlugRetirePresenter::OnCreate() { AudioManager2::Instance()->PlayBGM("bgm_09", false); }

void SlugRetirePresenter::OnStart()
{
    Start(SayGoodbye(GlobalValue::_retireUserRacerList, {"01110107", "01110110"}));
}
