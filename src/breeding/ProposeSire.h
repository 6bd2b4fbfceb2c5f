#pragma once

#include "ways/BreedView.h"

// Asks the server for the adviser's opinion of the selected broodmare with this sire, and passes it to `openConfirm`.
Routine ProposeSire(int sireId, void (*openConfirm)(const std::string& messageId, const std::string& slugName,
                                                    int selectSireId) = BreedView::CreateBreedConfirm);
