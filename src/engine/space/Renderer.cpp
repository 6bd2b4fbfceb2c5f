#include "engine/space/Renderer.h"

#include <glm/common.hpp>

#include "engine/App.h"
#include "engine/space/Camera.h"

namespace {
const ComponentType<Renderer> kType;

// Those that somebody watches.
class WatchedRenderers : public Service {
public:
    struct Watched { Handle<Renderer> renderer; Subject<Handle<Camera>> seen; };

    static std::unique_ptr<WatchedRenderers> MakeDefault() { return std::make_unique<WatchedRenderers>(); }
    void Add(Watched watched) { _all.push_back(std::move(watched)); }

    void BeforeDraw() override
    {
        std::erase_if(_all, [](const Watched& watched) { return !watched.renderer; });
        if (_all.empty()) return;
        const auto watched = _all;
        for (const auto& camera : Camera::Shown())
            for (const auto& [renderer, seen] : watched)
                if (camera && renderer && renderer->IsOn() && camera->Sees(renderer->WorldBounds())) seen.Next(camera);
    }

private:
    std::vector<Watched> _all;
};
}

Bounds Renderer::WorldBounds() const
{
    Vector3 low(1e30f), high(-1e30f);
    for (int corner = 0; corner < 8; ++corner) {
        const Vector3 place = Host()->ToWorld(Bounds{center, size}.Corner(corner));
        low = glm::min(low, place);
        high = glm::max(high, place);
    }
    return {(low + high) * 0.5f, high - low};
}

Stream<Handle<Camera>> Renderer::OnSeen()
{
    if (!std::exchange(_isWatched, true)) App::Current().service<WatchedRenderers>().Add({this, _seen});
    return _seen;
}
