/*
 * Makes a new object by cloning the template that a path names.
 */
#include "framework/ExLoader.h"

#include "engine/Object.h"
#include "engine/Templates.h"

Handle<Object> ExLoader::Instantiate(const std::string& path) { return Templates::Load(path)->Clone(); }
