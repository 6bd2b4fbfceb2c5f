/*
 * Puts together the field of a race and its odds. Enter turns the player's slug into an entrant,
 * MakeRivals draws opponents from the master data at a given level, and Make joins both at a
 * random gate. SetOdds then compares the strength of all entrants, so it must run on the complete
 * field, and Popularity reads the player's rank from those odds.
 */
#include "Field.h"

#include <algorithm>
#include <cmath>

#include "../Dice.h"

namespace {
constexpr int kSkillRocketStart = 9, kSkillQuickRun = 20, kSkillExplosiveRun = 23;
constexpr int kLateStartPercent = 6, kSpecialRunPercent = 20;
constexpr double kHouseShare = 0.2;

// Three skills follow these marks instead of conditions of their own.
void DrawMarks(Entrant& entrant)
{
    // Only a slug that has the skill gets a roll at all, and it succeeds in 20 of 100 cases.
    const auto strikes = [&](int skill) {
        return std::ranges::find(entrant.skills, skill) != entrant.skills.end() && Dice::Percent(kSpecialRunPercent);
    };
    entrant.isRocketStart = strikes(kSkillRocketStart);
    entrant.isQuickRun = strikes(kSkillQuickRun);
    entrant.isExplosiveRun = strikes(kSkillExplosiveRun);
    // A rocket start rules out a late one, so the two marks are never set together.
    entrant.isLateStart = !entrant.isRocketStart && Dice::Percent(kLateStartPercent);
}

double FormRate(int condition)
{
    // Form is best at 11, where both ability and odds count in full: 45 + 55 = 100 per cent. It
    // loses 5 points per step to either side, so 4 and 18 both give 65.
    const int percent = condition <= 11 ? 45 + 5 * condition : 155 - 5 * condition;
    // Form moves only 40 per cent of the strength: 65 per cent gives 0.6 + 0.26 = 0.86.
    return 0.6 + 0.4 * percent / 100;
}
}

int Entrant::Strength() const
{
    // Speed counts twice, which makes five parts for the division below. Speed 100 and 80 for each
    // of the others give 440 / 5 = 88 in best form, and a weight 10 off the ideal takes away 10 /
    // 4 = 2, leaving 86.
    const double talent = 2 * speed + stamina + acceleration + spirit;
    return static_cast<int>(talent / 5 * FormRate(condition)) - std::abs(weight - idealWeight) / 4;
}

void Entrant::Describe(Columns& column)
{
    std::string type = isPlayers ? "h" : "pc";
    column("ri", racerId);
    column("n", name);
    column("ji", jockeyId);
    column("eji", jockeyId);
    column("w", weight);
    column("iw", idealWeight);
    column("sp", speed);
    column("st", stamina);
    column("ac", acceleration);
    column("spr", spirit);
    column("ag", age);
    column("se", sex);
    column("cnst", constitution);
    column("gsi", growthSpeed);
    column("ci", condition);
    column("di", distance);
    column("fi", flexibility);
    column("str", strategy);
    column("ci1", color1);
    column("ci2", color2);
    column("eyi", eye);
    column("ebi", eyebrow);
    column("ni", nose);
    column("mi", mouth);
    column("cpi", pattern);
    column("os", oddsTimesTen);
    column("ils", isLateStart);
    column("ier", isExplosiveRun);
    column("irs", isRocketStart);
    column("iqr", isQuickRun);
    column("asi", skills);
    column("rt", type);
    column("ir", isRested);
    // The flag travels as the text in type, so it is taken back from there in case column has
    // changed it; otherwise it keeps its value.
    isPlayers = type == "h";
}

Entrant Field::Enter(const Racer& racer, int jockeyId, int ageInYears, std::vector<int> skills)
{
    // The strategy is not set here and keeps its default, and the odds wait for SetOdds.
    Entrant entrant{
        .racerId = racer.id,
        .name = racer.name,
        .jockeyId = jockeyId,
        .weight = racer.weight,
        .idealWeight = racer.idealWeight,
        .speed = racer.speed,
        .stamina = racer.stamina,
        .acceleration = racer.acceleration,
        .spirit = racer.spirit,
        .age = ageInYears,
        .sex = racer.sex,
        .constitution = racer.constitution,
        .growthSpeed = racer.growthSpeed,
        .condition = racer.condition,
        .distance = racer.distance,
        .flexibility = racer.flexibility,
        .color1 = racer.color1,
        .color2 = racer.color2,
        .eye = racer.eye,
        .eyebrow = racer.eyebrow,
        .nose = racer.nose,
        .mouth = racer.mouth,
        .pattern = racer.pattern,
        .skills = std::move(skills),
        .isPlayers = true,
        .isRested = racer.isRested,
    };
    // Needs the skills in place, and rolls anew on each call, so entering the same slug twice can
    // give different marks.
    DrawMarks(entrant);
    return entrant;
}

std::vector<Entrant> Field::MakeRivals(const Master& master, RacerClass racerClass, int strength, int spread,
                                       std::size_t count)
{
    std::vector<const BaseRacer*> stable;
    for (const BaseRacer& racer : master.racers)
        if (racer.racerClass == racerClass) stable.push_back(&racer);

    std::vector<Entrant> rivals;
    // Ends early when the class has too few racers, so the result may be shorter than count.
    while (rivals.size() < count && !stable.empty()) {
        const BaseRacer* const racer = Dice::Pick(stable);
        // Taken out of the choice, so that no racer meets itself in one field.
        std::erase(stable, racer);

        // The master data give each rival his strong sides, the class his level.
        const int own = (racer->speed + racer->stamina + racer->acceleration + racer->spirit) / 4;
        // Rolled once per rival, so that its four abilities rise and fall together.
        const int level = strength + Dice::Roll(-spread, spread);
        // Half of the distance from the racer's own average is kept. With an average of 100 and
        // level 60, an ability of 120 becomes 60 + 10 = 70 and one of 80 becomes 50.
        const auto parameter = [&](int value) { return std::clamp(level + (value - own) / 2, 1, 255); };
        // The master weight serves as the ideal, and a difference of up to 6 costs at most 1 point
        // of strength. Forms from 4 to 18 lie evenly around the best one, 11.
        Entrant rival{
            .racerId = racer->id,
            .name = racer->name,
            .jockeyId = Dice::Pick(master.jockeys).id,
            .weight = racer->weight + Dice::Roll(-6, 6),
            .idealWeight = racer->weight,
            .speed = parameter(racer->speed),
            .stamina = parameter(racer->stamina),
            .acceleration = parameter(racer->acceleration),
            .spirit = parameter(racer->spirit),
            .age = racer->age,
            .sex = racer->sex,
            .constitution = racer->constitution,
            .growthSpeed = racer->growthSpeed,
            .condition = Dice::Roll(4, 18),
            .distance = racer->distance,
            .flexibility = racer->flexibility,
            .strategy = racer->strategy,
            .color1 = racer->color1,
            .color2 = racer->color2,
            .eye = racer->eye,
            .eyebrow = racer->eyebrow,
            .nose = racer->nose,
            .mouth = racer->mouth,
            .pattern = racer->pattern,
        };
        // Numbers of 0 or below are left out. The list must be filled before DrawMarks looks for
        // its three skills in it.
        for (const int skill : racer->skills)
            if (skill > 0) rival.skills.push_back(skill);
        DrawMarks(rival);
        rivals.push_back(std::move(rival));
    }
    return rivals;
}

std::vector<Entrant> Field::Make(const Master& master, const Balance& balance, const RaceCard& card, const Entrant& own)
{
    constexpr int kEarlyClasses = 6;  // how far these lie above the others
    auto number = static_cast<std::size_t>(card.racerClass);
    // Classes 7 and up share rivals and strength with the class six below, so 7 becomes 1, while 1
    // to 6 stay as they are.
    if (number > kEarlyClasses) number -= kEarlyClasses;
    // A graded race takes its strength from the grade alone; the class still decides which racers
    // may appear.
    const int strength = card.grade == Grade::None
                             ? balance.rivalStrengthByClass.at(number)
                             : balance.rivalStrengthByGrade.at(static_cast<std::size_t>(card.grade));

    auto field = MakeRivals(master, static_cast<RacerClass>(number), strength, balance.rivalSpread, kSize - 1);
    // With 11 rivals, positions 0 to 11 are all valid, the last one being behind the whole field.
    field.insert(field.begin() + Dice::Roll(0, static_cast<int>(field.size())), own);
    SetOdds(field, balance.oddsSharpness);
    return field;
}

void Field::SetOdds(std::vector<Entrant>& field, int sharpness)
{
    double sum = 0;
    const auto chance = [&](const Entrant& entrant) {
        // A slug ahead by as many points as sharpness has about 2.7 times the chance, so a smaller
        // sharpness pulls the odds further apart. It must not be 0.
        return std::exp(static_cast<double>(entrant.Strength()) / sharpness);
    };
    for (const Entrant& entrant : field) sum += chance(entrant);
    for (Entrant& entrant : field) {
        // The inverse of the winning share, less the house's part: twelve equal slugs get 0.8 * 12
        // = 9.6 each, stored as 96. The sum has to be complete before the first of these.
        const double odds = (1 - kHouseShare) * sum / chance(entrant);
        // Keeps the odds between 1.1 and 999.9, however one-sided the field is.
        entrant.oddsTimesTen = static_cast<int>(std::clamp(odds * 10, 11.0, 9999.0));
    }
}

int Field::Popularity(const std::vector<Entrant>& field)
{
    const auto own = std::ranges::find(field, true, &Entrant::isPlayers);
    // Equal odds share a rank: with 45 against 20, 45 and 60, the player's slug is second. 0 means
    // that it is not in the field.
    return own == field.end() ? 0 : 1 + static_cast<int>(std::ranges::count_if(field, [&](const Entrant& other) {
                                        return other.oddsTimesTen < own->oddsTimesTen;
                                    }));
}
