#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "Http.h"
#include "data/Player.h"
#include "data/World.h"

namespace server {
// One request of the game, and the reply to it. Its changes are stored only if the whole call succeeds.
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
    const bool isFromStarter;  // sent by the game that started this server

    Player& player();  // throws Refusal if nobody has logged in
    void Enter(int playerId) { _player.emplace(file, world, playerId); }
    void Save() { if (_player) _player->Save(); }

    // The words of the path at # and *, and the values of the body. A missing value is 0 or empty. An invalid one
    // throws Refusal.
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

    // Add values to the reply.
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
    void PutWord(const char* key, std::string_view value);  // as a JSON string
    void PutText(const char* key, std::string_view json);
    std::string Reply() const { return '{' + _reply + '}'; }

    // Refuses the call, but still saves its changes.
    void RefuseLater(Why why) { _refusal = why; }
    std::optional<Why> Refused() const { return _refusal; }

private:
    template <class Row>
    static const Row& AsSeen(const Row& row) { return row; }
    static Racer AsSeen(Racer racer);  // shows a foal's limits in place of its abilities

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

// Who may make a call: players after the tutorial; also players in the tutorial; or anyone, even without a login.
enum class For { Owners, Beginners, All };

// A row of the list of calls. In a path, # stands for a number and * for a word.
struct Endpoint {
    std::string_view method, path;
    void (*answer)(Call& call);
    For whom = For::Owners;
};
using Endpoints = std::vector<Endpoint>;
}
