#pragma once

#include <string>
#include <vector>

#include "Balance.h"
#include "Master.h"

namespace server {
struct Lottery {
    int id = 0, group = 0, type = 0;  // those of a group are offered together, under the name of the first
    std::string name, comment;
    int currency = 0;  // a Currency, or the item id of a ticket
    int cost = 0, draws = 1, bonus = 0;
    std::vector<int> odds;  // by rarity

    void Describe(Columns& column);
};

// Another owner, simulated by the server, with whom the player can make friends.
struct Neighbour {
    int id = 0;
    std::string code, name, crown;
    int month = 0, wins = 0, topGradeWins = 0, earnings = 0, born = 0, grown = 0, hallOfFame = 0, rarity = 1;
    std::vector<int> look;  // eye, eyebrow, nose, mouth, two colours
    int battleId = 0, courseId = 0, strength = 0;  // of the battle that this owner hosts

    void Describe(Columns& column);
};

// What a farm may achieve, and the letter that it then gets.
struct Milestone {
    std::string of;  // what is counted: see rules/Milestones.cpp
    int number = 0;
    int itemId = 0, amount = 1;
    std::string letter;

    void Describe(Columns& column);
};

// What is the same for all players.
struct World {
    World(const std::string& assets, const std::string& rules);

    Master master;
    Balance balance;
    std::vector<Lottery> lotteries;
    std::vector<Neighbour> neighbours;
    std::vector<Milestone> milestones;  // of each kind the lowest first
};
}
