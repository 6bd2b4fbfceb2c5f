/*
 * Holds the hand-set spots where slugs stand and food lies, for each size of stable and grassland.
 * Slugs stand at height 0, and a bigger size has room for more of them. The functions build a
 * fresh list on each call, so a caller may change its own freely. A size outside the enum gives an
 * empty list, or a spawn point of zeros.
 */
#include "framework/enums/FarmEnums.h"

#include <initializer_list>

namespace {
struct Spot { float x, z; };

// Expands ground spots into full positions that share one facing: {4.33, 0.65} with true becomes x
// 4.33, y 0, z 0.65, flipped.
std::vector<SlugPosition> AllStanding(bool isFlipSlug, std::initializer_list<Spot> spots)
{
    std::vector<SlugPosition> positions;
    for (const auto [x, z] : spots) positions.push_back({{x, 0, z}, isFlipSlug});
    return positions;
}
}

// Gives two spots per step of size: 2, 4, 6 and 8. Half of them are flipped in every size, so the
// facing is written per spot instead of going through AllStanding. The bigger lists are separate
// layouts, not the smaller ones with spots added.
std::vector<SlugPosition> ExStableEnum::TrainingRacerPositionList(StableEnum stable)
{
    switch (stable) {
    case StableEnum::Small:
        return {{{2.777f, 0, -0.638f}, true}, {{1.57f, 0, 1.25f}, false}};
    case StableEnum::Middle:
        return {{{3.19f, 0, -0.64f}, true}, {{1.3f, 0, 4.31f}, false},
                {{2.47f, 0, 1.64f}, true}, {{1.14f, 0, -1.29f}, false}};
    case StableEnum::Large:
        return {{{3.64f, 0, -1.24f}, true}, {{0.64f, 0, 6.08f}, false}, {{2.73f, 0, 1.27f}, true},
                {{1.28f, 0, -1.32f}, false}, {{3.97f, 0, 5.99f}, true}, {{-0.21f, 0, 1.75f}, false}};
    case StableEnum::Colossal:
        return {{{4.03f, 0, -1.24f}, true}, {{-0.27f, 0, 7.91f}, false}, {{2.93f, 0, 0.47f}, true},
                {{1.49f, 0, -0.27f}, false}, {{2.2f, 0, 4.59f}, true}, {{-0.63f, 0, 1.75f}, false},
                {{0.97f, 0, 3.43f}, false}, {{4.5f, 0, 2.51f}, true}};
    }
    // Reached only by a number cast to the enum that matches no size. As the switch has no
    // default, a compiler can warn of a new size without a case.
    return {};
}

// The food lies at height 1.81 in each size and is turned about the y axis only.
EatingObjectSpawnPoint ExStableEnum::EatingObjectPosition(StableEnum stable)
{
    switch (stable) {
    case StableEnum::Small: return {{2.14f, 1.81f, 3.08f}, {0, 13.78f, 0}};
    case StableEnum::Middle: return {{3.05f, 1.81f, 4.3f}, {0, 22.52f, 0}};
    case StableEnum::Large: return {{1.96f, 1.81f, 1.29f}, {0, 22.52f, 0}};
    case StableEnum::Colossal: return {{3.12f, 1.81f, 2.6f}, {0, 16.09f, 0}};
    }
    // Position and rotation are both zero here, through the default initialisers of
    // EatingObjectSpawnPoint.
    return {};
}

// One broodmare per step of size, from 1 to 4, all flipped and so facing the other way from the
// foals.
std::vector<SlugPosition> ExGrasslandEnum::GardenBroodMarePositionList(GrasslandEnum grassland)
{
    switch (grassland) {
    case GrasslandEnum::Small: return AllStanding(true, {{4.33f, 0.65f}});
    case GrasslandEnum::Middle: return AllStanding(true, {{4.4f, 0.65f}, {5.68f, 2.97f}});
    case GrasslandEnum::Large: return AllStanding(true, {{4.72f, 0.65f}, {5.47f, 4.06f}, {6.57f, 2.1f}});
    case GrasslandEnum::Colossal:
        return AllStanding(true, {{4.88f, 0.96f}, {4.98f, 4.53f}, {7.06f, 2.25f}, {7.62f, 4.94f}});
    }
    return {};
}

// Three foals per step of size: 3, 6, 9 and 12. Middle keeps Small's three spots and adds to them;
// Large and Colossal move some.
std::vector<SlugPosition> ExGrasslandEnum::GardenFoalPositionList(GrasslandEnum grassland)
{
    switch (grassland) {
    case GrasslandEnum::Small:
        return AllStanding(false, {{1.34f, 0.37f}, {0.06f, 1.82f}, {1.12f, 3.47f}});
    case GrasslandEnum::Middle:
        return AllStanding(false, {{1.34f, 0.37f}, {0.06f, 1.82f}, {1.12f, 3.47f}, {0.01f, 5.01f},
                                   {-1.22f, 3.71f}, {-0.44f, 0.22f}});
    case GrasslandEnum::Large:
        return AllStanding(false, {{1.24f, 0.59f}, {0.06f, 2.2f}, {1.12f, 3.47f}, {0.47f, 5.61f}, {-0.61f, 4.11f},
                                   {-0.49f, 0.29f}, {-1.98f, 1.44f}, {-1.85f, 4.93f}, {-1.82f, 3.01f}});
    case GrasslandEnum::Colossal:
        return AllStanding(false, {{1.24f, 0.59f}, {0.06f, 2.2f}, {1.5f, 3.53f}, {0.71f, 5.81f}, {-0.42f, 4.39f},
                                   {-0.65f, 0.74f}, {-2.74f, 1.6f}, {-1.48f, 5.87f}, {-1.82f, 3.23f},
                                   {-2.63f, 6.77f}, {-0.08f, 7.49f}, {-3.47f, 4.27f}});
    }
    return {};
}
