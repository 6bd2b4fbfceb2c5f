#include "engine/Templates.h"

#include <gtest/gtest.h>

#include <filesystem>

#include "engine/draw/FramePainter.h"
#include "engine/ui/Screen.h"
#include "support/AppTest.h"

struct TemplatesTest : AppTest {};

TEST_F(TemplatesTest, AllFilesAreWhole)
{
    std::string faults;
    const auto gather = [&](const auto& read) {
        try {
            read();
        } catch (const std::exception& error) {
            faults += std::string(error.what()) + "\n";
        }
    };
    for (const auto& path : Templates::All("Prefabs")) gather([&] { Templates::Load(path); });
    for (const auto& path : Templates::All("Scenes")) gather([&] { app.service<Templates>().BuildScene(path.substr(7)); });
    EXPECT_EQ(faults, "");
}

// Leaves a picture of each template in the build folder, as its file describes it: what a change of look does to the
// game is seen at a glance.
TEST_F(TemplatesTest, AllHaveTheirPicturesTaken)
{
    Drawings drawings;
    for (const auto& path : Templates::All("Prefabs")) {
        const auto object = Templates::Load(path);
        if (!object->placement().isOnCanvas) continue;
        object->LayOut();
        Frame frame(static_cast<int>(Screen::kSize.x), static_cast<int>(Screen::kSize.y));
        FramePainter painter(drawings, {0, 0, frame.Width(), frame.Height()}, 1);
        painter.Picture({0, 0, Screen::kSize.x, Screen::kSize.y}, Sprite("worlds/meadow"), {}, false);
        Screen::Paint(*object, painter);
        frame.Show(painter.TakeStamps());
        const std::filesystem::path picture = "pictures/" + path + ".png";
        std::filesystem::create_directories(picture.parent_path());
        frame.SavePng(picture);
    }
}
