#pragma once

#include <cmath>
#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <vector>

// What is heard: one channel of 16-bit steps.
struct Samples {
    int rate = 44100;  // a second has so many
    std::vector<std::int16_t> steps;
};

// From -1 to 1, of which the last 3 dB stay free: what is too loud together is pressed, not cut.
inline float PressSoftly(float step)
{
    constexpr float kFree = 0.5f, kLoudest = 0.7f, kRoom = kLoudest - kFree;
    const float over = std::abs(step) - kFree;
    return over <= 0 ? step : std::copysign(kLoudest - kRoom * std::exp(-over / kRoom), step);
}

// A noise or a piece of music, recorded (.wav) or written down (.score). Its name is its file's.
class AudioClip {
public:
    AudioClip() = default;
    AudioClip(std::string name, double length, std::function<Samples()> make = nullptr);

    static AudioClip Load(const std::string& file);  // none, with a message, when it is missing or damaged
    static std::vector<AudioClip> LoadFolder(const std::string& folder);  // in the order of their names

    explicit operator bool() const { return _content != nullptr; }
    const std::string& Name() const;
    double Length() const;  // in seconds; 0 for none
    std::shared_ptr<const Samples> GetSamples() const;  // of a score, played at the first call; from any thread
    friend bool operator==(const AudioClip&, const AudioClip&) = default;

private:
    struct Content;
    std::shared_ptr<Content> _content;
};
