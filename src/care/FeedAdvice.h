#pragma once

#include <string>

// How the trainer greets a hungry slug, by its weight and how far that is from the ideal.
std::string FeedAdvice(int weight, int difference);
