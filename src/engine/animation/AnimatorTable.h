#pragma once

#include <memory>
#include <string>
#include <vector>

// What an animator can play, read from a file under assets/Animations/:
//
//   <animator>
//     <state name="idle" seconds="3" then="Mood"/>
//     <machine name="Mood" behaviour="MoodBehaviour" choose="RandomId" then="idle">
//       <state name="stretch" when="2 5" seconds="1.5"/>
//       <state name="yawn" seconds="2"> <event at="0.4" call="Yawn"/> </state>
//     </machine>
//     <state name="run" on="Run" seconds="0.8" then="run"/>
//   </animator>
//
// It starts with the first state. `on` is the trigger that enters a state or machine from anywhere. A state without
// `then` uses that of its machine, or else stops at its end. `choose` names an integer of the animator: the machine
// plays its first state whose `when` contains that integer, or else its last state.
struct AnimatorState {
    struct Event { float at; std::string call; };

    std::string name, trigger, next;
    float seconds = 0;
    std::vector<int> numbers;
    std::vector<Event> events;  // in the order of their times
    int machine = -1;           // index of its machine; -1: none
};

struct AnimatorMachine {
    std::string name, trigger, next, behaviour, choose;
};

struct AnimatorTable {
    std::vector<AnimatorState> states;
    std::vector<AnimatorMachine> machines;

    const AnimatorState* FindState(const std::string& name) const;
    int FindMachine(const std::string& name) const;  // -1 when there is none
    const AnimatorState& Choose(int machine, int number) const;

    // Throws with file and line when something in it is wrong.
    static std::shared_ptr<const AnimatorTable> Load(const std::string& name);
};
