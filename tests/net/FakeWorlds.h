/*
 * A WorldLoader that only adds a word to `way` for a call and never empties it, so a test has to
 * clear it first.
 */
#pragma once

#include <string>

#include "engine/Fills.h"
#include "ui/WorldLoader.h"

// Records to which screen a failure would lead, instead of loading it.
class FakeWorlds : public WorldLoader {
public:
    void ExecuteLoadTitle() override { way += "start"; }
    void ExecuteReLoadTitle() override { way += "title"; }
    void ExecuteLoadTitleAndDeleteAllData() override { way += "forgotten"; }
    ::CurrentSceneEnum CurrentSceneEnum() const override { return scene; }

    std::string way;
    ::CurrentSceneEnum scene = CurrentSceneEnum::HomeGarden;

    static FakeWorlds& Instance()
    {
        static FakeWorlds worlds;
        return worlds;
    }
};
// Including this header is enough to make WorldLoader::Get return the recorder.
inline const Fills kFakeWorlds{WorldLoader::Get, []() -> WorldLoader& { return FakeWorlds::Instance(); }};
