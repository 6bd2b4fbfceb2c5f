/*
 * Polls the list each frame: lines that are switched off count as absent, and a hidden list hides
 * its note too.
 */
#include "ui/EmptyNote.h"

#include <algorithm>

namespace {
const ComponentType<EmptyNote> kType;
}

void EmptyNote::OnFrame()
{
    const bool isEmpty =
        std::ranges::none_of(list->Content->Children(), [](const auto& line) { return line->IsActive(); });
    Note->SetActive(isEmpty && list->Host()->IsActiveInHierarchy());
}
