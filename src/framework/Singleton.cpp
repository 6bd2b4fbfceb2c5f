/*
 * Finds, makes and removes services for the Singleton template without knowing their class. The
 * template passes in a test that picks the components of its type out of all on the stage.
 */
#include "framework/Singleton.h"

#include "engine/App.h"

namespace {
std::vector<Handle<Component>> FindAll(singletons::Test isService)
{
    auto all = App::Current().stage().FindComponents<Component>();
    std::erase_if(all, [=](const auto& component) { return !isService(*component); });
    return all;
}
}

Component* singletons::FindOrMake(const ComponentInfo& type, Test isService)
{
    const auto found = FindAll(isService);
    if (!found.empty()) {
        // The first one found stays, and the others go with their whole objects. Each handle is
        // tested because an object destroyed earlier in the loop may have held that component too.
        for (std::size_t i = 1; i < found.size(); ++i)
            if (found[i]) found[i]->Host()->DestroyNow();
        return found.front().get();
    }
    // After the game has quit nothing new is made, so callers must be ready for null.
    if (App::Current().HasQuit()) return nullptr;
    const auto host = Object::Make(std::string(type.name));
    host->KeepAcrossScenes();
    return &host->Add(type);
}

bool singletons::RemoveSecond(Component& service, Test isService)
{
    // The count includes the service that asks, so one alone has no rival.
    if (FindAll(isService).size() < 2) return false;
    // Only the component goes and its object stays, unlike in FindOrMake.
    service.Host()->Remove(&service);
    return true;
}
