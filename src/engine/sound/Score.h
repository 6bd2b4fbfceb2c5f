#pragma once

#include <map>
#include <set>
#include <string>
#include <vector>

#include "engine/sound/AudioClip.h"

// Sound effects and music written as text:
//
//   # Morning on the farm
//   tempo 104
//   play A A B
//
//   [A]
//   flute 0.4   g4 e4 c5:1.5 b4:0.5 | a4:2 -:2
//   pluck 0.3   c4+e4 g4 c4+e4 g4 | f3+a3:4
//
// A line names an instrument and its volume, then the notes, each with its length in beats unless that is 1. `-` is a
// rest, `+` plays notes together, `c4>c5` slides. The lines of a part start together; a sound effect needs no parts.
// The volume `0.1>0.5` rises from the beginning of the part to its end, even if the line is shorter.
//
// A variation begins with `like bgm_02`, a file in the same folder, and keeps what it does not set itself.
// `change flute bell` replaces an instrument, `shift -3` moves all notes by half tones, `volume 0.5` makes everything
// quieter.
class Score {
public:
    static Score Load(const std::string& file);  // throws with file and line when something in it is wrong

    double Length() const;  // in seconds
    Samples Play() const;

private:
    struct Note { double begin, beats; float from, to; };  // in beats of its part, and in half tones: 69 is a4
    struct Line { int instrument; float volume, lastVolume; std::vector<Note> notes; };
    struct Part { double beats = 0; std::vector<Line> lines; };

    void Read(const std::string& file);
    void ReadWords(std::istream& words, const std::string& file, Part*& part);
    static void ReadNotes(std::istream& words, Line& line, double& beats);

    double _tempo = 120;
    float _shift = 0, _volume = 1;
    std::vector<std::string> _order{""};
    std::map<std::string, Part> _parts;
    std::map<int, int> _changes;  // from instrument to instrument
    std::set<std::string> _files;  // that it was read from
};
