#pragma once

#include <array>
#include <functional>
#include <initializer_list>
#include <memory>
#include <span>
#include <string>
#include <type_traits>
#include <vector>

#include "engine/Stream.h"
#include "net/JsonClass.h"

class BaseTable;
namespace Velko::DB {
class IRepository;
}

using Ids = std::vector<int>;

// A reply of the game's server, with what the call was given.
class Reply : public JsonClass {
public:
    Reply(const JsonClass& reply, ValueList arguments) : JsonClass(reply), _arguments(std::move(arguments)) {}
    int Argument(std::size_t place) const;
    const std::string& TextArgument(std::size_t place) const { return *_arguments.at(place).Text(); }

private:
    ValueList _arguments;
};

// A thing that a reply changes. A call marks the tables of its steps, and saves them when the whole reply is applied:
// what breaks midway is not kept, and the next start fetches them.
struct Step {
    std::function<void(const Reply&)> apply;
    std::shared_ptr<BaseTable> (*table)() = nullptr;
    std::shared_ptr<Velko::DB::IRepository> (*repository)() = nullptr;  // saved at the very end, all at the same time
    const char* rows = nullptr;  // where the table's rows lie in the reply
};

// A call to the game's server, as a row of the table of them all: its method and its path, the keys under which it
// sends what the path does not take, and the steps of its reply.
class AnyApi {
public:
    using Keys = std::initializer_list<const char*>;
    using Steps = std::initializer_list<std::reference_wrapper<const Step>>;

    constexpr AnyApi(const char* request, Steps steps = {}) : AnyApi(request, {}, steps) {}
    constexpr AnyApi(const char* request, Keys keys, Steps steps) : _request(request)
    {
        for (std::size_t i = 0; i < keys.size(); ++i) _keys.at(i) = keys.begin()[i];
        for (const Step& step : steps) _steps.at(_stepCount++) = &step;
    }

protected:
    Stream<Unit> Ask(ValueList arguments) const;
    Stream<JsonClass> AskForReply(ValueList arguments) const;
    void Send(const ValueList& arguments) const;

    template <class T>
    static Value ToValue(const T& argument) { return argument; }
    static Value ToValue(const Ids& ids) { return ValueList(ids.begin(), ids.end()); }

private:
    struct HttpRequest Fill(const ValueList& arguments) const;
    std::span<const Step* const> AllSteps() const { return {_steps.data(), _stepCount}; }

    const char* _request;
    std::array<const char*, 4> _keys{};  // ends with none
    std::array<const Step*, 9> _steps{};
    std::size_t _stepCount = 0;
};

template <class Signature>
class Api;

// `void` for those of which the player's tables tell everything. A map without a key is the whole body; other arguments
// without one are for the steps.
template <class Result, class... Arguments>
class Api<Result(Arguments...)> : public AnyApi {
public:
    using AnyApi::AnyApi;

    auto operator()(Arguments... arguments) const
    {
        if constexpr (std::is_void_v<Result>) return Ask({ToValue(arguments)...});
        else return AskForReply({ToValue(arguments)...});
    }
    void SendAside(Arguments... arguments) const { Send({ToValue(arguments)...}); }  // nobody hears of a reply
};
