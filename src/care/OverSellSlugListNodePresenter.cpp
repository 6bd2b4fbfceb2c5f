/*
 * Shows one slug as a line of the list and opens its details on request. The line keeps the slug's
 * id, by which the owner of the list records the choice; the owner also listens to the select
 * button and switches the mark.
 */
#include "care/OverSellSlugListNodePresenter.h"

#include "data/UserRacerEntity.h"
#include "framework/text/Format.h"
#include "racer/DetailButtonRoutine.h"

namespace {
const ComponentType<OverSellSlugListNodePresenter> kType;

// Opens a slug's details without the button that sells it: only the list sells. Racers can still become parents.
void OpenPapers(int id, RacerClassEnum racerClass)
{
    constexpr auto kPlayer = RaceRacerTypeEnum::PLAYER;
    if (ExRacerClassEnum::IsRacer(racerClass)) {
        CommonView::CreateRacerDetail(id, kPlayer, true);
        return;
    }
    // Whatever is neither racer nor foal is taken for a broodmare here.
    const auto papers = racerClass == RacerClassEnum::CHILD ? CommonView::CreateFoalDetail(id, kPlayer)
                                                            : CommonView::CreateBroodmareDetail(id, kPlayer);
    // The details may not have been created, hence the check.
    if (papers) papers->FindDescendant("SellButton")->SetActive(false);
}
}

void OverSellSlugListNodePresenter::Show(const Row<UserRacerEntity>& slug)
{
    _slugId = slug->Id();
    SlugIconProperty.Initialize(slug);
    NameValue->text = slug->Name();
    SexAgeHometownValue->text =
        Format("{0} {1} {2}", {ExSexEnum::Name(slug->SexType()), slug->AgeToString(), slug->HomeTownToString()});
    // The handler keeps copies of the id and class, so it does not need the row later.
    OpenDetailsByButton(Host(), SlugDetailButton,
                        [id = slug->Id(), racerClass = slug->RacerClassType()] { OpenPapers(id, racerClass); });
}
