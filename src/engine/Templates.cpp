#include "engine/Templates.h"

std::unique_ptr<Templates> Templates::MakeDefault() { return std::make_unique<Templates>(); }

std::unique_ptr<Object> Templates::Build(const std::string&) { return nullptr; }

std::vector<std::unique_ptr<Object>> Templates::BuildScene(const std::string&) { return {}; }
