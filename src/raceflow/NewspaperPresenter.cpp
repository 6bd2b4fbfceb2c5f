/*
 * Composes a front page over a photo of the frame just drawn, reveals it behind a flash and waits
 * for a touch to load the race result. NewspaperRoutine sets the order: fill in the page, hide it,
 * take the photo, then start the flash and the movement side by side. The touch is awaited in
 * parallel with both, so the player need not wait for them to finish.
 */
#include "raceflow/NewspaperPresenter.h"

#include <system_error>

#include "data/RaceResultModel.h"
#include "data/UserHoldRaceModel.h"
#include "engine/App.h"
#include "engine/Files.h"
#include "engine/Log.h"
#include "engine/Random.h"
#include "engine/Tween.h"
#include "engine/draw/Display.h"
#include "framework/AudioManager2.h"
#include "framework/ResourcePath.h"
#include "framework/state/GameDataManager.h"
#include "framework/text/Lines.h"
#include "framework/touch/ExCustomTrigger.h"
#include "raceflow/RaceResultUtils.h"
#include "store/master/MasterRaceCardModel.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<NewspaperPresenter> kType;

// At first the photo lies exactly over what it shows.
constexpr Vector2 kStartPosition{49.7739f, -87.7048f};
constexpr Vector3 kStartScale{1.1852f, 1.1852f, 1}, kGoalScale{1.05f, 1.05f, 1};
constexpr float kFlashSeconds = 0.05f, kMoveSeconds = 0.67f;
constexpr double kToRead = 1.1, kToReadOfCrown = 3;
constexpr int kPictures = 7;  // of each kind

const Lines kComments{"やはり強かった!!", "見たか!!ナメるな!!", "これはホンモノ!!", "夢をありがとう!!", "これが実力だ!!",
                      "能力が違う!!",     "異次元の走り!!",     "マジで強い!!",     "これはホンモノ!!", "まだ強くなる!!"};

// The upper bound of Range is exclusive, hence the + 1: the numbers drawn are 1 to 7.
Sprite Draw(std::string (*pathOf)(int)) { return Sprite(pathOf(Random::Range(1, kPictures + 1))); }

Row<MasterRaceCardEntity> RaceCard()
{
    // An id of 0 means that no card was chosen; the card then comes from the first held race.
    const int chosen = GameDataManager::Instance()->_selectRaceCardId;
    return chosen != 0 ? MasterRaceCardModel::Get()->FindById(chosen) : UserHoldRaceModel::Get()->First()->MasterRaceCard();
}

// Saves the frame that was just drawn. If that fails, the page has no photo.
Sprite TakePhoto()
{
    const std::string path = Files::PersistentDataPath() + "/newspaper";
    try {
        App::Current().service<Display>().SavePng(path + ".png");
        // The sprite is loaded by the path without its extension, whereas the file is saved with
        // it.
        return Sprite(path);
    } catch (const std::system_error& error) {
        Log::Warning(std::string("no photo for the newspaper: ") + error.what());
        return Sprite();
    }
}
}

Routine NewspaperPresenter::NewspaperRoutine()
{
    Print();
    // Page and background must be off before the frame ends, or the photo would show them instead
    // of the world.
    Newspaper->SetActive(false);
    Background->SetActive(false);
    co_await EndOfFrame();
    ScreenShot->sprite = TakePhoto();
    Start(FadeAnimation());
    Start(MoveNewspaper());
    co_await ExCustomTrigger::OnScreenTouch(this);
    WorldLevelManager::Instance()->ExecuteLoadRaceResult();
}

void NewspaperPresenter::Print() const
{
    Ad1Image->sprite = Draw(ResourcePath::GetNewspaperAd1Path);
    Ad2Image->sprite = Draw(ResourcePath::GetNewspaperAd2Path);
    StoryImage->sprite = Draw(ResourcePath::GetNewspaperStoryPath);
    // In half of the cases the two advertisements change places. The first position is kept aside
    // because the next line overwrites it.
    if (Random::Range(0, 2) == 0) {
        const Vector2 first = Ad1Image->Host()->AnchoredPosition();
        Ad1Image->Host()->SetAnchoredPosition(Ad2Image->Host()->AnchoredPosition());
        Ad2Image->Host()->SetAnchoredPosition(first);
    }
    RacerName->text = RaceResultModel::Get()->FindByOrder(1)->RacerName();
    CourseName->text = RaceCard()->NameSingleLine();
    Comment->text = kComments.Draw();
}

Routine NewspaperPresenter::FadeAnimation()
{
    AudioManager2::Instance()->PlaySE("se_30");
    co_await Tween::Alpha(FlashPanel, 1, kFlashSeconds, Ease::Linear);
    // Switched on while the flash panel is fully opaque, so the page does not visibly pop up.
    Newspaper->SetActive(true);
    Background->SetActive(true);
    AudioManager2::Instance()->PlaySE("se_39");
    co_await Tween::Alpha(FlashPanel, 0, kFlashSeconds, Ease::Linear);
}

Routine NewspaperPresenter::MoveNewspaper()
{
    const bool isTripleCrown = RaceResultUtils::IsTripleCrown();
    TripleCrownGameObject->SetActive(isTripleCrown);
    Newspaper->SetAnchoredPosition(kStartPosition);
    Newspaper->SetScale(kStartScale);
    // The page rests in its start position for 1.1 seconds, or 3 for a triple crown. The two
    // tweens are not awaited, so it moves and shrinks at the same time and settles after about
    // 1.77 or 3.67 seconds.
    co_await Seconds(isTripleCrown ? kToReadOfCrown : kToRead);
    Tween::AnchoredPosition(Newspaper, {0, 0}, kMoveSeconds, Ease::Linear);
    Tween::Scale(Newspaper, kGoalScale, kMoveSeconds, Ease::Linear);
}
