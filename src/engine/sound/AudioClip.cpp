/*
 * Turns a sound file into a clip whose copies share one Content. A wave file is converted to
 * samples while it is loaded; a score is only read then, and computed at the first call of
 * GetSamples, which keeps the result for later calls. Failures while loading are logged and give
 * an empty clip, so LoadFolder leaves such files out.
 */
#include "engine/sound/AudioClip.h"

#include <SDL.h>

#include <filesystem>
#include <mutex>

#include "engine/Files.h"
#include "engine/Log.h"
#include "engine/sound/Score.h"

struct AudioClip::Content {
    std::string name;
    double length = 0;
    std::function<Samples()> make;
    std::once_flag isMade;
    std::shared_ptr<const Samples> samples;
};

namespace {
Samples ReadWave(const std::string& file)
{
    SDL_AudioSpec format{};
    Uint8* data = nullptr;
    Uint32 size = 0;
    if (!SDL_LoadWAV(file.c_str(), &format, &data, &size)) throw std::runtime_error(file + ": " + SDL_GetError());
    // Holds the buffer from here on, so that it is freed even if a later step throws.
    const std::unique_ptr<Uint8, decltype(&SDL_FreeWAV)> wave(data, &SDL_FreeWAV);
    const std::unique_ptr<SDL_AudioStream, decltype(&SDL_FreeAudioStream)> stream(
        SDL_NewAudioStream(format.format, format.channels, format.freq, AUDIO_S16SYS, 1, format.freq), &SDL_FreeAudioStream);
    if (!stream || SDL_AudioStreamPut(stream.get(), data, static_cast<int>(size)) < 0)
        throw std::runtime_error(file + ": " + SDL_GetError());
    // The stream may hold back its last steps until it is flushed, and the size taken next would
    // then be too small.
    SDL_AudioStreamFlush(stream.get());

    Samples samples{format.freq, std::vector<std::int16_t>(SDL_AudioStreamAvailable(stream.get()) / sizeof(std::int16_t))};
    SDL_AudioStreamGet(stream.get(), samples.steps.data(), static_cast<int>(samples.steps.size() * 2));
    return samples;
}
}

AudioClip::AudioClip(std::string name, double length, std::function<Samples()> make)
    : _content(std::make_shared<Content>())
{
    _content->name = std::move(name);
    _content->length = length;
    _content->make = std::move(make);
}

AudioClip AudioClip::Load(const std::string& file)
{
    const std::filesystem::path path(file);
    try {
        if (path.extension() == ".score") {
            const Score score = Score::Load(file);
            // The length follows from the beats alone, so it is known before any step has been
            // computed.
            return AudioClip(path.stem(), score.Length(), [score] { return score.Play(); });
        }
        const Samples samples = ReadWave(file);
        const double length = static_cast<double>(samples.steps.size()) / samples.rate;
        return AudioClip(path.stem(), length, [samples] { return samples; });
    } catch (const std::exception& error) {
        Log::Error(std::string("no clip: ") + error.what());
        return {};
    }
}

std::vector<AudioClip> AudioClip::LoadFolder(const std::string& folder)
{
    std::vector<AudioClip> clips;
    for (const std::string& name : Files::List(folder))
        if (const AudioClip clip = Load(folder + "/" + name)) clips.push_back(clip);
    return clips;
}

const std::string& AudioClip::Name() const
{
    static const std::string none;
    return _content ? _content->name : none;
}

double AudioClip::Length() const { return _content ? _content->length : 0; }

std::shared_ptr<const Samples> AudioClip::GetSamples() const
{
    // Must not be reached by an empty clip, which has no content. Threads that ask meanwhile wait
    // for the first one; if making throws, the next call tries again.
    std::call_once(_content->isMade, [this] {
        _content->samples = std::make_shared<Samples>(_content->make ? _content->make() : Samples());
    });
    return _content->samples;
}
