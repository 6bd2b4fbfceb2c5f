#include "engine/device/Device.h"

#include <SDL.h>
#include <spawn.h>
#include <sys/stat.h>
#include <sys/utsname.h>
#include <sys/wait.h>
#include <unistd.h>

#include "engine/Log.h"
#include "engine/Stream.h"
#include "engine/draw/Display.h"

namespace {
// The player's own umask, read before `main` sets a stricter one for the game's files.
const mode_t kUsualMask = [] {
    const mode_t usual = ::umask(0);
    ::umask(usual);
    return usual;
}();
}

std::string Device::SystemName() const
{
    utsname name{};
    return uname(&name) == 0 ? std::string(name.sysname) + " " + name.release : "Linux";
}

bool Device::OpenAddress(const std::string& address)
{
    DeviceCalls::Note("open", address);
    return false;
}

bool Device::SaveScreenshot(const std::string& path)
{
    DeviceCalls::Note("screenshot", path);
    return false;
}

bool Desktop::OpenAddress(const std::string& address)
{
    // For other kinds of addresses, xdg-open could also start programs or open files.
    if (!address.starts_with("https://") && !address.starts_with("http://")) return false;
    // In a session of its own, so that Ctrl-C in the game's terminal does not close the browser, too.
    const pid_t opener = ::fork();
    if (opener == 0) {
        ::umask(kUsualMask);
        ::setsid();
        char program[] = "xdg-open";
        char* const command[] = {program, const_cast<char*>(address.c_str()), nullptr};
        ::_exit(::posix_spawnp(nullptr, program, nullptr, nullptr, command, environ));
    }
    int trouble = 0;
    if (opener > 0) ::waitpid(opener, &trouble, 0);
    if (opener > 0 && trouble == 0) return true;
    Log::Warning("cannot open " + address);
    return false;
}

void Desktop::KeepAwake(bool isAwake) { isAwake ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver(); }

bool Desktop::SaveScreenshot(const std::string& path)
{
    streams::EachFrame(FramePhase::End, [path] {
        App::Current().service<Display>().SavePng(path);
        return false;
    });
    return true;
}
