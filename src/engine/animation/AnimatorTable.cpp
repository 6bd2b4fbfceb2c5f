#include "engine/animation/AnimatorTable.h"

#include <algorithm>
#include <pugixml.hpp>
#include <sstream>
#include <stdexcept>

#include "engine/Files.h"

namespace {
class Reader {
public:
    explicit Reader(const std::string& file) : _file(file), _text(Files::ReadText(file))
    {
        const auto result = _document.load_string(_text.c_str());
        if (!result) Fail(result.offset, result.description());
        for (const auto& node : _document.child("animator")) {
            if (std::string_view(node.name()) == "machine") ReadMachine(node);
            else ReadState(node, -1);
        }
        if (_table.states.empty()) Fail(0, "an animator without states");
        for (const auto& [node, next] : _nexts)
            if (!next.empty() && !_table.FindState(next) && _table.FindMachine(next) < 0)
                Fail(node.offset_debug(), "no state or machine is called " + next);
    }

    AnimatorTable Take() { return std::move(_table); }

private:
    [[noreturn]] void Fail(std::ptrdiff_t place, const std::string& what) const
    {
        const auto line = 1 + std::count(_text.begin(), _text.begin() + std::min<std::ptrdiff_t>(place, _text.size()), '\n');
        throw std::runtime_error(_file + ":" + std::to_string(line) + ": " + what);
    }

    void ReadMachine(const pugi::xml_node& node)
    {
        const int index = static_cast<int>(_table.machines.size());
        _table.machines.push_back({node.attribute("name").value(), node.attribute("on").value(),
                                   node.attribute("then").value(), node.attribute("behaviour").value(),
                                   node.attribute("choose").value()});
        _nexts.emplace_back(node, _table.machines.back().next);
        const std::size_t before = _table.states.size();
        for (const auto& state : node) ReadState(state, index);
        if (_table.states.size() == before) Fail(node.offset_debug(), "a machine without states");
    }

    void ReadState(const pugi::xml_node& node, int machine)
    {
        if (std::string_view(node.name()) != "state") Fail(node.offset_debug(), std::string("unknown: ") + node.name());
        AnimatorState state{node.attribute("name").value(), node.attribute("on").value(), node.attribute("then").value(),
                            node.attribute("seconds").as_float(), {}, {}, machine};
        if (state.name.empty()) Fail(node.offset_debug(), "a state without a name");
        if (state.next.empty() && machine >= 0) state.next = _table.machines[machine].next;
        if (!state.next.empty() && state.seconds <= 0) Fail(node.offset_debug(), state.name + " takes no time");
        std::istringstream numbers(node.attribute("when").value());
        for (int number; numbers >> number;) state.numbers.push_back(number);
        for (const auto& event : node.children("event")) {
            const float at = event.attribute("at").as_float();
            state.events.insert(std::ranges::upper_bound(state.events, at, {}, &AnimatorState::Event::at),
                                {at, event.attribute("call").value()});
        }
        _nexts.emplace_back(node, state.next);
        _table.states.push_back(std::move(state));
    }

    std::string _file, _text;
    pugi::xml_document _document;
    std::vector<std::pair<pugi::xml_node, std::string>> _nexts;
    AnimatorTable _table;
};
}

const AnimatorState* AnimatorTable::FindState(const std::string& name) const
{
    const auto found = std::ranges::find(states, name, &AnimatorState::name);
    return found == states.end() ? nullptr : &*found;
}

int AnimatorTable::FindMachine(const std::string& name) const
{
    const auto found = std::ranges::find(machines, name, &AnimatorMachine::name);
    return found == machines.end() ? -1 : static_cast<int>(found - machines.begin());
}

const AnimatorState& AnimatorTable::Choose(int machine, int number) const
{
    const AnimatorState* last = nullptr;
    for (const AnimatorState& state : states) {
        if (state.machine != machine) continue;
        if (std::ranges::count(state.numbers, number) > 0) return state;
        last = &state;
    }
    return *last;
}

std::shared_ptr<const AnimatorTable> AnimatorTable::Load(const std::string& name)
{
    return std::make_shared<AnimatorTable>(Reader(Files::AssetsPath() + "/Animations/" + name + ".xml").Take());
}
