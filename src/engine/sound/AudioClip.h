#pragma once

#include <cmath>
#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <vector>

// Sound data: one channel of 16-bit samples, here called steps.
struct Samples {
    int rate = 44100;  // steps per second
    std::vector<std::int16_t> steps;
};

// Limits a step to ±0.7 by a soft curve, so that sounds that are too loud together are compressed, not clipped.
inline float PressSoftly(float step)
{
    constexpr float kFree = 0.5f, kLoudest = 0.7f, kRoom = kLoudest - kFree;
    const float over = std::abs(step) - kFree;
    return over <= 0 ? step : std::copysign(kLoudest - kRoom * std::exp(-over / kRoom), step);
}

// A sound effect or a piece of music, from a .wav or a .score file. Its name is the file's, without extension.
class AudioClip {
public:
    AudioClip() = default;
    AudioClip(std::string name, double length, std::function<Samples()> make = nullptr);

    static AudioClip Load(const std::string& file);  // empty if missing or damaged; logs the error
    static std::vector<AudioClip> LoadFolder(const std::string& folder);  // sorted by name

    explicit operator bool() const { return _content != nullptr; }
    const std::string& Name() const;
    double Length() const;  // in seconds; 0 for an empty clip
    std::shared_ptr<const Samples> GetSamples() const;  // slow at a score's first call; thread-safe
    friend bool operator==(const AudioClip&, const AudioClip&) = default;

private:
    struct Content;
    std::shared_ptr<Content> _content;
};
