#pragma once

#include <functional>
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

// Where the tables of a player are stored. Each table adds the function that saves it.
struct Store {
    PlayerFile& file;
    int player;
    std::vector<std::function<void()>> saves = {};
};

// All rows of one kind of a player. Loads them at the first access; Save() writes only what has changed.
template <class Row>
class Table {
public:
    Table(Store& store, const char* kind) : _file(store.file), _player(store.player), _kind(kind)
    {
        store.saves.push_back([this] { Save(); });
    }
    Table(const Table&) = delete;
    Table& operator=(const Table&) = delete;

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

// All data of one player.
class Player {
    Store _store;  // before the tables, which need it

public:
    Player(PlayerFile& file, const World& world, int id);

    const int id;
    const World& world;
    const std::string code;

    // Each with its kind, which is also the key of its rows in replies.
    Table<Owner> owners{_store, "u"};
    Table<Racer> racers{_store, "ur"};
    Table<Item> items{_store, "ui"};
    Table<Gems> gems{_store, "vc"};
    Table<Skill> skills{_store, "urs"}, awakenings{_store, "aurs"};
    Table<InbreedFactor> factors{_store, "urif"};
    Table<Pedigree> pedigrees{_store, "pedigree"};
    Table<Pregnancy> pregnancies{_store, "urph"};
    Table<RaceRecord> records{_store, "urr"};
    Table<RacerJockey> jockeys{_store, "urj"};
    Table<Weather> weather{_store, "urw"};
    Table<RaceState> heldRace{_store, "utsi"}, savedResult{_store, "result"};
    Table<RunCard> runCards{_store, "grc"};
    Table<InboxEntry> inbox{_store, "uib"};
    Table<CompletedMission> missions{_store, "ucm"};
    Table<FriendLink> friends{_store, "uf"};
    Table<BattleRacer> battleRacers{_store, "bur"};
    Table<Battle> battles{_store, "ub"};
    Table<Diary> diaries{_store, "diary"};
    Table<Rival> rivals{_store, "rival"};
    Table<Celebration> celebrations{_store, "celebration"};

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
