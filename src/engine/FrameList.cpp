#include "engine/FrameList.h"

#include "engine/Component.h"
#include "engine/Log.h"

void FrameList::Run()
{
    bool hasEnded = false;
    const std::size_t count = _entries.size();
    for (std::size_t i = 0; i < count; ++i) {
        Log::Guard([&] {
            if (Component* const component = _entries[i].component) {
                if (!_entries[i].life.IsAlive()) hasEnded = true;
                else if (component->IsOn()) (component->*_entries[i].hook)();
            } else if (_entries[i].ticker->IsOpen()) {
                _entries[i].ticker->Tick();
            } else {
                hasEnded = true;
            }
        });
    }
    if (!hasEnded) return;
    std::erase_if(_entries, [](const Entry& entry) {
        return entry.component ? !entry.life.IsAlive() : !entry.ticker->IsOpen();
    });
}
