/*
 * Declares a place that is filled once by Show and can then be switched between names and factors
 * by ShowParts, without the ancestor being needed again.
 */
#pragma once

#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "framework/BaseMonoBehaviour.h"

class GameRacerPedigreeEntity;

// One place in a pedigree: the ancestor's name, its hometown and its inbreeding factors.
class AncestorPresenter : public BaseMonoBehaviour {
public:
    void Show(const GameRacerPedigreeEntity& ancestor, bool isShared);
    void ShowParts(bool isNameShown, bool areFactorsShown);

private:
    void ShowFactor(const Handle<Image>& plate, const Handle<Text>& name, const std::string& factor, int id) const;

    FIELD(Handle<Text>, Value, HomeTownValue);
    // Of Known and Unknown, Show makes exactly one active.
    FIELD(Handle<Object>, Known, Unknown, HomeTown, Inbred);
    FIELD(Handle<Image>, Inbred_1, Inbred_2);
    FIELD(Handle<Text>, Inbred_1_Value, Inbred_2_Value);
    FIELD(Sprite, PlateGreen, PlateRed);
};
