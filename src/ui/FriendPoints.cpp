/*
 * Watches the amount of the friend point item and writes it to the text; without such an item it
 * shows 0.
 */
#include "ui/FriendPoints.h"

#include "data/UserItemModel.h"
#include "engine/StreamSources.h"

namespace {
const ComponentType<FriendPoints> kType;
}

void FriendPoints::OnStart()
{
    Watch(this, [] {
        const auto points = UserItemModel::Get()->FindFriendPoint();
        return points ? points->amount() : 0;
    }).Subscribe(this, [this](std::int64_t points) { FriendPointText->text = std::to_string(points); });
}
