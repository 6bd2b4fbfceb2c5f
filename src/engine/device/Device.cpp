#include "engine/device/Device.h"

#include <SDL.h>
#include <sys/utsname.h>

#include "engine/Log.h"
#include "engine/Stream.h"
#include "engine/draw/Display.h"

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
    // The desktop would also start programs and open files for other kinds of addresses.
    if (!address.starts_with("https://") && !address.starts_with("http://")) return false;
    if (SDL_OpenURL(address.c_str()) == 0) return true;
    Log::Warning("cannot open " + address + ": " + SDL_GetError());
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
