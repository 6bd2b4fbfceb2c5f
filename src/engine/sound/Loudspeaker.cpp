#include "engine/sound/Loudspeaker.h"

#include <SDL.h>

#include <algorithm>
#include <chrono>
#include <cmath>
#include <future>
#include <mutex>
#include <string_view>
#include <system_error>
#include <thread>

#include "engine/Log.h"
#include "engine/Time.h"
#include "engine/Workers.h"
#include "engine/sound/AudioSource.h"

using namespace std::chrono_literals;

namespace {
constexpr int kRate = 44100;

// Mixes the voices, on the sound thread.
class Desk {
public:
    void Add(std::shared_ptr<Voice> voice)
    {
        const std::lock_guard lock(_mutex);
        SkipUnheard();
        _voices.push_back(std::move(voice));
    }

    void SetPaused(bool isPaused)
    {
        const std::lock_guard lock(_mutex);
        SkipUnheard();
        _isPaused = isPaused;
        _mixedUntil = Clock::now();
    }

    bool IsPausedForLong()
    {
        const std::lock_guard lock(_mutex);
        return _isPaused && Clock::now() - _mixedUntil > 2s;
    }

    void Fill(float* steps, std::size_t count)
    {
        const std::lock_guard lock(_mutex);
        std::fill_n(steps, count, 0.0f);
        if (_isPaused && _loudness == 0) return;
        SkipUnheard();
        _mixedUntil = std::max(_mixedUntil, Clock::now()) + std::chrono::nanoseconds(count * 1'000'000'000 / kRate);
        std::erase_if(_voices, [=](const auto& voice) { return !Mix(*voice, steps, count); });
        // A pause begins and ends with a fade: a jump would be heard as a click.
        const float goal = _isPaused ? 0 : 1, change = (goal - _loudness) / static_cast<float>(count);
        for (float* step = steps; step != steps + count; ++step) *step = PressSoftly(*step) * (_loudness += change);
        _loudness = goal;
    }

private:
    using Clock = std::chrono::steady_clock;

    // Nothing is mixed while there is no sound device. Then this moves the voices to where they would be by now, so that
    // music goes on from there, and sounds that were missed are not played late.
    void SkipUnheard()
    {
        const std::chrono::duration<double> missed = Clock::now() - _mixedUntil;
        if (_isPaused || missed < 500ms) return;
        _mixedUntil = Clock::now();
        for (const auto& voice : _voices) {
            voice->position += missed.count() * voice->samples->rate * std::max(0.0f, voice->pitch.load());
            voice->amplitudeNow = 0;  // fades in
        }
        std::erase_if(_voices, [](const auto& voice) {
            const bool isOver = voice->position >= static_cast<double>(voice->samples->steps.size());
            return voice->isStopped || (isOver && !voice->loops);
        });
    }

    // False when the voice has ended.
    static bool Mix(Voice& voice, float* steps, std::size_t count)
    {
        const auto& heard = voice.samples->steps;
        const double end = static_cast<double>(heard.size());
        const double speed = std::max(0.0, static_cast<double>(voice.samples->rate) / kRate * voice.pitch);
        const bool isLast = voice.isStopped;
        // Spread a change of volume over all steps: a jump would be heard as a click.
        const float change = ((isLast ? 0 : voice.amplitude.load()) - voice.amplitudeNow) / static_cast<float>(count);
        for (std::size_t i = 0; i < count; ++i) {
            if (voice.position >= end) {
                if (!voice.loops || heard.empty()) return false;
                voice.position = std::fmod(voice.position, end);
            }
            const auto at = static_cast<std::size_t>(voice.position);
            const float now = heard[at], next = heard[at + 1 < heard.size() ? at + 1 : at];
            voice.amplitudeNow += change;
            const auto part = static_cast<float>(voice.position - static_cast<double>(at));
            steps[i] += (now + (next - now) * part) * voice.amplitudeNow / 32768;
            voice.position += speed;
        }
        return !isLast;
    }

    std::mutex _mutex;
    std::vector<std::shared_ptr<Voice>> _voices;
    Clock::time_point _mixedUntil = Clock::now();
    bool _isPaused = false;
    float _loudness = 1;  // 0 while paused
};

// Returns 0 if there is none.
SDL_AudioDeviceID OpenDevice(Desk& desk)
{
    if (SDL_GetNumAudioDevices(0) == 0) {  // else the sound library prints many errors
        SDL_SetError("there is no loudspeaker");
        return 0;
    }
    SDL_AudioSpec wanted{};
    wanted.freq = kRate;
    wanted.format = AUDIO_F32SYS;
    wanted.channels = 1;
    wanted.samples = 1024;
    wanted.userdata = &desk;
    wanted.callback = [](void* to, Uint8* data, int size) {
        static_cast<Desk*>(to)->Fill(reinterpret_cast<float*>(data), size / sizeof(float));
    };
    const SDL_AudioDeviceID device = SDL_OpenAudioDevice(nullptr, 0, &wanted, nullptr, 0);
    if (device) SDL_PauseAudioDevice(device, 0);
    return device;
}

// Whether there is no sound server. Then perhaps only one program at a time can use the card.
bool UsesCardDirectly()
{
    const char* const driver = SDL_GetCurrentAudioDriver();
    return driver && std::string_view(driver) == "alsa";
}

// Opens the sound device, and opens it again whenever it is lost, until `end` is set.
void KeepOpen(Desk& desk, const std::future<void>& end)
{
    constexpr std::chrono::milliseconds kShortest = 500ms;
    std::chrono::milliseconds pause = kShortest;
    SDL_AudioDeviceID device = 0;
    const char* driver = nullptr;
    bool isResting = false;
    do {
        // An open device keeps the sound server and the card busy with silence. Without a server it stays open: if another
        // program took the card meanwhile, the game would be silent until its next start.
        if (desk.IsPausedForLong() && !UsesCardDirectly()) {
            SDL_CloseAudioDevice(std::exchange(device, 0));
            isResting = true;
            continue;
        }
        if (std::exchange(isResting, false)) device = OpenDevice(desk);
        const bool isOpen = device && SDL_GetAudioDeviceStatus(device) != SDL_AUDIO_STOPPED;
        // If the server has no device left, wait for the next: SDL crashes when it connects to PulseAudio without one.
        if (isOpen || SDL_GetNumAudioDevices(0) == 0) continue;
        SDL_AudioQuit();  // also closes the device; without this, SDL does not find a restarted server
        device = SDL_AudioInit(driver) == 0 ? OpenDevice(desk) : 0;  // if `driver` is null, SDL chooses it
        if (!device) {
            if (pause == kShortest) Log::Warning(std::string("no sound: ") + SDL_GetError());
            SDL_AudioQuit();
        }
        // Tries less and less often, as some failures cost SDL 2.32 a thread and three files that it never closes.
        pause = device ? kShortest : pause * 2;
        // Only the first attempt may use the sound card without a server: while a server restarts, SDL would take the
        // card away from it. This driver is also the one for PipeWire.
        if (!SDL_GetHint(SDL_HINT_AUDIODRIVER)) driver = "pulseaudio";
    } while (end.wait_for(pause) == std::future_status::timeout);
    SDL_AudioQuit();
    SDL_TLSCleanup();  // SDL asks for this in threads that it has not made
}

class MachineLoudspeaker : public Loudspeaker {
public:
    // SDL's sound functions wait up to half a minute for a sound server in trouble, so a thread of its own calls them.
    MachineLoudspeaker()
    {
        SDL_InitSubSystem(SDL_INIT_EVENTS);  // SDL's sound threads send events, even after the window has closed
        std::packaged_task<void()> keepOpen([desk = _desk, end = _end.get_future()] { KeepOpen(*desk, end); });
        _hasClosed = keepOpen.get_future();
        std::thread(std::move(keepOpen)).detach();
    }
    // If a server hangs, SDL waits for it forever. Then the game ends without closing the device.
    ~MachineLoudspeaker() override
    {
        _end.set_value();
        if (_hasClosed.wait_for(3s) == std::future_status::ready) SDL_QuitSubSystem(SDL_INIT_EVENTS);
    }
    void SetPaused(bool isPaused) override
    {
        Loudspeaker::SetPaused(isPaused);
        _desk->SetPaused(isPaused);
    }

    void Play(const std::shared_ptr<Voice>& voice, const AudioClip& clip) override
    {
        // A piece of music takes longer to make than a frame.
        App::Current().service<Workers>().Run([desk = _desk, voice, clip] {
            voice->samples = clip.GetSamples();
            voice->amplitudeNow = voice->amplitude.load();
            if (!voice->isStopped) desk->Add(voice);
        });
    }

private:
    const std::shared_ptr<Desk> _desk = std::make_shared<Desk>();
    std::promise<void> _end;
    std::future<void> _hasClosed;
};
}

std::unique_ptr<Loudspeaker> Loudspeaker::Open()
{
    try {
        return std::make_unique<MachineLoudspeaker>();
    } catch (const std::system_error& error) {
        Log::Warning(std::string("no sound: ") + error.what());  // no thread can be started
        return MakeDefault();
    }
}

void Loudspeaker::Add(Handle<AudioSource> source)
{
    if (std::ranges::find(_playing, source) == _playing.end()) _playing.push_back(source);
}

void Loudspeaker::SetPaused(bool) { _hasRested = true; }

void Loudspeaker::TakeIn()
{
    const double now = Time::RealSinceStart(), passed = std::exchange(_hasRested, false) ? 0 : now - _now;
    _now = now;
    for (const auto& source : _playing)
        if (source) source->GoOn(passed);
    std::erase_if(_playing, [](const auto& source) { return !source || !source->IsPlaying(); });
}
