#pragma once

#include <boost/json.hpp>
#include <map>
#include <string>
#include <vector>

#include "store/cipher/Settings.h"

namespace server {
namespace json = boost::json;

struct WebReply {
    int status = 0;
    std::map<std::string, std::string> headers;
    std::string body;
};
using Headers = std::vector<std::pair<std::string, std::string>>;

// A client that speaks to the server and merges the rows of its replies by id, as the game does.
class Phone {
public:
    Phone(int port, const std::string& folder);
    ~Phone();
    Phone(const Phone&) = delete;

    json::object Get(const std::string& path, Headers headers = {}) { return Ask("GET", path, "", headers); }
    json::object Post(const std::string& path, const json::object& body = {}) { return Ask("POST", path, body); }
    json::object Put(const std::string& path, const json::object& body = {}) { return Ask("PUT", path, body); }
    json::object Delete(const std::string& path, const json::object& body = {}) { return Ask("DELETE", path, body); }

    json::object Ask(const std::string& method, const std::string& path, const std::string& body, Headers headers);
    WebReply Send(const std::string& method, const std::string& path, const std::string& body, const Headers& headers);
    std::string Sign(const std::string& body) const;
    void Connect();
    void Push(const std::string& text);  // sends it and reads no reply

    void SignUp();  // a new account
    void LogIn();

    // Tables by their key in replies, rows by id. If a reply removes rows, the caller must delete them here.
    std::map<std::string, std::map<int, json::object>> tables;
    json::object& Row(const std::string& table, int id) { return tables[table].at(id); }
    json::object& Owner() { return tables["u"].begin()->second; }
    void Merge(const json::object& reply);

    int code = 0;  // of the last reply; 0 if it succeeded
    std::string token, clientCode, password = "Ab3x";
    std::string secret;  // that of the game that has started the server; empty for guests

private:
    json::object Ask(const std::string& method, const std::string& path, const json::object& body)
    {
        return Ask(method, path, json::serialize(body), {});
    }

    int _port, _socket = -1;
    KeyBytes _key, _salt;
};

inline int Int(const json::value& row, const char* key) { return row.as_object().at(key).to_number<int>(); }
}
