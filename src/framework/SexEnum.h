#pragma once

#include <string>

enum class SexEnum { None, Male, Female, Neither };

namespace ExSexEnum {
std::string Name(SexEnum sex);  // the mark beside a slug's name
}
