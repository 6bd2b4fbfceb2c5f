#pragma once

#include <string_view>

// The unqualified name of a class. Templates refer to components by it, and tables are stored under it.
template <class T>
consteval std::string_view ClassName()
{
    std::string_view name = __PRETTY_FUNCTION__;
    name = name.substr(name.find("T = ") + 4);
    name = name.substr(0, name.find_first_of(";]"));
    return name.substr(name.rfind(':') + 1);
}
