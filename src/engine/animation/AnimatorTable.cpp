/*
 * Turns an animator's XML file into a table and looks up its states and machines. Reader does
 * everything in its constructor: it collects machines and states in file order, then checks the
 * successors, and Take hands the table over. Animator relies on these checks and does not repeat
 * them while playing. Names are searched from the front, so the first of two equal ones is found.
 */
#include "engine/animation/AnimatorTable.h"

#include <algorithm>
#include <sstream>
#include <stdexcept>

#include "engine/templates/TemplateFile.h"

namespace {
class Reader {
public:
    explicit Reader(const std::string& path) : _file(path)
    {
        if (!_file.IsThere()) throw std::runtime_error("there is no animator " + path);
        if (!_file.Fault().empty()) throw std::runtime_error(_file.Fault());
        for (const auto& node : _file.Root()) {
            if (std::string_view(node.name()) == "machine") ReadMachine(node);
            else ReadState(node, -1);
        }
        if (_table.states.empty()) Fail(_file.Root(), "an animator without states");
        // Checked at the end, because `then` may name a state or machine that comes later in the
        // file.
        for (const auto& [node, next] : _nexts)
            if (!next.empty() && !_table.FindState(next) && _table.FindMachine(next) < 0)
                Fail(node, "no state or machine is called " + next);
    }

    // Empties the reader's table, so call it once.
    AnimatorTable Take() { return std::move(_table); }

private:
    [[noreturn]] void Fail(pugi::xml_node place, const std::string& what) const
    {
        throw std::runtime_error(_file.PlaceOf(place) + ": " + what);
    }

    void ReadMachine(const pugi::xml_node& node)
    {
        const int index = static_cast<int>(_table.machines.size());
        // A missing attribute reads as an empty string, which stands for "none" in these fields.
        _table.machines.push_back({node.attribute("name").value(), node.attribute("on").value(),
                                   node.attribute("then").value(), node.attribute("behaviour").value(),
                                   node.attribute("choose").value()});
        _nexts.emplace_back(node, _table.machines.back().next);
        const std::size_t before = _table.states.size();
        for (const auto& state : node) ReadState(state, index);
        // Choose depends on this: without a state it would have nothing to return.
        if (_table.states.size() == before) Fail(node, "a machine without states");
    }

    void ReadState(const pugi::xml_node& node, int machine)
    {
        if (std::string_view(node.name()) != "state") Fail(node, std::string("unknown: ") + node.name());
        AnimatorState state{node.attribute("name").value(), node.attribute("on").value(), node.attribute("then").value(),
                            node.attribute("seconds").as_float(), {}, {}, machine};
        if (state.name.empty()) Fail(node, "a state without a name");
        // Settled here, so the animator need not ask the machine: in a machine with then="idle", a
        // state without its own `then` gets "idle".
        if (state.next.empty() && machine >= 0) state.next = _table.machines[machine].next;
        // States that follow each other in zero time would keep Animator::OnAnimate in its loop
        // forever.
        if (!state.next.empty() && state.seconds <= 0) Fail(node, state.name + " takes no time");
        std::istringstream numbers(node.attribute("when").value());
        // "2 5" gives 2 and 5; reading stops at the first thing that is no number.
        for (int number; numbers >> number;) state.numbers.push_back(number);
        for (const auto& event : node.children("event")) {
            const float at = event.attribute("at").as_float();
            // Keeps the events sorted, as RaiseEvents stops at the first one not yet due. Equal
            // times stay in file order. An event set later than the state's `seconds` is not
            // reached, since the time is capped there.
            state.events.insert(std::ranges::upper_bound(state.events, at, {}, &AnimatorState::Event::at),
                                {at, event.attribute("call").value()});
        }
        _nexts.emplace_back(node, state.next);
        _table.states.push_back(std::move(state));
    }

    TemplateFile _file;
    std::vector<std::pair<pugi::xml_node, std::string>> _nexts;
    AnimatorTable _table;
};
}

const AnimatorState* AnimatorTable::FindState(const std::string& name) const
{
    const auto found = std::ranges::find(states, name, &AnimatorState::name);
    // Points into the vector, so it is valid as long as the table lives unchanged.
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
        // With states "2 5" and then one without numbers, 5 picks the first, and 3 falls through
        // to the last.
        if (std::ranges::count(state.numbers, number) > 0) return state;
        last = &state;
    }
    return *last;
}

std::shared_ptr<const AnimatorTable> AnimatorTable::Load(const std::string& name)
{
    return std::make_shared<AnimatorTable>(Reader("Animations/" + name + ".xml").Take());
}
