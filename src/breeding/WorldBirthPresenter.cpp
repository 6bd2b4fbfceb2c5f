/*
 * Stages a birth for the first unborn foal: gives foal and mother their own looks, then lets Rise
 * play while a timer runs beside it. When the timer ends, the words vanish, the family moves up
 * and the form for the name opens. With no unborn foal, the family is hidden and a different view
 * is opened instead.
 */
#include "breeding/WorldBirthPresenter.h"

#include "breeding/BirthMissions.h"
#include "data/UserRacerModel.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "engine/Tween.h"
#include "framework/text/Format.h"
#include "racer/SlugColors.h"
#include "ways/BreedView.h"

namespace {
const ComponentType<WorldBirthPresenter> kType;

constexpr float kDepth = 170, kRiseSeconds = 0.6f;  // the foal's depth in the leaf, and its way out
constexpr double kSecondsAlone = 4;
constexpr float kRoomForForm = 110, kWaySeconds = 0.6f;  // the family moves up when the form for the name opens

void Tint(const Handle<Image>& part, Color body) { part->sprite = part->sprite.Styled(SlugColors(body)); }
}

void WorldBirthPresenter::OnStart()
{
    const auto unborn = UserRacerModel::Get()->FindAllFetus();
    if (unborn.empty()) {
        Family->SetActive(false);
        BreedView::CreateFoalOverCapacity();
        return;
    }
    const auto& foal = unborn.front();
    const auto birth = UserRacerPregnancyHistoryModel::Get()->FindByFetusId(foal->Id());
    BirthMissions::Clear(*foal);
    // True only when this foal is the last one waiting: with two unborn foals it is false.
    BirthMissions::CheckAchievement(unborn.size() == 1);
    GameRacerView::InitializeSlugAppearance(FoalSlug, foal);
    Tint(Lids, foal->BodyColor());
    // If the mother is not found, her sprites stay as they were.
    if (const auto mother = UserRacerModel::Get()->FindById(birth->BroodmareId())) ShowMother(*mother);

    const auto words = CommonView::Instantiate("Prefabs/UI/Canvas - Birth");
    const Vector2 place = Family->AnchoredPosition();
    // The place in the layout is where the family ends up. It starts 110 below, and the timer
    // brings it back when the form needs the room.
    Family->SetAnchoredPosition(place - Vector2(0, kRoomForForm));
    Start(Rise());
    // Rise takes 0.5 + 1.0 + 0.15 + 0.3 = 1.95 seconds, so it is over well before these 4 seconds
    // are.
    Timer(kSecondsAlone).Subscribe(this, [=, this] {
        words->Destroy();
        Tween::AnchoredPosition(Family, place, kWaySeconds, Ease::OutQuad);
        BreedView::CreateNameChangeView(birth->Id());
    });
}

void WorldBirthPresenter::ShowMother(const UserRacerEntity& mother) const
{
    Tint(Skin, mother.BodyColor());
    Tint(Stalks, mother.BodyColor());
    // An id of 0 falls back to the first picture, here and for the nose.
    Pattern->sprite = Sprite(Format("slug/pattern_{0}", {std::max(1, mother.ColorPatternId())}));
    Nose->sprite = Sprite(Format("slug/nose_{0}", {std::max(1, mother.NoseId())}));
}

// The foal comes out of its leaf and blinks, and then its mother smiles.
Routine WorldBirthPresenter::Rise() const
{
    const Vector2 place = Newborn->AnchoredPosition();
    Newborn->SetAnchoredPosition(place - Vector2(0, kDepth));
    co_await Seconds(0.5);
    Tween::AnchoredPosition(Newborn, place, kRiseSeconds, Ease::OutBack);
    // The tween is not awaited, so this pause covers its 0.6 seconds and 0.4 more before the
    // blink.
    co_await Seconds(kRiseSeconds + 0.4);
    Lids->Host()->SetActive(true);
    co_await Seconds(0.15);
    Lids->Host()->SetActive(false);
    co_await Seconds(0.3);
    Mouth->sprite = Sprite("slug/mouth_1");
}
