/*
 * Gives each Living a place in a shared table of generations. Expiring raises the number there, so
 * older marks stop matching even when the place is reused.
 */
#include "engine/Handle.h"

#include <algorithm>
#include <utility>

std::vector<std::uint32_t> LifeMark::generations{1};

namespace {
std::vector<std::uint32_t> freePlaces;
}

Living::Living()
{
    if (freePlaces.empty()) {
        _life.index = static_cast<std::uint32_t>(LifeMark::generations.size());
        LifeMark::generations.push_back(1);
    } else {
        _life.index = freePlaces.back();
        freePlaces.pop_back();
    }
    _life.generation = LifeMark::generations[_life.index];
}

Living::~Living() { Expire(); }

void Living::Tie(std::shared_ptr<Tied> tied)
{
    if (!_life.IsAlive()) {
        // Expire() has already emptied the list and will not do so again.
        tied->Close();
        return;
    }
    // Drop closed entries, as a long-lived screen subscribes again and again.
    if (_tied.size() >= _fewestToSweep) {
        std::erase_if(_tied, [](const auto& old) { return !old->IsOpen(); });
        // With 40 entries left, the next sweep waits for 80, which keeps sweeps rare.
        _fewestToSweep = std::max<std::size_t>(16, 2 * _tied.size());
    }
    _tied.push_back(std::move(tied));
}

void Living::Expire()
{
    if (!_life.IsAlive()) return;
    // Raised before anything is closed, so a Tie() made during Close() finds this object expired
    // and adds nothing to the list.
    ++LifeMark::generations[_life.index];
    freePlaces.push_back(_life.index);
    for (const auto& tied : std::exchange(_tied, {})) tied->Close();
}
