/*
 * Sets up one screen for two kinds of contract, farm or camp, and switches it between the choice
 * and the renewal. OnStart fills the panels for the kind at hand, and from then on
 * ShowUpdateContractUI alone moves between them.
 */
#include "care/FacilitiesContractPresenter.h"

#include "data/UserModel.h"
#include "framework/touch/ExCustomTrigger.h"
#include "ui/Ask.h"
#include "ui/BackKey.h"

namespace {
const ComponentType<FacilitiesContractPresenter> kType;
}

void FacilitiesContractPresenter::OnStart()
{
    // The object's name selects the kind; a name other than this one means the camp.
    const bool isFarm = Host()->Name() == "grassland";
    SameFarm->Host()->SetActive(isFarm);
    SameCamp->Host()->SetActive(!isFarm);
    isFarm ? SetupForGrasslandContract() : SetupForStableContract();

    ShowUpdateContractUI(false);
    ExCustomTrigger::OnClick(UpdateContractButton).Subscribe(this, [this] {
        ShowUpdateContractUI(true);
        Start(Tell("10060105"));
    });
    // The back key does the same as the button: it returns to the choice and does not leave the
    // screen.
    ExCustomTrigger::OnClick(BackToChoiceButton)
        .AsUnit()
        .Merge(OnBackKey(BackToChoiceButton->Host(), MayGoBack))
        .Subscribe(this, [this] { ShowUpdateContractUI(false); });
}

void FacilitiesContractPresenter::SetupForGrasslandContract()
{
    Rented->ShowGrassland();
    SameFarm->Show(UserModel::Player()->MasterGrassland());
    Ask("10060103", ShopView::CreateContractGrassland);
}

void FacilitiesContractPresenter::SetupForStableContract()
{
    Rented->ShowStable();
    SameCamp->Show(UserModel::Player()->MasterStable());
    Ask("10060104", ShopView::CreateContractStable);
}

void FacilitiesContractPresenter::Ask(const char* messageId, const CanvasTemplate& otherSizes)
{
    Start(Tell(messageId));
    // Captured as a copy, because the tap comes long after this method has returned.
    ExCustomTrigger::OnClick(ChangeContractButton).Subscribe(this, [otherSizes] { otherSizes(); });
}

void FacilitiesContractPresenter::ShowUpdateContractUI(bool isShow)
{
    Choice->SetActive(!isShow);
    BackButton->SetActive(!isShow);
    Renewal->SetActive(isShow);
}
