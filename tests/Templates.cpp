#include "engine/Templates.h"

#include <gtest/gtest.h>

#include <filesystem>
#include <regex>
#include <set>
#include <sstream>

#include "engine/Files.h"
#include "engine/draw/FramePainter.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Screen.h"
#include "engine/ui/ScrollView.h"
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
    for (const auto& path : Templates::All())
        gather([&] {
            if (path.starts_with("Scenes/")) app.service<Templates>().BuildScene(path.substr(7));
            else Templates::Load(path);
        });
    EXPECT_EQ(faults, "");
}

// Names that the code puts together are not looked for.
TEST_F(TemplatesTest, AllThatTheCodeNamesAreThere)
{
    const std::regex path(R"re("((?:Prefabs|Slugs/Prefabs|UI)/[^"{]*[^"{/_])")re");
    std::set<std::string> missing;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(Files::AssetsPath() + "/../src")) {
        if (!entry.is_regular_file()) continue;
        std::istringstream lines(Files::ReadText(entry.path()));
        for (std::string line; std::getline(lines, line);) {
            line = line.substr(0, line.find("//"));
            for (std::sregex_iterator found(line.begin(), line.end(), path), end; found != end; ++found)
                if (!Files::Exists(Files::AssetsPath() + "/" + found->str(1) + ".xml")) missing.insert(found->str(1));
        }
    }
    EXPECT_EQ(missing, std::set<std::string>());
}

TEST_F(TemplatesTest, EveryButtonIsLargeEnoughForAFinger)
{
    constexpr float kFinger = 44;
    for (const auto& path : Templates::All()) {
        if (path.starts_with("Scenes/")) continue;
        const auto object = Templates::Load(path);
        object->LayOut();
        for (const auto& button : object->GetBelow<Button>()) {
            const Vector2 size = button->Host()->Size();
            EXPECT_TRUE(size.x >= kFinger && size.y >= kFinger) << path << ": " << button->Host()->Name() << " " << size.x << " x " << size.y;
        }
    }
}

// Canvases lie over a world, here the stable with a slug in it; their parts on the ground of a page.
static void PaintGround(Painter& painter, bool hasWorld)
{
    const auto paint = [&](const char* picture) {
        painter.Picture({0, 0, Screen::kSize.x, Screen::kSize.y}, Sprite(picture));
    };
    if (!hasWorld) return paint("worlds/meadow");
    for (const char* picture : {"worlds/spring/sky", "worlds/spring/farm", "worlds/spring/stable"}) paint(picture);
    painter.BeginMove({0, -100});
    Screen::Paint(*Templates::Load("Prefabs/Racer/SlugBody"), painter);
    painter.End();
}

static void FillLists(const Object& screen)
{
    constexpr int kEnough = 30;
    for (const auto& list : screen.GetBelow<ScrollView>())
        for (int i = 0; list->row && i < kEnough; ++i) list->AddRow();
}

// Leaves a picture of each template in the build folder, as its file describes it: what a change of look does to the
// game is seen at a glance.
TEST_F(TemplatesTest, AllHaveTheirPicturesTaken)
{
    app.service<Templates>().showsSamples = true;
    Drawings drawings;
    for (const auto& path : Templates::All()) {
        if (path.starts_with("Scenes/")) continue;
        const auto object = Templates::Load(path);
        if (!object->placement().isOnCanvas) continue;
        FillLists(*object);
        object->LayOut();
        Frame frame(static_cast<int>(Screen::kSize.x), static_cast<int>(Screen::kSize.y));
        FramePainter painter(drawings, {0, 0, frame.Width(), frame.Height()}, 1);
        PaintGround(painter, bool(object->Get<Canvas>()));
        Screen::Paint(*object, painter);
        frame.Show(painter.TakeStamps());
        frame.SavePng(PicturePath(path));
    }
}
