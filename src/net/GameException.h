#pragma once

#include <stdexcept>

#include "net/ResultCodeType.h"

// Why a call has failed. The player has been told by then: HttpError and TimeoutError are the others.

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

// The server is being looked after. It says itself until when.
struct ServiceUnavailableException : std::runtime_error {
    using runtime_error::runtime_error;
};

// What stands before the server does not reach it.
struct BadGateWayException : std::runtime_error {
    BadGateWayException() : runtime_error("the gateway does not reach the server") {}
};
