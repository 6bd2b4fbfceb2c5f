/*
 * Fills the drop-down lists of the battle form and writes the confirmed choice back to the form
 * row. One presenter serves all lists but the time: it finds its entry in kLists by the name of
 * its canvas, and that entry supplies the options, the present value and the function that stores
 * a new one. The option values travel in the names of the buttons, from AddOption to ValuesOf. The
 * time list has its own presenter, because its hours count from the current one.
 */
#include "raceflow/BattleDropDownPresenter.h"

#include <algorithm>

#include "data/GameBattleCreateModel.h"
#include "engine/ui/Text.h"
#include "framework/ExCollection.h"
#include "framework/ExNumber.h"
#include "framework/enums/BattleEnums.h"
#include "framework/text/ExString.h"
#include "framework/touch/ExCustomTrigger.h"
#include "store/master/MasterRacecourseModel.h"
#include "store/master/MasterRacecoursePlaceModel.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<BattleDropDownPresenter> kType;
const ComponentType<BattleDropDownTimePresenter> kTimes;

using Form = GameBattleCreateModel;
Row<GameBattleCreateEntity> TheForm() { return Form::Get()->First(); }

// Chooses a random course, at any place.
void DrawCourse()
{
    // Drawn from the courses and not from the places, so distance and place belong together, and a
    // place with more courses comes up more often.
    const auto courses = MasterRacecourseModel::Get()->FindAll();
    const auto& course = ExCollection::GetRandom(courses);
    Form::Get()->UpdateByRacecourseDistance(course->Distance());
    Form::Get()->UpdateByRacecoursePlace(course->RacecoursePlaceId());
}

// A new place also changes the distance: each place has its own.
void ChoosePlace(int placeId)
{
    const auto courses = MasterRacecourseModel::Get()->FindAllByRacecoursePlaceId(placeId);
    // An id without courses, as a choice such as Random would have, leads to a draw among all
    // courses.
    if (courses.empty()) return DrawCourse();
    // Compared before the place is stored, or the two would be equal. Confirming the same place
    // again keeps the distance already chosen; another place starts with its first course.
    if (placeId != TheForm()->RacecoursePlaceId()) Form::Get()->UpdateByRacecourseDistance(courses.front()->Distance());
    Form::Get()->UpdateByRacecoursePlace(placeId);
}

using Labels = std::vector<std::pair<int, std::string>>;

Labels AllPlaces()
{
    constexpr auto kRandom = BattleRaceCourseEnum::Random;
    Labels places;
    for (const auto& place : MasterRacecoursePlaceModel::Get()->FindAll()) places.emplace_back(place->Id(), place->Name());
    places.emplace_back(static_cast<int>(kRandom), ExBattleRaceCourseEnum::NodeName(kRandom));
    return places;
}

// The distances of the chosen place.
Labels AllDistances()
{
    Labels distances;
    for (const auto& course : MasterRacecourseModel::Get()->FindAllByRacecoursePlaceId(TheForm()->RacecoursePlaceId()))
        distances.emplace_back(course->Distance(), course->DistanceToString());
    return distances;
}

// Makes the options from the members of an enum, with the number of the member as the value and
// nameOf as the label.
template <class Enum, std::string (*nameOf)(Enum)>
Labels All()
{
    Labels labels;
    for (const Enum member : MembersOf<Enum>()) labels.emplace_back(static_cast<int>(member), nameOf(member));
    return labels;
}

// Describes one list. `chosen` points to the getter for the present value, and `choose` stores the
// value the player confirmed.
struct List {
    std::string_view canvas;
    Labels (*options)();
    int (GameBattleCreateEntity::*chosen)() const;
    void (*choose)(int value);
};
constexpr List kLists[] = {
    {"Canvas - BattleSexDropDown", All<BattleSexEnum, ExBattleSexEnum::NodeName>, &GameBattleCreateEntity::SexId,
     [](int id) { Form::Get()->UpdateBySex(id); }},
    {"Canvas - BattleAgeDropDown", All<BattleAgeEnum, ExBattleAgeEnum::NodeName>, &GameBattleCreateEntity::AgeId,
     [](int id) { Form::Get()->UpdateByAge(id); }},
    {"Canvas - BattleRankDropDown", All<BattleRankEnum, ExBattleRankEnum::NodeName>, &GameBattleCreateEntity::RankId,
     [](int id) { Form::Get()->UpdateByRank(id); }},
    {"Canvas - BattleColorDropDown", All<BattleColorEnum, ExBattleColorEnum::NodeName>,
     &GameBattleCreateEntity::RacerColorId, [](int id) { Form::Get()->UpdateByRacerColor(id); }},
    {"Canvas - BattleJockeyDropDown", All<BattleJockeyEnum, ExBattleJockeyEnum::NodeName>,
     &GameBattleCreateEntity::BattleJockeyId, [](int id) { Form::Get()->UpdateByBattleJockey(id); }},
    {"Canvas - BattleWeatherDropDown", All<BattleWeatherEnum, ExBattleWeatherEnum::NodeName>,
     &GameBattleCreateEntity::WeatherId, [](int id) { Form::Get()->UpdateByWeather(id); }},
    {"Canvas - BattleConditionDropDown", All<BattleConditionEnum, ExBattleConditionEnum::NodeName>,
     &GameBattleCreateEntity::ConditionId, [](int id) { Form::Get()->UpdateByCondition(id); }},
    {"Canvas - BattleRacecoursePlaceDropDown", AllPlaces, &GameBattleCreateEntity::RacecoursePlaceId, ChoosePlace},
    {"Canvas - BattleRacecourseDistanceDropDown", AllDistances, &GameBattleCreateEntity::RacecourseDistance,
     [](int metres) { Form::Get()->UpdateByRacecourseDistance(metres); }},
};

// The value of a button is in its name: "Option_3".
std::vector<int> ValuesOf(const Handle<Choices>& options)
{
    // The values are in the order of the buttons, so a position in this list is also a position
    // among the options. A name without a number after the last underscore gives 0.
    std::vector<int> values;
    for (const auto& button : options->Host()->GetBelow<Button>())
        values.push_back(ExNumber::ToInt(ExString::SubStringAfterLast(button->Host()->Name(), "_"), 0));
    return values;
}

// `chosen` counts from 1: with the values 0, 2 and 5 and `chosen` at 3, the result is 5. A
// position outside the list makes at() throw.
int ChosenOf(const Handle<Choices>& options) { return ValuesOf(options).at(static_cast<std::size_t>(options->chosen - 1)); }
void Close() { LevelManager2::Instance()->ClearLastStackObject(1); }
}

void BattleDropDownPresenter::OnStart()
{
    // The host must bear one of the canvas names in kLists, since the result is used at once.
    const List& list = *std::ranges::find(kLists, Host()->Name(), &List::canvas);
    for (const auto& [value, label] : list.options()) AddOption(value, label);
    // The template has to stay until the last option is cloned, and to be gone before the buttons
    // are read, so that it cannot take a position among the options.
    Node->DestroyNow();
    const auto values = ValuesOf(Options);
    const auto chosen = std::ranges::find(values, ((*TheForm()).*list.chosen)());
    // Turns the index into a position from 1: a value at index 2 becomes 3. If the form holds a
    // value that is not offered, the first option is preselected.
    Options->chosen = chosen == values.end() ? 1 : static_cast<int>(chosen - values.begin()) + 1;
    // The reference to the entry stays valid in the handler, because kLists lives as long as the
    // program.
    ExCustomTrigger::OnClick(OkButton).Subscribe(this, [this, &list] {
        list.choose(ChosenOf(Options));
        Close();
    });
}

void BattleDropDownPresenter::AddOption(int value, const std::string& label) const
{
    const auto button = Node->Clone(Options->Host());
    button->SetName("Option_" + std::to_string(value));
    button->GetFirstBelow<Text>()->text = label;
}

void BattleDropDownTimePresenter::OnStart()
{
    const auto form = TheForm();
    const auto hours = Hours->Host()->GetBelow<Button>();
    // The hour buttons already exist and only get their texts; `i` is the distance in hours from
    // the first.
    for (int i = 0; i < std::ssize(hours); ++i) hours[i]->Host()->GetFirstBelow<Text>()->text = form->HourText(i);
    ExCustomTrigger::OnClick(OkButton).Subscribe(this, [this, form] {
        // The first hour stands for the current one: at 14 UTC the third button gives 14 + 3 - 1 =
        // 16. The sum may pass 23, so at 23 the second button passes on 24.
        Form::Get()->UpdateByHour(form->NowUTCTime().parts().hour + Hours->chosen - 1);
        // Minutes are read from the button names, unlike the hours, which follow from the position
        // alone.
        Form::Get()->UpdateByMinute(ChosenOf(Minutes));
        Close();
    });
}
