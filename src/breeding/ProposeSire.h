#pragma once

#include "ways/BreedView.h"

// Asks what the adviser thinks of the selected broodmare with this sire, and opens the pair with it.
Routine ProposeSire(int sireId, void (*openConfirm)(const std::string& messageId, const std::string& slugName,
                                                    int selectSireId) = BreedView::CreateBreedConfirm);
