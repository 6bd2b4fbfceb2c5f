/*
 * Fills one place of a pedigree in two stages. Show writes the ancestor's data and switches the
 * factor plates. ShowParts then decides which of it is visible, and reads back the plates and the
 * hometown text, so it needs Show to have run before.
 */
#include "breeding/AncestorPresenter.h"

#include "data/GameRacerPedigreeModel.h"
#include "framework/GameConstants.h"
#include "framework/text/StringUtil.h"

using namespace GameConstants::String;

namespace {
const ComponentType<AncestorPresenter> kType;

std::string NameOfAncestor(const std::string& name, bool isShared)
{
    if (name == None) return UnknownSlug;
    return isShared ? StringUtil::Emphasize(name) : name;
}
}

void AncestorPresenter::Show(const GameRacerPedigreeEntity& ancestor, bool isShared)
{
    const bool isKnown = ancestor.Name() != None;
    Known->SetActive(isKnown);
    Unknown->SetActive(!isKnown);
    Value->text = NameOfAncestor(ancestor.Name(), isShared);
    HomeTownValue->text = ancestor.Hometown();
    ShowFactor(Inbred_1, Inbred_1_Value, ancestor.InbredFactor1(), ancestor.InbredFactorId1());
    ShowFactor(Inbred_2, Inbred_2_Value, ancestor.InbredFactor2(), ancestor.InbredFactorId2());
}

void AncestorPresenter::ShowParts(bool isNameShown, bool areFactorsShown)
{
    // ShowFactor has switched on just the plates that have a factor, so with two empty factors the
    // whole group stays hidden.
    const bool hasFactor = Inbred_1->Host()->IsActive() || Inbred_2->Host()->IsActive();
    Value->Host()->SetActive(isNameShown);
    // A hometown that reads None stays hidden even while names are shown.
    HomeTown->SetActive(isNameShown && HomeTownValue->text != None);
    Inbred->SetActive(areFactorsShown && hasFactor);
}

void AncestorPresenter::ShowFactor(const Handle<Image>& plate, const Handle<Text>& name, const std::string& factor,
                                   int id) const
{
    plate->Host()->SetActive(!factor.empty());
    // The id only picks the colour: red for InbredFactorSpecialId, green for other ids.
    plate->sprite = id == GameConstants::Value::InbredFactorSpecialId ? PlateRed : PlateGreen;
    name->text = factor;
}
