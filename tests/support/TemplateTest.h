/*
 * Gives a test its own assets folder inside its data folder, for templates and scenes that it
 * writes as XML. Open does all in one go: it writes a template, loads it and returns a clone.
 */
#pragma once

#include "engine/Files.h"
#include "engine/Templates.h"
#include "support/AppTest.h"

// For tests that write their own templates and scenes.
struct TemplateTest : AppTest {
    TemplateTest()
    {
        Files::MakeFolder(_assets + "/Prefabs");
        Files::MakeFolder(_assets + "/Scenes");
        Files::UseAssets(_assets);
    }
    // The next test takes over the current assets path, so it must not be left pointing into a
    // folder that is deleted with this test.
    ~TemplateTest() override { Files::UseAssets(_before); }

    void Write(const std::string& path, const std::string& xml) { Files::Write(_assets + "/" + path + ".xml", xml); }
    Handle<Object> Open(const std::string& xml)
    {
        // Each call takes a new number, so an earlier template is not overwritten.
        const std::string path = "Prefabs/Screen" + std::to_string(++_screens);
        Write(path, xml);
        return Templates::Load(path)->Clone();
    }

private:
    // Both are set before the constructor's body runs, so _before still holds the old path.
    const std::string _before = Files::AssetsPath(), _assets = Files::PersistentDataPath() + "/assets";
    int _screens = 0;
};
