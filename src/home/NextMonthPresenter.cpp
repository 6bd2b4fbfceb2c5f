/*
 * Picks one slug from the whole farm by the current month, shows it as a foal or an adult, and
 * removes the card after a fixed wait.
 */
#include "home/NextMonthPresenter.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "racer/GameRacerView.h"
#include "racer/SlugAge.h"

namespace {
const ComponentType<NextMonthPresenter> kType;
}

void NextMonthPresenter::OnStart()
{
    ActiveDontDestroyOnLoad();
    ShowSlug();
    Start(Show());
}

// Another slug each month. For an empty farm, the slug of the template stays.
void NextMonthPresenter::ShowSlug() const
{
    const auto racers = UserRacerModel::Get();
    auto slugs = racers->FindAllBroodMare();
    for (const auto& others : {racers->FindAllRacer(), racers->FindAllFoal()})
        slugs.insert(slugs.end(), others.begin(), others.end());
    if (slugs.empty()) return;

    // The month count modulo the number of slugs is the index: with 5 slugs, month 12 shows index
    // 2 and month 13 index 3. An empty list must return before this, or the remainder would divide
    // by zero.
    const auto slug = slugs[static_cast<std::size_t>(UserModel::Player()->ElapsedGameTime()) % slugs.size()];
    const bool isFoal = IsYoungFoal(*slug);
    AdultSlug->SetActive(!isFoal);
    FoalSlug->SetActive(isFoal);
    GameRacerView::InitializeSlugAppearance(isFoal ? FoalSlug : AdultSlug, slug);
}

Routine NextMonthPresenter::Show() const
{
    MonthGameObjectList.at(static_cast<std::size_t>(UserModel::Player()->InGameMonth()))->SetActive(true);
    co_await Seconds(kSeconds);
    Host()->Destroy();
}
