#include "engine/sound/Loudspeaker.h"

#include <SDL.h>

#include <algorithm>
#include <cmath>
#include <mutex>

#include "engine/Log.h"
#include "engine/Time.h"
#include "engine/Workers.h"
#include "engine/sound/AudioSource.h"

namespace {
constexpr int kRate = 44100;

// Mixes the voices, on the sound thread.
class Desk {
public:
    void Add(std::shared_ptr<Voice> voice)
    {
        const std::lock_guard lock(_mutex);
        _voices.push_back(std::move(voice));
    }

    void Fill(float* steps, std::size_t count)
    {
        const std::lock_guard lock(_mutex);
        std::fill_n(steps, count, 0.0f);
        std::erase_if(_voices, [=](const auto& voice) { return !Mix(*voice, steps, count); });
        std::transform(steps, steps + count, steps, PressSoftly);
    }

private:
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
            steps[i] += (now + (next - now) * static_cast<float>(voice.position - at)) * voice.amplitudeNow / 32768;
            voice.position += speed;
        }
        return !isLast;
    }

    std::mutex _mutex;
    std::vector<std::shared_ptr<Voice>> _voices;
};

class MachineLoudspeaker : public Loudspeaker {
public:
    MachineLoudspeaker()
    {
        if (SDL_InitSubSystem(SDL_INIT_AUDIO) != 0) return;
        if (SDL_GetNumAudioDevices(0) == 0) {  // else the sound library prints many errors
            SDL_SetError("there is no loudspeaker");
            return;
        }
        SDL_AudioSpec wanted{};
        wanted.freq = kRate;
        wanted.format = AUDIO_F32SYS;
        wanted.channels = 1;
        wanted.samples = 1024;
        wanted.userdata = _desk.get();
        wanted.callback = [](void* desk, Uint8* data, int size) {
            static_cast<Desk*>(desk)->Fill(reinterpret_cast<float*>(data), size / sizeof(float));
        };
        _device = SDL_OpenAudioDevice(nullptr, 0, &wanted, nullptr, 0);
        if (_device) SDL_PauseAudioDevice(_device, 0);
    }
    ~MachineLoudspeaker() override
    {
        if (_device) SDL_CloseAudioDevice(_device);
        SDL_QuitSubSystem(SDL_INIT_AUDIO);
    }
    bool IsOpen() const { return _device; }
    void SetPaused(bool isPaused) override
    {
        Loudspeaker::SetPaused(isPaused);
        SDL_PauseAudioDevice(_device, isPaused);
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
    SDL_AudioDeviceID _device = 0;
};
}

std::unique_ptr<Loudspeaker> Loudspeaker::Open()
{
    auto machine = std::make_unique<MachineLoudspeaker>();
    if (machine->IsOpen()) return machine;
    Log::Warning(std::string("no sound: ") + SDL_GetError());
    return MakeDefault();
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
