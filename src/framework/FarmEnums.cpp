/*
 * Holds the layout of the farm: where slugs stand, whether they are flipped, and where the food
 * appears. Each public function is a switch from the size of a home to fixed values, and a number
 * outside the enum gives an empty list or a default point. The stables write out the flip of each
 * place, while the gardens share one flip per list through AllStanding.
 */
#include "framework/FarmEnums.h"

#include <initializer_list>

namespace {
// A place on the ground, without its height.
struct Spot { float x, z; };

// Gives the spots height 0 and one common flip, and keeps their order: {4.33, 0.65} with true
// becomes {{4.33, 0, 0.65}, true}.
std::vector<SlugPosition> AllStanding(bool isFlipSlug, std::initializer_list<Spot> spots)
{
    std::vector<SlugPosition> positions;
    for (const auto [x, z] : spots) positions.push_back({{x, 0, z}, isFlipSlug});
    return positions;
}
}

// In each home, no face hides behind another slug or a name.
std::vector<SlugPosition> ExStableEnum::TrainingRacerPositionList(StableEnum stable)
{
    // The sizes have 2, 4, 6 and 8 places, so an index must be checked against the list of that
    // very stable. With no default here, a compiler can warn of a size that has no case.
    switch (stable) {
    case StableEnum::Small:
        return {{{3.77f, 0, -0.64f}, true}, {{1.53f, 0, 1.26f}, false}};
    case StableEnum::Middle:
        return {{{3.25f, 0, -0.95f}, true}, {{1.23f, 0, 4.38f}, false},
                {{3.43f, 0, 2.28f}, true}, {{0.97f, 0, -0.93f}, false}};
    case StableEnum::Large:
        return {{{3.9f, 0, -1.24f}, true}, {{0.65f, 0, 5.11f}, false}, {{2.77f, 0, 1.08f}, true},
                {{0.51f, 0, -1.21f}, false}, {{3.57f, 0, 5.21f}, true}, {{-0.35f, 0, 1.94f}, false}};
    // The flips alternate up to the sixth place. The last two break the pattern with false, true,
    // so a flip cannot be worked out from the index.
    case StableEnum::Colossal:
        return {{{4.11f, 0, -1.17f}, true}, {{-1.78f, 0, 6.41f}, false}, {{-0.52f, 0, 1.23f}, true},
                {{1.37f, 0, -1.03f}, false}, {{0.73f, 0, 5.09f}, true}, {{1.66f, 0, 2.14f}, false},
                {{3, 0, 5.08f}, false}, {{5.03f, 0, 2.54f}, true}};
    }
    return {};
}

EatingObjectSpawnPoint ExStableEnum::EatingObjectPosition(StableEnum stable)
{
    // The first triple is the position, at height 1.81 in all four stables. In the second, just
    // the middle number differs from zero.
    switch (stable) {
    case StableEnum::Small: return {{2.14f, 1.81f, 3.08f}, {0, 13.78f, 0}};
    case StableEnum::Middle: return {{3.05f, 1.81f, 4.3f}, {0, 22.52f, 0}};
    case StableEnum::Large: return {{1.96f, 1.81f, 1.29f}, {0, 22.52f, 0}};
    case StableEnum::Colossal: return {{3.12f, 1.81f, 2.6f}, {0, 16.09f, 0}};
    }
    return {};
}

// One place for Small and one more for each larger size, up to four, all flipped.
std::vector<SlugPosition> ExGrasslandEnum::GardenBroodMarePositionList(GrasslandEnum grassland)
{
    switch (grassland) {
    case GrasslandEnum::Small: return AllStanding(true, {{4.33f, 0.65f}});
    case GrasslandEnum::Middle: return AllStanding(true, {{4.29f, -0.16f}, {5.48f, 3.26f}});
    case GrasslandEnum::Large: return AllStanding(true, {{3.89f, -1.19f}, {4.65f, 4.34f}, {5.52f, 1.6f}});
    case GrasslandEnum::Colossal:
        return AllStanding(true, {{5.75f, 0.47f}, {3.97f, 5.22f}, {0.91f, -0.49f}, {6.9f, 8.26f}});
    }
    return {};
}

// Three places for each one in the broodmares' list of the same size: 3, 6, 9 and 12. None is
// flipped, and some coordinates are negative.
std::vector<SlugPosition> ExGrasslandEnum::GardenFoalPositionList(GrasslandEnum grassland)
{
    switch (grassland) {
    case GrasslandEnum::Small:
        return AllStanding(false, {{1.34f, 0.37f}, {0.06f, 1.82f}, {1.12f, 3.47f}});
    case GrasslandEnum::Middle:
        return AllStanding(false, {{0.63f, 0.52f}, {1.97f, 1.12f}, {1.26f, 3.56f}, {-0.2f, 5.14f},
                                   {-1.23f, 3.52f}, {-0.66f, 0.28f}});
    case GrasslandEnum::Large:
        return AllStanding(false, {{-0.07f, 0.92f}, {1.32f, 1.6f}, {0.95f, 3.99f}, {0.18f, 7.04f}, {-2.23f, 4.02f},
                                   {0.13f, -1.07f}, {-1.72f, 1.62f}, {-1.45f, 5.94f}, {-0.66f, 3.09f}});
    case GrasslandEnum::Colossal:
        return AllStanding(false, {{4.05f, 2.7f}, {3.22f, 0.32f}, {5.87f, 5.08f}, {1.43f, 3.79f}, {-0.39f, 8.87f},
                                   {-1.29f, -1}, {-1.98f, 1.2f}, {-0.55f, 5.51f}, {-0.76f, 2.92f},
                                   {-2.93f, 6.46f}, {1.36f, 6.82f}, {-2.44f, 3.6f}});
    }
    return {};
}
