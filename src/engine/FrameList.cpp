/*
 * Calls the entries of one phase by index, as the vector may move when a callback adds to it, then
 * erases the spent ones.
 */
#include "engine/FrameList.h"

#include "engine/Component.h"
#include "engine/Log.h"

void FrameList::Run()
{
    const std::size_t count = _entries.size();
    for (std::size_t i = 0; i < count; ++i) {
        Log::Guard([&] {
            if (Component* const component = _entries[i].component) {
                // The mark comes first: the pointer must not be used after the component's
                // destruction.
                if (_entries[i].life.IsAlive() && component->IsOn()) (component->*_entries[i].hook)();
                return;
            }
            auto tick = std::exchange(_entries[i].tick, nullptr);  // outside the list, which may grow meanwhile
            if (tick()) _entries[i].tick = std::move(tick);
        });
    }
    std::erase_if(_entries, [](const Entry& entry) { return entry.component ? !entry.life.IsAlive() : !entry.tick; });
}
