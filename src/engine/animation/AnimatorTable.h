#pragma once

#include <memory>
#include <string>
#include <vector>

// What an animator can play, as a file under assets/Animations/ says it:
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
// It begins with the first state. `on` is the trigger that leads to a state or machine from anywhere. A state without
// `then` goes on as its machine says, or rests at its end. A machine plays the first of its states whose `when` has the
// number that it chooses by, or else its last.
struct AnimatorState {
    struct Event { float at; std::string call; };

    std::string name, trigger, next;
    float seconds = 0;
    std::vector<int> numbers;
    std::vector<Event> events;  // in the order of their times
    int machine = -1;           // that it belongs to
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
