/*
 * Lists the player's racers and makes the chosen one the owner's icon. FillList gets the racers
 * for the lines, and each line keeps its own racer and watches the player's current icon. A
 * successful choice closes the screen; after a failed one the line waits for another click.
 */
#include "social/MenuChangeTopIconPresenter.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "framework/enums/SexEnum.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/HttpClient.h"
#include "racer/DetailButtonRoutine.h"
#include "store/master/MasterHometownModel.h"
#include "ui/FillList.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<MenuChangeTopIconPresenter> kType;
const ComponentType<MenuChangeTopIconListNodePresenter> kLineType;
}

void MenuChangeTopIconPresenter::OnCreate()
{
    FillList<MenuChangeTopIconListNodePresenter>(MenuTopIconView, UserRacerModel::Get()->FindAllRacer());
}

// Meant to be called once for a line, as each call starts another watch and another Choose loop.
void MenuChangeTopIconListNodePresenter::Show(const Row<UserRacerEntity>& racer)
{
    _racer = racer;
    SlugIconProperty.Initialize(racer);
    RacerNameValue->text = racer->Name();
    HometownValue->text = racer->MasterHometown()->NameToString();
    SexValue->text = ExSexEnum::Name(racer->SexType());
    AgeValue->text = racer->AgeToString();
    BattleCountValue->text = racer->BattleCountToString();
    WinCountValue->text = racer->CountWinToString();
    LoseCountValue->text = racer->CountLoseToString();

    // With an IconRacerId of 7, the line of racer 7 shows UsingFlag and hides its button, and the
    // other lines do the reverse. _racer must be set before this, since the callback reads it.
    Watch(this, [] { return UserModel::Player()->IconRacerId(); }).Subscribe(this, [this](int iconRacerId) {
        UsingFlag->SetActive(iconRacerId == _racer->Id());
        SelectTopIconButton->Host()->SetActive(iconRacerId != _racer->Id());
    });
    OpenDetailsByButton(Host(), SlugIconProperty.DetailButton, [id = racer->Id()] {
        CommonView::CreateRacerDetail(id, RaceRacerTypeEnum::PLAYER, false);
    });
    Repeat(this, [this] { return Choose(); });
}

Routine MenuChangeTopIconListNodePresenter::Choose() const
{
    co_await ExCustomTrigger::OnClick(SelectTopIconButton);
    const auto change = co_await HttpClient::ChangeOwnerImageApi(_racer->Id());
    if (change) LevelManager2::Instance()->ClearLastStackObject(1);
}
