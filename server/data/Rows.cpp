/*
 * Pairs the fields of each kind of row with the keys under which they are stored and sent. Table
 * turns rows into texts and back through RowText, and compares these texts to find what has
 * changed. A renamed key would therefore no longer match the rows already saved. Keys have a
 * meaning only within their row: "ri" is a rarity in a Racer, a place in Weather and a racecourse
 * in a Battle.
 */
#include "Rows.h"

namespace server {
// Adds its keys to the columns of the row that calls it, without a level of its own. Racer,
// Pregnancy and Rival do so, and must not use one of these seven keys for anything else.
void Looks::Describe(Columns& column)
{
    column("eyi", eye);
    column("ebi", eyebrow);
    column("ni", nose);
    column("mi", mouth);
    column("ci1", color1);
    column("ci2", color2);
    column("cpi", pattern);
}

void Owner::Describe(Columns& column)
{
    column("id", id);
    column("n", name);
    column("ivi", invitationId);
    column("ap", actionPoints);
    column("egt", month);
    column("iri", iconRacerId);
    column("cn", crownName);
    column("ipcn", isPrefixCrownName);
    column("gi", grassland);
    column("gct", grasslandContractMonth);
    column("si", stable);
    column("sct", stableContractMonth);
    column("tw", wins);
    column("te", earnings);
    column("ttgw", topGradeWins);
    column("tbo", born);
    column("thof", hallOfFame);
    column("tl", logins);
    column("llt", lastLogin);
    column("lat", lastActive);
    column("ldt", lastDaily);
    column("apt", actionPointTime);
    column("gs", state);
    column("hed", hasEnded);
    column("ee", encouragedUntil);
    column("cmf", friendLimit);
    column("tgr", grown);
    column("t1rc", restsOfOneMonth);
    column("t2rc", restsOfTwoMonths);
    column("thspc", hotSprings);
    column("ttc", trainings);
}

// Stores the birth month and not the age, which AgeIn works out: born in month 14, a slug is 24
// months old in month 38. The sum and average of the limits are likewise calculated when needed.
void Racer::Describe(Columns& column)
{
    column("id", id);
    column("n", name);
    column("ri", rarity);
    column("bgt", birthMonth);
    column("se", sex);
    column("hi", hometown);
    column("iw", idealWeight);
    column("cli", racerClass);
    column("ocli", previousClass);
    column("w", weight);
    column("cni", condition);
    column("ex", exhaustion);
    column("en", energy);
    column("rgt", returnMonth);
    column("trainingMonth", trainingMonth);
    column("gsi", growthSpeed);
    column("ac", acceleration);
    column("ins", instability);
    column("sp", speed);
    column("st", stamina);
    column("spr", spirit);
    column("cnst", constitution);
    column("p", power);
    column("d", dexterity);
    column("t", temper);
    column("di", distance);
    column("fi", flexibility);
    column("acl", accelerationLimit);
    column("spl", speedLimit);
    column("stl", staminaLimit);
    column("sprl", spiritLimit);
    column("baseRacer", baseRacer);
    column("psi", parentSource);
    column("sii", sireId);
    column("sirn", sireName);
    column("bi", broodmareId);
    column("brmn", broodmareName);
    looks.Describe(column);
    column("itd", isTrained);
    column("ird", isRaced);
    column("ifac", isNew);
    column("inm", isNamed);
    column("bc", battleCount);
    column("battleWins", battleWins);
    column("hwg1", hasWonG1);
    column("iskn", hasTripleCrown);
    column("irkn", hasSixCrowns);
    column("idnd", isInHallOfFame);
    column("ihg", isHungry);
    column("ir", isRested);
}

void Item::Describe(Columns& column)
{
    column("id", id);
    column("ii", itemId);
    column("qty", amount);
    column("igi", group);
    column("lt", limit);
    column("et", endTime);
    column("ri", relationId);
}

void Gems::Describe(Columns& column)
{
    column("id", id);
    column("p", paid);
    column("f", free);
    column("s", isSuccess);
}

// Serves two tables of a player, the lasting skills and the awakenings. As in the other rows with
// an owner, Table::Add fills "uc" with the player's code and overwrites what the caller has set.
void Skill::Describe(Columns& column)
{
    column("id", id);
    column("uc", owner);
    column("uri", racerId);
    column("rsi", skillId);
    column("actv", isActive);
}

void InbreedFactor::Describe(Columns& column)
{
    column("id", id);
    column("uc", owner);
    column("uri", racerId);
    column("ifi", factorId);
}

// The id is that of the slug, so it must be set before Table::Add, which would otherwise draw a
// new one for 0. Find then takes the slug's id directly.
void Pedigree::Describe(Columns& column)
{
    column("id", id);
    column("names", names);
    column("hometowns", hometowns);
    column("factors", factors);
    column("generation", generation);
}

// The parents' names have the keys "sn" and "bn" here, but "sirn" and "brmn" in a Racer. The row
// has an id of its own beside that of the fetus.
void Pregnancy::Describe(Columns& column)
{
    column("id", id);
    column("uc", owner);
    column("fi", fetusId);
    column("n", name);
    column("se", sex);
    column("hi", hometown);
    looks.Describe(column);
    column("sii", sireId);
    column("sn", sireName);
    column("bi", broodmareId);
    column("bn", broodmareName);
    column("bsi", broodmareSireId);
    column("bsn", broodmareSireName);
    column("pgt", month);
    column("ri", rarity);
}

// Holds the slug's name and its age at the race itself, so a record can still be shown after the
// slug has left the farm and its Racer row is gone.
void RaceRecord::Describe(Columns& column)
{
    column("id", id);
    column("uc", owner);
    column("uri", racerId);
    column("n", racerName);
    column("igt", month);
    column("uram", ageInMonths);
    column("cli", racerClass);
    column("rci", raceCardId);
    column("ji", jockeyId);
    column("wi", weather);
    column("ci", going);
    column("rs", strategy);
    column("ils", isLateStart);
    column("irs", isRocketStart);
    column("iqr", isQuickRun);
    column("ier", isExplosiveRun);
    column("odo", popularity);
    column("ro", order);
    column("rt", time);
    column("m", margin);
}

void RacerJockey::Describe(Columns& column)
{
    column("id", id);
    column("uc", owner);
    column("uri", racerId);
    column("ji", jockeyId);
    column("rc", races);
}

// The going has the key "cni" here but "ci" in a RaceRecord, while "wi" is the weather in both.
void Weather::Describe(Columns& column)
{
    column("id", id);
    column("ri", placeId);
    column("wi", weather);
    column("cni", going);
}

// Used for both the race that was entered and the saved result, which lie in separate tables. The
// text is one value here and is not taken apart.
void RaceState::Describe(Columns& column)
{
    column("id", id);
    column("uc", owner);
    column("tsi", text);
}

void RunCard::Describe(Columns& column)
{
    column("id", id);
    column("rci", raceCardId);
}

void InboxEntry::Describe(Columns& column)
{
    // Stands in for three keys that have no field in the entry. It starts at 0 in each call, so
    // they are written as 0, and a value read into it is lost on return.
    int none = 0;
    column("id", id);
    column("uc", owner);
    column("gi", none);
    column("r", kind);
    column("ri", relationId);
    column("qty", amount);
    column("lt", none);
    column("l", none);
    column("et", endTime);
    column("ed", isDisposable);
    column("er", isRental);
    column("s", status);
    column("d", message);
    column("ct", created);
    column("ut", updated);
}

void CompletedMission::Describe(Columns& column)
{
    column("id", id);
    column("mi", missionId);
    column("rr", isReceived);
}

void FriendLink::Describe(Columns& column)
{
    column("id", id);
    column("uc", owner);
    column("fc", code);
    column("status", status);
}

void BattleRacer::Describe(Columns& column)
{
    // The slug comes first: both have the key "id", and the entry's own value must replace the slug's.
    racer.Describe(column);
    // An entry 10050 for slug 10020 thus has 10050 as "id" and 10020 as "uri". The slug's own id
    // is to be taken from racerId, not from the copy inside.
    column("id", id);
    column("uc", owner);
    column("uri", racerId);
    column("crti", slot);
    column("ag", age);
    // The same field as "cnst" of the slug, given under a second key. Both refer to one value and
    // cannot differ when written.
    column("bsh", racer.constitution);
    column("ji", jockeyId);
    column("sti", strategy);
    column("tw", wins);
    column("tr", races);
}

void Battle::Describe(Columns& column)
{
    column("id", id);
    column("buri", battleRacerId);
    column("bii", invitationId);
    column("jc", joined);
    column("ihr", hasResult);
    column("ro", order);
    column("se", sex);
    column("ai", age);
    column("rri", rank);
    column("rci", color);
    column("cji", jockey);
    column("ri", racecourseId);
    column("crwi", weather);
    column("crci", going);
    column("cthi", hour);
    column("ctmi", minute);
    column("ct", created);
    column("st", start);
    column("n", hostName);
    // Each member is already a JSON object in text form, so the list holds strings and not rows
    // with a Describe of their own.
    column("members", members);
}

void Diary::Describe(Columns& column)
{
    column("id", id);
    column("login", login);
    column("loginsInARow", loginsInARow);
    column("loginDays", loginDays);
    column("freeDrawDay", freeDrawDay);
    column("heldRacerId", heldRacerId);
    column("heldCardId", heldCardId);
    column("heldJockeyId", heldJockeyId);
    column("heldPopularity", heldPopularity);
    column("heldRecordId", heldRecordId);
    column("boughtBroodmares", boughtBroodmares);
}

// Has no speed, stamina or other abilities, as these come from the base racer. A new ability of a
// Racer therefore needs no key here.
void Rival::Describe(Columns& column)
{
    column("id", id);
    column("baseRacer", baseRacer);
    column("name", name);
    looks.Describe(column);
    column("birthMonth", birthMonth);
    column("bestMonth", bestMonth);
    column("lastRace", lastRace);
    column("talent", talent);
    column("racerClass", racerClass);
    column("wins", wins);
}

// The text in "of" tells the kind of milestone, and "number" the last one that had a letter. The
// id alone does not show which kind a row is about.
void Celebration::Describe(Columns& column)
{
    column("id", id);
    column("of", of);
    column("number", number);
    column("slugs", slugs);
}
}
