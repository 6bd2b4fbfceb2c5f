#pragma once

#include <string>
#include <vector>

#include "engine/ui/ScrollView.h"

// Replaces all lines of a list with one line for each row. The line is named after the row's id and shows the row:
// `FillList<ShopBuyItemListNodePresenter>(ShopItemScrollView, offers)` calls `Show(offer)` once for each.
template <class Line, class Rows>
std::vector<Handle<Line>> FillList(Handle<ScrollView> list, const Rows& rows)
{
    for (const auto& old : list->Content->GetBelow<Line>()) old->Host()->DetachAndDestroy();
    std::vector<Handle<Line>> lines;
    for (const auto& row : rows) {
        const auto line = list->AddRow()->template Get<Line>();
        line->Host()->SetName(std::to_string(row->Id()));
        line->Show(row);
        lines.push_back(line);
    }
    return lines;
}
