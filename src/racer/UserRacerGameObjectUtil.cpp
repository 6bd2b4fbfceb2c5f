/*
 * Finds the slugs of the current stage by their RacerModelPresenter, and one of them by its
 * object's name.
 */
#include "racer/UserRacerGameObjectUtil.h"

#include "engine/App.h"
#include "framework/ExGameObject.h"
#include "racer/RacerModelPresenter.h"

std::vector<Handle<Object>> UserRacerGameObjectUtil::Get()
{
    std::vector<Handle<Object>> slugs;
    for (const auto& model : App::Current().stage().FindComponents<RacerModelPresenter>())
        slugs.push_back(model->Host());
    return slugs;
}

// Collects all slugs anew on each call; if several share the name, the first one found wins.
Handle<Object> UserRacerGameObjectUtil::Get(const std::string& name)
{
    for (const auto& slug : Get())
        if (slug->Name() == name) return slug;
    return nullptr;
}

void UserRacerGameObjectUtil::Destory(const std::string& name) { ExGameObject::SafeDestroy(Get(name)); }
