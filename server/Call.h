#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "Http.h"
#include "Player.h"
#include "World.h"

// One request of the game on its way to a reply. What it changes takes place when it has been answered, or not at all.
class Call {
public:
    Call(const World& world, PlayerFile& file, const HttpRequest& request, std::vector<std::string> words,
         bool isFromStarter)
        : world(world), file(file), request(request), isFromStarter(isFromStarter), _words(std::move(words))
    {
    }

    const World& world;
    PlayerFile& file;
    const HttpRequest& request;
    const bool isFromStarter;  // the game beside which this server runs

    Player& player();  // who logged in
    void Enter(int playerId) { _player.emplace(file, world, playerId); }
    void Save() { if (_player) _player->Save(); }

    // The places that the path leaves open, and the values of the body.
    int Number(std::size_t place) const;
    const std::string& Word(std::size_t place) const { return _words.at(place); }
    int Int(const char* key) const { return Read<int>(key); }
    double Real(const char* key) const { return Read<double>(key); }
    bool Flag(const char* key) const { return Read<bool>(key); }
    std::string Text(const char* key) const { return Read<std::string>(key); }
    std::vector<int> Ints(const char* key) const { return Read<std::vector<int>>(key); }
    template <class Row>
    Row Object(const char* key) const  // the row that lies under the key
    {
        Row row;
        ReadFrom(Inner(key), [&](Columns& column) { row.Describe(column); });
        return row;
    }

    // The reply, in the order in which the game applies it.
    template <class Row>
    void Put(const char* key, const Row& row) { PutText(key, RowText::Write(AsSeen(row))); }
    template <class Row>
    void PutList(const char* key, const std::vector<const Row*>& rows)
    {
        RowList list;
        for (const Row* row : rows) list.Add(AsSeen(*row));
        PutText(key, list.Text());
    }
    template <class Row>
    void PutAll(const char* key, Table<Row>& table)
    {
        std::vector<const Row*> rows;
        for (const Row& row : table.All()) rows.push_back(&row);
        PutList(key, rows);
    }
    void PutWord(const char* key, std::string_view value);  // a text
    void PutText(const char* key, std::string_view json);
    std::string Reply() const { return '{' + _reply + '}'; }

    // Refuses, and yet keeps what has changed.
    void RefuseLater(Why why) { _refusal = why; }
    std::optional<Why> Refused() const { return _refusal; }

private:
    template <class Row>
    static const Row& AsSeen(const Row& row) { return row; }
    static Racer AsSeen(Racer racer);  // a foal shows its whole talent, long before it can use it

    template <class T>
    T Read(const char* key) const
    {
        T value{};
        ReadFrom(request.body, [&](Columns& column) { column(key, value); });
        return value;
    }
    static void ReadFrom(const std::string& text, const std::function<void(Columns&)>& describe);
    std::string Inner(const char* key) const;

    std::vector<std::string> _words;
    std::optional<Player> _player;
    std::string _reply;
    std::optional<Why> _refusal;
};

// Who may ask. Beginners are those whom the guide still leads through the first steps: they do nothing else meanwhile.
enum class For { Owners, Beginners, All };

// A row of the list of calls. In a path, # stands for a number and * for a word.
struct Endpoint {
    std::string_view method, path;
    void (*answer)(Call& call);
    For whom = For::Owners;  // and all below; the last need not have logged in
};
using Endpoints = std::vector<Endpoint>;
