/*
 * Turns each advertising and analytics request into a line of text in DeviceCalls, where tests can
 * read it. The classes keep no state of their own, so calls may come in any order and a later one
 * does not depend on an earlier one. The methods are virtual, so that a replacement can override
 * them one by one.
 */
#pragma once

#include <string>

#include "engine/device/OnDevice.h"

// Services for advertising and analytics. No screen waits for a reply from them, and these classes send nothing. Real
// ones may only be set (`App::Use`) for players who have not refused them.

class Advertising : public OnDevice<Advertising> {
public:
    virtual void ShowBanner() { DeviceCalls::Note("banner", true); }
    // Shares its label with ShowBanner; the flag tells them apart, as "banner on" and "banner
    // off".
    virtual void RemoveBanner() { DeviceCalls::Note("banner", false); }
};

class OfferWall : public OnDevice<OfferWall> {
public:
    virtual void Report(const std::string& category, const std::string& name, int value)
    {
        DeviceCalls::Note("offer wall event", category, name, value);
    }
    virtual void SetUserId(const std::string& id) { DeviceCalls::Note("offer wall user", id); }
    virtual void SetUserLevel(int level) { DeviceCalls::Note("offer wall level", level); }
    virtual void SetFriendCount(int count) { DeviceCalls::Note("offer wall friends", count); }
    // The number comes first: variable 2 with value "b" is noted as "offer wall cohort 2 b".
    virtual void SetCohort(int variable, const std::string& value) { DeviceCalls::Note("offer wall cohort", variable, value); }
    virtual void SetPush(bool isOn) { DeviceCalls::Note("offer wall push", isOn); }
    virtual void Request(const std::string& placement) { DeviceCalls::Note("offer wall request", placement); }
    // Stays false even after Request, as nothing is ever loaded here.
    virtual bool IsReady(const std::string& /*placement*/) const { return false; }
    virtual void Show(const std::string& placement) { DeviceCalls::Note("offer wall show", placement); }
};

// Reports which advertisement the player came from.
class Attribution : public OnDevice<Attribution> {
public:
    // The token is left out of the note, unlike the event token in Report.
    virtual void Start(const std::string& /*appToken*/) { DeviceCalls::Note("attribution start"); }
    virtual void SetEnabled(bool isOn) { DeviceCalls::Note("attribution", isOn); }
    virtual void Report(const std::string& eventToken) { DeviceCalls::Note("attribution event", eventToken); }
};

class Analytics : public OnDevice<Analytics> {
public:
    virtual void SetUserId(const std::string& id) { DeviceCalls::Note("analytics user", id); }
    virtual void Report(const std::string& event) { DeviceCalls::Note("analytics event", event); }
};

class CrashReports : public OnDevice<CrashReports> {
public:
    virtual void SetUserId(const std::string& id) { DeviceCalls::Note("crash reports user", id); }
    virtual void Report(const std::string& name, const std::string& reason)
    {
        DeviceCalls::Note("crash report", name, reason);
    }
};
