/*
 * Picks one message id, first by weight and then by the difference.
 */
#include "care/FeedAdvice.h"

std::string FeedAdvice(int weight, int difference)
{
    // Comes first: outside 351 to 549 the difference no longer matters.
    if (weight < 351 || weight > 549) return "02040105";
    if (difference >= 0) return "02040101";
    if (difference >= -2) return "02040102";
    // Reached only below -2, so this covers -3 to -7.
    if (difference >= -7) return "02040103";
    return "02040104";
}
