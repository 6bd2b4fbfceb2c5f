#pragma once

#include "ui/CommonView.h"

// Opens the screens of mating and birth.
class BreedView : public CommonView {
public:
    static constexpr CanvasTemplate
        CreateBreedSireSelect{"Prefabs/UI/Canvas - Breed", OnStackAlone},
        CreateNameChangeView{"Prefabs/UI/Canvas - FoalBirth"},  // of the foal with this pregnancy's id
        CreateFoalOverCapacity{"Prefabs/ForScene/FoalOverCapacity"};

    // The pair, and what the adviser thinks of it.
    static void CreateBreedConfirm(const std::string& messageId, const std::string& slugName, int selectSireId)
    {
        OpenConfirm({"Prefabs/UI/Canvas - BreedConfirm"}, messageId, slugName, selectSireId);
    }
    static void OpenConfirm(const CanvasTemplate& screen, const std::string& messageId, const std::string& slugName,
                            int selectSireId);

    // The template of the mating, which depends on the drug that was used.
    static Handle<Object> GetBreedAnimationObject(int itemId);
};
