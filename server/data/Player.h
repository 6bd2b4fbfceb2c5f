#pragma once

#include <iostream>
#include <map>
#include <ranges>
#include <string>
#include <vector>

#include "PlayerFile.h"
#include "Rows.h"
#include "World.h"

namespace server {
std::string CodeOf(int player);  // by which others know this player

// All rows of one kind of a player. Loads them at the first access; Save() writes only what has changed.
template <class Row>
class Table {
public:
    Table(PlayerFile& file, int player, const char* kind) : _file(file), _player(player), _kind(kind) {}

    auto All() { return std::views::values(Rows()); }  // in the order in which they came
    Row* Find(int id)
    {
        const auto found = Rows().find(id);
        return found == Rows().end() ? nullptr : &found->second;
    }
    Row& Get(int id, Why otherwise)
    {
        if (Row* row = Find(id)) return *row;
        throw Refusal(otherwise);
    }
    template <class Test>
    Row* FindWhere(Test test)
    {
        for (Row& row : All())
            if (test(row)) return &row;
        return nullptr;
    }

    // References to other rows stay valid. A row with the id 0 gets the player's next id.
    Row& Add(Row row)
    {
        if (row.id == 0) row.id = _file.NextId(_player);
        if constexpr (requires { row.owner; }) row.owner = CodeOf(_player);
        return Rows()[row.id] = std::move(row);
    }
    void Remove(int id) { Rows().erase(id); }
    void Clear() { Rows().clear(); }
    template <class Test>
    void RemoveWhere(Test test)
    {
        std::erase_if(Rows(), [&](const auto& entry) { return test(entry.second); });
    }

    // What this request has added or altered so far.
    std::vector<const Row*> Changed()
    {
        std::vector<const Row*> changed;
        for (const Row& row : All())
            if (const auto old = _texts.find(row.id); old == _texts.end() || old->second != RowText::Write(row))
                changed.push_back(&row);
        return changed;
    }

    void Save()
    {
        if (!_isLoaded) return;
        for (const Row* row : Changed()) _file.Write(_player, _kind, row->id, RowText::Write(*row));
        for (const auto& [id, text] : _texts)
            if (!_rows.contains(id)) _file.Delete(_player, _kind, id);
    }

private:
    std::map<int, Row>& Rows()
    {
        if (!_isLoaded) {
            _isLoaded = true;
            for (auto& [id, text] : _file.Load(_player, _kind))
                if (Read(id, text)) _texts[id] = std::move(text);
        }
        return _rows;
    }

    // Skips a row that cannot be read, and leaves it in the file: a single one must not make the farm unusable.
    bool Read(int id, const std::string& text)
    {
        try {
            RowText::Read(text, _rows[id]);
            return true;
        } catch (const std::exception& error) {
            std::cerr << _kind << ' ' << id << ": " << error.what() << '\n';
            _rows.erase(id);
            return false;
        }
    }

    PlayerFile& _file;
    int _player;
    const char* _kind;
    bool _isLoaded = false;
    std::map<int, Row> _rows;
    std::map<int, std::string> _texts;  // as stored in the file
};

// All data of one player. The kind of a table is the key of its rows in replies.
class Player {
public:
    Player(PlayerFile& file, const World& world, int id);

    const int id;
    const World& world;
    const std::string code;

    Table<Owner> owners;
    Table<Racer> racers;
    Table<Item> items;
    Table<Gems> gems;
    Table<Skill> skills, awakenings;
    Table<InbreedFactor> factors;
    Table<Pedigree> pedigrees;
    Table<Pregnancy> pregnancies;
    Table<RaceRecord> records;
    Table<RacerJockey> jockeys;
    Table<Weather> weather;
    Table<RaceState> heldRace, savedResult;
    Table<RunCard> runCards;
    Table<InboxEntry> inbox;
    Table<CompletedMission> missions;
    Table<FriendLink> friends;
    Table<BattleRacer> battleRacers;
    Table<Battle> battles;
    Table<Diary> diaries;
    Table<Rival> rivals;
    Table<Celebration> celebrations;

    bool IsGuided();  // whether the tutorial is still running
    Owner& TheOwner() { return owners.Get(kOnly, Why::NoOwner); }
    Diary& TheDiary();
    Gems& TheGems();
    Racer& RacerOf(int racerId) { return racers.Get(racerId, Why::NoRacer); }
    Weather WeatherAt(int racecourseId);

    // Items. An expired stack counts as 0. TakeItem throws a Refusal that makes the game delete it.
    Item& Stack(int itemId);
    std::int64_t Amount(int itemId);
    void Give(int itemId, int amount);           // throws Refusal if the player would have too many
    void TakeItem(int itemId);                   // any of its group, first the one that expires soonest
    bool OwnsItem(int itemId);
    void EmptyEndedItems();  // so that the game stops showing them
    void Pay(Currency currency, int cost);
    void PayForItem(int itemId);                 // takes an item that is owned, or else its price
    void Send(int itemId, int amount, const std::string& message);  // to the inbox
    void SendRacer(const BaseRacer& racer, const std::string& message);

    void Leave(int racerId);  // deletes the slug with its skills, factors and pedigree
    void UseActionPoints(int points);
    void RegainActionPoints();
    int Count(bool (*isOfClass)(RacerClass));

    void Save();

    static constexpr int kOnly = 1;  // the id of a row of which there is one
};
}
