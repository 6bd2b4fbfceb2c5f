#include "framework/ExLoader.h"

#include <stdexcept>

#include "engine/Object.h"
#include "engine/Templates.h"

Handle<Object> ExLoader::Instantiate(const std::string& path)
{
    const auto original = Templates::Load(path);
    if (!original) throw std::runtime_error("there is no template " + path);
    return original->Clone();
}
