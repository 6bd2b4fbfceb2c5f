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

// A reply of the game's server, and the arguments of its call.
class Reply : public JsonClass {
public:
    Reply(const JsonClass& reply, ValueList arguments) : JsonClass(reply), _arguments(std::move(arguments)) {}
    int Argument(std::size_t place) const;
    const std::string& TextArgument(std::size_t place) const { return *_arguments.at(place).Text(); }

private:
    ValueList _arguments;
};

// Applies one part of a reply. A call marks the tables of its steps before it is sent, and saves them after the last
// step. If a step throws, nothing is saved, and the next start fetches the marked tables.
struct Step {
    std::function<void(const Reply&)> apply;
    std::shared_ptr<BaseTable> (*table)() = nullptr;
    std::shared_ptr<Velko::DB::IRepository> (*repository)() = nullptr;  // saved after the tables
    const char* rows = nullptr;  // the key of the table's rows in the reply
};

// A call to the game's server, declared as one line in HttpClient: method and path, the keys of the arguments in the
// body, and the steps that apply the reply.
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
    std::array<const char*, 4> _keys{};  // ends with null
    std::array<const Step*, 9> _steps{};
    std::size_t _stepCount = 0;
};

template <class Signature>
class Api;

// Result is `void` if the steps store the whole reply, else JsonClass. Each argument replaces its placeholder {0}, …
// in the path, or is sent under the next key. If no key is left, a map becomes the whole body, and any other argument
// is only passed to the steps.
template <class Result, class... Arguments>
class Api<Result(Arguments...)> : public AnyApi {
public:
    using AnyApi::AnyApi;

    auto operator()(Arguments... arguments) const
    {
        if constexpr (std::is_void_v<Result>) return Ask({ToValue(arguments)...});
        else return AskForReply({ToValue(arguments)...});
    }
    void SendAside(Arguments... arguments) const { Send({ToValue(arguments)...}); }  // ignores reply and failure
};
