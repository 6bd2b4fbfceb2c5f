#pragma once

#include <string_view>

// The bare name of a class, as the compiler spells it: templates call components by it, and files are named after it.
template <class T>
consteval std::string_view ClassName()
{
    std::string_view name = __PRETTY_FUNCTION__;
    name = name.substr(name.find("T = ") + 4);
    name = name.substr(0, name.find_first_of(";]"));
    return name.substr(name.rfind(':') + 1);
}
