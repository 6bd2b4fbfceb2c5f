/*
 * Draws the spectators of one section of the course at a time, as single people nearby and as
 * ready-made group pictures from 60 m on. The constructor describes the pictures for faces and
 * backs, still and cheering, and Prepare passes them all to the painter. Paint and PaintGroup then
 * choose among them through SideOf. Looks and places come from the section's number, so nobody
 * changes from one frame to the next.
 */
#include "race/course/Crowd.h"

#include <cmath>
#include <glm/geometric.hpp>

#include "engine/Time.h"

namespace {
constexpr std::size_t kRows = 3, kInRow = 4, kLooks = 14, kGroups = 3;
constexpr float kGroupsFrom = 60;  // metres from the camera at which groups replace single people
constexpr float kTall = 2.2f;      // metres, also with an umbrella, which hides the head
constexpr float kJump = 0.35f;     // metres, while they cheer
constexpr double kJumpsPerSecond = 2.2;
constexpr float kBetweenRows = 1.2f, kRowRises = 0.45f;  // metres on the ground, and upwards in a group's picture
constexpr float kGroupLength = 4, kGroupEdge = 0.7f;     // room for whole people at the edges of the picture
constexpr Vector2 kGroup{kGroupLength + 2 * kGroupEdge, 3.2f};
constexpr float kMetre = 40;  // units per metre in a group's picture

// A hash: neighbouring numbers get unrelated results.
std::size_t Shuffled(std::size_t number)
{
    // The product is meant to wrap at 32 bits, which is well defined for unsigned numbers. The
    // last shift leaves a result from 0 to 65535.
    const auto mixed = static_cast<std::uint32_t>(number) * 2654435761u;
    return (mixed ^ mixed >> 15) * 2246822519u >> 16;
}

Sprite Person(const std::string& picture, const std::string& things, std::size_t look, bool isCheering)
{
    constexpr const char* kCoats[] = {"d9615a", "5f8fd0", "f4efe2", "c59bd6", "f0c955", "6fae8a", "e6925a"};
    constexpr const char* kHair[] = {"3f2a1c", "5a3a1c", "8a5a34", "efe3c4", "c98b3e"};
    // Look 3 gets coat 3, hair 6 % 5 = 1 and umbrella 11 % 7 = 4. Among the 14 looks each coat
    // occurs twice, with different hair each time.
    return Sprite(picture).Styled(std::string(".coat{fill:#") + kCoats[look % std::size(kCoats)] + "}.hair{fill:#" +
                                  kHair[look * 2 % std::size(kHair)] + "}.umbrella{fill:#" +
                                  kCoats[(look * 3 + 2) % std::size(kCoats)] + "}." + things + "{display:inline}" +
                                  (isCheering ? ".arms{display:inline}" : ""));
}

// Each look jumps at its own time.
Vector3 JumpOf(std::size_t look, bool isCheering)
{
    if (!isCheering) return {0, 0, 0};
    const double turn = std::fmod(Time::Now() * kJumpsPerSecond + static_cast<double>(look % 16) / 16, 1.0);
    // A parabola that is 0 at both ends of a turn and 1 in the middle. At a quarter of the turn it
    // gives 0.75, a height of 0.26 m.
    return {0, kJump * static_cast<float>(4 * turn * (1 - turn)), 0};
}

// x in parts of the section's length, y in rows. Every other row is shifted by half a gap.
Vector2 PlaceOf(std::size_t one)
{
    const std::size_t row = one / kInRow;
    // Person 5 is in row 1 at (1 + 0.5) / 4 = 0.375 of the length.
    return {(static_cast<float>(one % kInRow) + (row % 2 ? 0.5f : 0)) / kInRow, static_cast<float>(row)};
}
}

Crowd::Crowd(const std::string& things, bool isRainy, Color haze)
{
    const auto sideOf = [&](const std::string& path, bool isCheering) {
        // The name contains all that changes the picture, so that different pictures never share
        // one.
        const std::string name = path + things + haze.Html() + (isCheering ? "cheers" : "");
        const Vector2 size = Sprite(path).Size() * 1.5f;
        Side side;
        for (std::size_t look = 0; look < kLooks; ++look) {
            side.people.push_back({name + std::to_string(look), size, [=](Painter& painter) {
                                       painter.BeginVeil(haze);
                                       painter.Picture({0, 0, size.x, size.y}, Person(path, things, look, isCheering));
                                       painter.End();
                                   }});
        }
        // Groups are seen from afar: the back rows stand higher in the picture and are painted first.
        for (std::size_t group = 0; group < kGroups; ++group) {
            side.groups.push_back({name + "s" + std::to_string(group), kGroup * kMetre, [=](Painter& painter) {
                for (std::size_t i = kRows * kInRow; i-- > 0;) {
                    // The canvas must hold a person plus the rise of the last row: 2.2 + 2 * 0.45
                    // = 3.1 of its 3.2 m.
                    const Vector2 foot = Vector2(kGroupEdge, kGroup.y) + PlaceOf(i) * Vector2(kGroupLength, -kRowRises);
                    const float width = kTall * size.x / size.y;
                    const Vector2 corner = (foot - Vector2(width / 2, kTall)) * kMetre;
                    painter.Picture({corner.x, corner.y, width * kMetre, kTall * kMetre},
                                    Person(path, things, Shuffled(group * 12 + i) % kLooks, isCheering));
                }
            }});
        }
        return side;
    };
    const std::string picture = "course/spectator";
    for (const bool isCheering : {false, true}) {
        _faces[isCheering] = sideOf(picture + (isRainy ? "_rain" : ""), isCheering);
        // Under umbrellas the crowd looks the same from behind, so the faces serve for both sides.
        _backs[isCheering] = isRainy ? _faces[isCheering] : sideOf(picture + "_back", isCheering);
    }
}

void Crowd::Prepare(Painter& painter) const
{
    // Includes the cheering pictures even while nobody cheers.
    for (const auto* sides : {&_faces, &_backs})
        for (const Side& side : *sides)
            for (const auto* figures : {&side.people, &side.groups})
                for (const Figure& figure : *figures) painter.Prepare(figure);
}

void Crowd::Paint(View& view, const Section& section) const
{
    const float distance = view.FromCamera(section.place).z;
    if (distance > kGroupsFrom) return PaintGroup(view, section);
    // The margin of 10 m keeps sections that begin just behind the camera, as they may still reach
    // into view.
    if (distance < -10) return;
    const Side& side = SideOf(view, section);
    for (std::size_t one = 0; one < kRows * kInRow; ++one) {
        const Vector2 spot = PlaceOf(one);
        const std::size_t look = Shuffled(section.number * 12 + one);
        // The extra shift is at most 0.12 of the length. With the last place of an odd row at
        // 0.875, everyone stays within the section.
        const Vector3 foot = section.place + section.along * (spot.x + 0.06f * static_cast<float>(look % 3)) +
                             section.outward * (spot.y * kBetweenRows);
        view.Stand(foot + JumpOf(look, section.isCheering), kTall, side.people[look % kLooks]);
    }
}

void Crowd::PaintGroup(View& view, const Section& section) const
{
    const auto& [place, along, outward, number, isCheering] = section;
    const Figure& group = SideOf(view, section).groups[Shuffled(number) % kGroups];
    // The whole group jumps as one. Sections with neighbouring numbers are a sixteenth of a jump
    // apart. The picture is wider than its group, so its edges may overlap the next one.
    view.Stand(place + along * 0.5f + JumpOf(number, isCheering), kGroup.y, group);
}

const Crowd::Side& Crowd::SideOf(const View& view, const Section& section) const
{
    // A camera further out than the crowd sees backs, and one on the track's side sees faces.
    const bool isBehind = glm::dot(view.Eye() - section.place, section.outward) > 0;
    return (isBehind ? _backs : _faces)[section.isCheering];
}
