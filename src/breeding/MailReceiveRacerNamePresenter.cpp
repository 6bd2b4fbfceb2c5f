/*
 * Names a foal that came by mail. OnStart hides the footer and the slugs and shows the foal, whose
 * id is the name of the screen object; NamingPresenter does the rest and calls GoOn, which loads
 * the garden.
 */
#include "breeding/MailReceiveRacerNamePresenter.h"

#include "data/UserRacerModel.h"
#include "framework/ExNumber.h"
#include "framework/GameConstants.h"
#include "framework/text/Format.h"
#include "racer/UserRacerGameObjectUtil.h"
#include "store/master/MasterBaseRacerModel.h"
#include "ui/Ask.h"
#include "ui/FadeManager.h"
#include "ui/LevelManager2.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<MailReceiveRacerNamePresenter> kType;

std::string FatherOf(int broodmareId)
{
    using namespace GameConstants::String;
    // A broodmare without a master row gets the text for an unknown father instead.
    const auto broodmare = MasterBaseRacerModel::Get()->FindById(broodmareId);
    return broodmare ? Format(BroodmareSireName, {broodmare->SireNameToString()}) : BroodmareSireUnknownName;
}
}

void MailReceiveRacerNamePresenter::OnStart()
{
    LevelManager2::SetActiveFooterUI(false);
    for (const auto& slug : UserRacerGameObjectUtil::Get()) slug->SetActive(false);  // until the farm is loaded again
    const auto foal = UserRacerModel::Get()->FindById(ExNumber::ToInt(Host()->Name(), 0));
    // The foal itself supplies the texts for both parents; just the mother's father has to be
    // looked up.
    ShowFoal(foal, {foal->SireNameText(), foal->BroodmareNameText(), FatherOf(foal->BroodmareId())});
    Start(Tell("04120101"));
}

void MailReceiveRacerNamePresenter::ChangeCrownName()
{
    const auto fade = FadeManager::Instance();
    fade->Start([fade]() -> Routine {
        // The screen for the crown name is created between the two fades, so the player does not
        // see it pop up.
        co_await fade->ExecuteFadeOut();
        CommonView::CreateCrownName();
        co_await fade->ExecuteFadeIn(fade->FadeTimeValue());
    });
}

void MailReceiveRacerNamePresenter::GoOn(const Row<UserRacerEntity>&) const
{
    WorldLevelManager::Instance()->ExecuteLoadGarden();
}
