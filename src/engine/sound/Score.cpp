/*
 * Reads a piece of music from a text file and computes its samples. Load goes through the file
 * line by line: settings change the score, a name in brackets chooses the part that the next lines
 * of notes belong to, and `play` gives the order of the parts. Play then adds up all notes in one
 * buffer, each as a sum of sine waves and noise, and presses the sum into 16 bits. Times are in
 * beats until they are multiplied by the length of a beat.
 */
#include "engine/sound/Score.h"

#include <algorithm>
#include <cmath>
#include <filesystem>
#include <fstream>
#include <iterator>
#include <sstream>
#include <stdexcept>

namespace {
constexpr int kRate = 22050;
constexpr double kLongest = 600;  // seconds
constexpr std::size_t kLettingGo = kRate / 50;  // steps that fade out at the end

struct Instrument {
    const char* name;
    float attack, fade, release;  // seconds: to full strength, to a third while it is held, and after its end
    float overtones[4];           // how strong the note is, its octave, the fifth above, and the next octave
    float vibrato;                // in half tones
    float noise;                  // 1: nothing but rustling, brighter with higher notes
};
constexpr Instrument kInstruments[] = {
    {"flute", 0.05f, 9, 0.12f, {1, 0.18f, 0.08f, 0}, 0.12f, 0.015f},
    {"reed", 0.03f, 9, 0.08f, {0.7f, 0.3f, 0.35f, 0.15f}, 0.1f, 0},
    {"pluck", 0.003f, 0.35f, 0.15f, {1, 0.45f, 0.2f, 0.12f}, 0, 0},
    {"bell", 0.002f, 0.7f, 0.9f, {1, 0, 0.35f, 0.3f}, 0, 0},
    {"bass", 0.008f, 0.6f, 0.08f, {1, 0.35f, 0.1f, 0}, 0, 0},
    {"horn", 0.04f, 4, 0.1f, {0.8f, 0.55f, 0.4f, 0.25f}, 0.05f, 0},
    {"slug", 0.02f, 1.5f, 0.08f, {1, 0.5f, 0.25f, 0.05f}, 0.5f, 0.02f},
    {"drop", 0.002f, 0.09f, 0.05f, {1, 0.1f, 0, 0}, 0, 0},
    {"drum", 0.001f, 0.12f, 0.05f, {1, 0.2f, 0, 0}, 0, 0.12f},
    {"brush", 0.001f, 0.05f, 0.03f, {0, 0, 0, 0}, 0, 1},
    {"crowd", 0.25f, 9, 0.4f, {0, 0, 0, 0}, 0, 1},
};

// Gives the index in the table, by which lines and changes refer to an instrument.
int FindInstrument(const std::string& name)
{
    for (std::size_t i = 0; i < std::size(kInstruments); ++i)
        if (kInstruments[i].name == name) return static_cast<int>(i);
    throw std::runtime_error("unknown instrument " + name);
}

// "c4", "f#3", "bb5"
float ReadPitch(const std::string& name)
{
    // A letter's place in this text is its distance from c in half tones. So "a4" is 9 + 12 * 5 =
    // 69, and "f#3" is 5 + 1 + 12 * 4 = 54.
    constexpr std::string_view kTones = "c d ef g a b";
    const std::size_t tone = name.empty() ? kTones.npos : kTones.find(name[0]);
    if (tone == kTones.npos || name[0] == ' ' || name.size() < 2 || name.size() > 3 || !std::isdigit(name.back()))
        throw std::runtime_error("unknown note " + name);
    const int sign = name.size() == 2 ? 0 : name[1] == '#' ? 1 : name[1] == 'b' ? -1 : 99;
    if (sign == 99) throw std::runtime_error("unknown note " + name);
    return static_cast<float>(static_cast<int>(tone) + sign + 12 * (name.back() - '0' + 1));
}

// Throws if out of range: such a score would play for hours, or not at all.
double ReadNumber(const std::string& word, double least, double most)
{
    char* end = nullptr;
    const double number = std::strtod(word.c_str(), &end);
    // The range is tested in the positive and then negated, so that "nan" is refused too; `*end`
    // refuses anything after the number.
    if (word.empty() || *end || !(number >= least && number <= most)) {
        std::ostringstream text;
        text << "\"" << word << "\" is no number from " << least << " to " << most;
        throw std::runtime_error(text.str());
    }
    return number;
}

// The sine of that many full turns. From a table, as music has millions of steps.
float Sine(double turns)
{
    constexpr int kSteps = 4096;
    static const std::vector<float> table = [] {
        std::vector<float> wave(kSteps);
        for (int i = 0; i < kSteps; ++i) wave[i] = std::sin(6.2831853f * static_cast<float>(i) / kSteps);
        return wave;
    }();
    // The remainder drops whole turns: 0.25 and 1.25 both give entry 1024, the peak. Turns must
    // not be negative.
    return table[static_cast<std::size_t>(turns * kSteps) % kSteps];
}
}

// ---- Reading

Score Score::Load(const std::string& file)
{
    Score score;
    score.Read(file);
    // Checked only after reading, as `play` may stand before the parts it names. Length and Play
    // rely on it when they look the parts up.
    for (const std::string& name : score._order)
        if (!score._parts.contains(name)) throw std::runtime_error(file + ": no part is called [" + name + "]");
    if (score.Length() > kLongest) throw std::runtime_error(file + ": lasts longer than ten minutes");
    return score;
}

void Score::Read(const std::string& file)
{
    // Each file may be read once for a score, otherwise two files that are like each other would
    // be read without end.
    if (!_files.insert(std::filesystem::path(file).lexically_normal()).second)
        throw std::runtime_error(file + ": is like itself");
    std::ifstream text(file);
    if (!text) throw std::runtime_error(file + ": cannot be read");
    Part* part = &_parts[""];
    int number = 0;
    for (std::string line; std::getline(text, line);) {
        ++number;
        std::istringstream words(line);
        try {
            ReadWords(words, file, part);
        } catch (const std::exception& error) {
            // An error in a file read through `like` passes here once for each file, so its
            // message names the whole path to it.
            throw std::runtime_error(file + ":" + std::to_string(number) + ": " + error.what());
        }
    }
}

void Score::ReadWords(std::istream& words, const std::string& file, Part*& part)
{
    std::string first, second, third;
    if (!(words >> first) || first[0] == '#') return;
    if (first[0] == '[') {
        if (first.size() < 3 || first.back() != ']') throw std::runtime_error("no name of a part: " + first);
        part = &_parts[first.substr(1, first.size() - 2)];
        *part = {};
        return;
    }
    if (first == "play") {
        _order.assign(std::istream_iterator<std::string>(words), {});
        return;
    }
    words >> second;
    if (first == "like") {
        // Acts as if the lines of the other file stood here: settings and parts that follow in
        // this file override them.
        Read(std::filesystem::path(file).replace_filename(second + ".score"));
    } else if (first == "tempo") {
        _tempo = ReadNumber(second, 10, 1000);  // beats a minute
    } else if (first == "shift") {
        _shift = static_cast<float>(ReadNumber(second, -48, 48));
    } else if (first == "volume") {
        _volume = static_cast<float>(ReadNumber(second, 0, 10));
    } else if (first == "change") {
        words >> third;
        // Applied only in Play, so it also holds for lines read earlier. Changes are not chained:
        // with a to b and b to c, a sounds as b.
        _changes[FindInstrument(second)] = FindInstrument(third);
    } else {
        const std::size_t growth = second.find('>');
        const auto volume = [](const std::string& word) { return static_cast<float>(ReadNumber(word, 0, 10)); };
        const float begin = volume(second.substr(0, growth));
        Line line{FindInstrument(first), begin, growth == second.npos ? begin : volume(second.substr(growth + 1)), {}};
        double beats = 0;
        ReadNotes(words, line, beats);
        // The lines of a part start together, and the longest one decides when the next part
        // begins.
        part->beats = std::max(part->beats, beats);
        part->lines.push_back(std::move(line));
    }
}

void Score::ReadNotes(std::istream& words, Line& line, double& beats)
{
    // For example, "c4+e4:2 - g4>a4:0.5" is a chord of two beats, a rest of one, and from beat 3 a
    // slide of half a beat; `beats` ends at 3.5.
    for (std::string word; words >> word;) {
        if (word == "|") continue;
        const std::size_t colon = word.find(':');
        const double length = colon == word.npos ? 1 : ReadNumber(word.substr(colon + 1), 0.01, 1000);
        std::istringstream tones(word.substr(0, colon));
        for (std::string tone; std::getline(tones, tone, '+');) {
            if (tone == "-") continue;
            const std::size_t slide = tone.find('>');
            const float from = ReadPitch(tone.substr(0, slide));
            line.notes.push_back({beats, length, from, slide == tone.npos ? from : ReadPitch(tone.substr(slide + 1))});
        }
        beats += length;
    }
}

// ---- Playing

double Score::Length() const
{
    double beats = 0;
    for (const std::string& name : _order) beats += _parts.at(name).beats;
    return beats * 60 / _tempo;
}

namespace {
// Adds one note to `all`. Pitch and loudness are computed only every kStride steps, to save time.
void Sound(const Instrument& instrument, float volume, double begin, double length, float from, float to,
           std::vector<float>& all)
{
    constexpr int kStride = 32;
    const auto first = static_cast<std::size_t>(begin * kRate);
    // The release may reach into the next part, but not beyond the buffer. A note has to begin
    // inside the buffer, or the subtraction would wrap around.
    const auto count = std::min(static_cast<std::size_t>((length + instrument.release) * kRate), all.size() - first);
    double turns = 0;
    float loudness = 0, rustle = 0;
    // Seeded by the note's beginning, so a score gives the same noise each time it is computed.
    std::uint32_t dice = 1 + static_cast<std::uint32_t>(first);
    for (std::size_t i = 0; i < count; i += kStride) {
        const float time = static_cast<float>(i) / kRate, held = static_cast<float>(length);
        // The slide is even in half tones and stays at its goal during the release. The vibrato
        // grows over the first third of a second.
        const float tone = from + (to - from) * std::min(1.0f, time / held) +
                           instrument.vibrato * Sine(5.5 * time) * std::min(1.0f, time * 3);
        // Turns per step: tone 69 has 440 turns a second, and 12 half tones more double that.
        const float turn = 440 * std::exp2((tone - 69) / 12) / kRate;
        const float brightness = std::min(1.0f, 12 * turn);

        const float next = static_cast<float>(i + kStride) / kRate;
        // The loudness due at the end of this stride. The steps approach it evenly, as a jump
        // every 32 steps would be audible.
        float goal = volume * std::min(1.0f, next / instrument.attack) * std::exp(-next / instrument.fade);
        if (next > held) goal *= std::max(0.0f, 1 - (next - held) / instrument.release);
        const float change = (goal - loudness) / kStride;
        for (std::size_t step = i; step < std::min(count, i + kStride); ++step) {
            float wave = 0;
            if (instrument.overtones[0] > 0)
                for (int overtone = 0; overtone < 4; ++overtone)
                    wave += instrument.overtones[overtone] * Sine(turns * (overtone + 1));
            if (instrument.noise > 0) {
                dice = dice * 1664525 + 1013904223;
                // Moves only a part of the way to a random value from -1 to 1. The lower the note,
                // the smaller the part, and the duller the noise.
                rustle += brightness * (static_cast<float>(dice >> 8) / 8388608 - 1 - rustle);
                wave += instrument.noise * rustle;
            }
            turns += turn;
            loudness += change;
            all[first + step] += wave * loudness;
        }
    }
}
}

Samples Score::Play() const
{
    const double beat = 60 / _tempo;
    // The extra step makes up for rounding down and keeps the buffer from being empty.
    std::vector<float> all(static_cast<std::size_t>(Length() * kRate) + 1);
    double begin = 0;
    for (const std::string& name : _order) {
        const Part& part = _parts.at(name);
        for (const Line& line : part.lines) {
            const auto changed = _changes.find(line.instrument);
            const Instrument& instrument = kInstruments[changed == _changes.end() ? line.instrument : changed->second];
            for (const Note& note : line.notes) {
                // Growth follows the place in the whole part, not in the line: with "1>2", a note
                // at beat 4 of 8 has volume 1.5.
                const float passed = static_cast<float>(note.begin / part.beats);
                const float volume = _volume * (line.volume + (line.lastVolume - line.volume) * passed);
                Sound(instrument, volume, (begin + note.begin) * beat, note.beats * beat, note.from + _shift,
                      note.to + _shift, all);
            }
        }
        begin += part.beats;
    }
    // Fade out the end: a sudden stop would be heard as a click.
    for (std::size_t left = 0; left < std::min(kLettingGo, all.size()); ++left)
        all[all.size() - 1 - left] *= static_cast<float>(left) / kLettingGo;

    Samples samples{kRate, std::vector<std::int16_t>(all.size())};
    std::ranges::transform(all, samples.steps.begin(), [](float sum) {
        // A sum of 1 becomes 0.5, which is not pressed yet, and then 16383. Louder sums stay
        // within 0.7 of the range, so the cast cannot overflow.
        return static_cast<std::int16_t>(32767 * PressSoftly(sum / 2));
    });
    return samples;
}
