/*
 * Says goodbye to the sold slugs while its music plays. A watch on the music, set up at creation,
 * returns to the main scene when it changes from playing to not playing.
 */
#include "care/SlugSellingScenePresenter.h"

#include "framework/AudioManager2.h"
#include "framework/state/GlobalValue.h"

namespace {
const ComponentType<SlugSellingScenePresenter> kType;
constexpr const char* kMusic = "bgm_08";

bool IsMusicPlaying()
{
    const auto audio = AudioManager2::Instance();
    // The name is compared too, so a change to another tune also counts as the end.
    return audio->IsBGMPlaying() && audio->CurrentBGMClip().Name() == kMusic;
}
}

void SlugSellingScenePresenter::OnCreate()
{
    AudioManager2::Instance()->PlayBGM(kMusic, false);
    // Also ends with the music; without music, only when the message has been read.
    Watch(this, IsMusicPlaying)
        .Pairwise()
        .Where([](const auto& change) { return change.first && !change.second; })
        .Subscribe(this, [this] { BackToMainScene(); });
}

void SlugSellingScenePresenter::OnStart()
{
    Start(SayGoodbye(GlobalValue::_sellingUserRacerList, {"01100102", "01100103"}));
}
