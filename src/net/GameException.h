#pragma once

#include <stdexcept>

#include "net/ResultCodeType.h"

// The errors of a call, besides HttpError and TimeoutError. Subscribers get them after the player was told.

// The server has refused it.
struct GameException : std::runtime_error {
    GameException(ResultCodeType code, const std::string& message) : runtime_error(message), resultCode(code) {}
    ResultCodeType resultCode;
};

// This device has no network; nothing was sent.
struct NotReachableException : std::runtime_error {
    NotReachableException() : runtime_error("there is no network") {}
};

// The player has to log in again.
struct ClientErrorAccessTokenExpiredException : std::runtime_error {
    using runtime_error::runtime_error;
};

// The server is under maintenance. The message says until when.
struct ServiceUnavailableException : std::runtime_error {
    using runtime_error::runtime_error;
};

// A gateway does not reach the server.
struct BadGateWayException : std::runtime_error {
    BadGateWayException() : runtime_error("the gateway does not reach the server") {}
};
