#include "engine/Handle.h"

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

void Living::Expire()
{
    if (!_life.IsAlive()) return;
    ++LifeMark::generations[_life.index];
    freePlaces.push_back(_life.index);
}
