/*
 * Loads the game's templates and checks for files that do not load, names in the code without a
 * file, absent pictures, and buttons too small or out of reach. Paths under Scenes/ are built by
 * the Templates service of the running app, the others by Templates::Load, and the tests that look
 * into a template leave scenes out. FaultsOf gathers the errors of many paths into one string, so
 * a single run names them together. The last test expects nothing; it paints templates over a
 * background and saves the pictures.
 */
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
#include "engine/ui/Image.h"
#include "engine/ui/Screen.h"
#include "engine/ui/ScrollView.h"
#include "store/master/MasterJockeyModel.h"
#include "store/master/MasterRacecoursePlaceModel.h"
#include "support/GameTest.h"

struct TemplatesTest : AppTest {};

// The error messages of all these files.
static std::string FaultsOf(const std::vector<std::string>& paths)
{
    std::string faults;
    for (const auto& path : paths) {
        // The try stands inside the loop, so a broken file adds its message and the later ones are
        // still loaded.
        try {
            // BuildScene wants the name without its folder: substr(7) turns
            // "Scenes/RaceCourse_5_1" into "RaceCourse_5_1".
            if (path.starts_with("Scenes/")) App::Current().service<Templates>().BuildScene(path.substr(7));
            else Templates::Load(path);
        } catch (const std::exception& error) {
            faults += std::string(error.what()) + "\n";
        }
    }
    return faults;
}

TEST_F(TemplatesTest, AllFilesAreWhole) { EXPECT_EQ(FaultsOf(Templates::All()), ""); }

struct ComposedTemplatesTest : GameTest {};

// Templates whose names the code composes.
TEST_F(ComposedTemplatesTest, AreThereForAllRows)
{
    std::vector<std::string> paths;
    for (const char* zoom : {"RacerZoom", "BroodmareZoom", "FoalZoom"})
        for (const char* screen : {"Prefabs/UI/Canvas - ", "UI/Canvas - Tutorial"}) paths.push_back(std::string(screen) + zoom);
    for (const auto& jockey : MasterJockeyModel::Get()->FindAll())
        paths.push_back("Prefabs/Jockey/Jockey_" + std::to_string(jockey->ResourceId()));
    for (const auto& place : MasterRacecoursePlaceModel::Get()->FindAll()) {
        const std::string id = std::to_string(place->Id());
        paths.push_back("Prefabs/RaceResultCamera/RaceResultCamera_" + id);
        // Place 5, say, needs one camera and the scenes RaceCourse_5_1 to RaceCourse_5_3.
        for (const char* weather : {"_1", "_2", "_3"}) paths.push_back("Scenes/RaceCourse_" + id + weather);
    }
    for (const std::string size : {"Small", "Middle", "Large", "Colossal"}) {
        paths.push_back("Scenes/World_Training_Room_" + size);
        for (const std::string season : {"Spring", "Summer", "Autumn", "Winter"})
            paths.push_back("Scenes/World_Garden_" + season + "_" + size + "_Scene");
    }
    EXPECT_EQ(FaultsOf(paths), "");
}

// Except composed names, which the test above checks.
TEST_F(TemplatesTest, AllThatTheCodeNamesAreThere)
{
    // Takes a whole string literal that begins with one of these folders. The last character may
    // not be a slash or underscore and no opening brace may occur, so "Prefabs/Jockey/Jockey_",
    // which the code goes on to complete, does not match.
    const std::regex path(R"re("((?:Prefabs|Slugs/Prefabs|UI)/[^"{]*[^"{/_])")re");
    std::set<std::string> missing;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(Files::AssetsPath() + "/../src")) {
        if (!entry.is_regular_file()) continue;
        std::istringstream lines(Files::ReadText(entry.path()));
        for (std::string line; std::getline(lines, line);) {
            // Names in line comments do not count. Without a comment find gives npos, and substr
            // keeps the whole line.
            line = line.substr(0, line.find("//"));
            // Group 1 is the path without its quotes; the set names a missing file once, however
            // often the code does.
            for (std::sregex_iterator found(line.begin(), line.end(), path), end; found != end; ++found)
                if (!Files::Exists(Files::AssetsPath() + "/" + found->str(1) + ".xml")) missing.insert(found->str(1));
        }
    }
    EXPECT_EQ(missing, std::set<std::string>());
}

TEST_F(TemplatesTest, EveryPictureIsThere)
{
    for (const auto& path : Templates::All()) {
        if (path.starts_with("Scenes/")) continue;
        for (const auto& image : Templates::Load(path)->GetBelow<Image>()) {
            const std::string& picture = image->sprite.Path();
            // Neither styles nor paths with a placeholder are files.
            if (picture.empty() || picture.starts_with("styles/") || picture.find('{') != picture.npos) continue;
            EXPECT_GT(image->sprite.Size().x, 0) << path << ": there is no picture " << picture;
        }
    }
}

// Clipped buttons may be outside, until they slide in: the end of a list, the next banner.
static bool IsOutside(const Object& button)
{
    // Starts at the parent: a Clip on the button itself does not excuse it.
    for (auto above = button.Parent(); above; above = above->Parent())
        if (above->Get<Clip>()) return false;
    // A button 100 wide with its middle at x = 30 reaches from -20 to 80 and is outside; one that
    // just touches the edge is within.
    const Vector2 middle = Screen::MiddleOf(button), half = button.Size() / 2.0f, from = middle - half, to = middle + half;
    return from.x < 0 || from.y < 0 || to.x > Screen::kSize.x || to.y > Screen::kSize.y;
}

TEST_F(TemplatesTest, EveryButtonIsWithinReachAndLargeEnoughForAFinger)
{
    constexpr float kFinger = 44;
    for (const auto& path : Templates::All()) {
        if (path.starts_with("Scenes/")) continue;
        const auto object = Templates::Load(path);
        // Sizes and places are read below, so the layout has to come first.
        object->LayOut();
        for (const auto& button : object->GetBelow<Button>()) {
            const Vector2 size = button->Host()->Size();
            EXPECT_TRUE(size.x >= kFinger && size.y >= kFinger) << path << ": " << button->Host()->Name() << " " << size.x << " x " << size.y;
            EXPECT_FALSE(object->Get<Canvas>() && IsOutside(*button->Host())) << path << ": " << button->Host()->Name() << " lies outside";
        }
    }
}

// What the game shows behind a template: for a canvas the world, here the stable with a slug; for its parts a page.
static void PaintGround(Painter& painter, bool hasWorld)
{
    const auto paint = [&](const char* picture) {
        painter.Picture({0, 0, Screen::kSize.x, Screen::kSize.y}, Sprite(picture));
    };
    if (!hasWorld) return paint("worlds/meadow");
    for (const char* picture : {"worlds/spring/sky", "worlds/spring/farm", "worlds/spring/stable"}) paint(picture);
    // The move holds for what is painted until End, so the slug is shifted and the template
    // painted afterwards is not.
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

// Saves a picture of each template in build/test/pictures, to see at a glance what a change of style does to the game.
TEST_F(TemplatesTest, AllHaveTheirPicturesTaken)
{
    app.service<Templates>().showsSamples = true;
    Drawings drawings;
    for (const auto& path : Templates::All()) {
        if (path.starts_with("Scenes/")) continue;
        const auto object = Templates::Load(path);
        if (!object->placement().isOnCanvas) continue;
        // Rows are added before the layout, which then gives them their places too.
        FillLists(*object);
        object->LayOut();
        Frame frame(static_cast<int>(Screen::kSize.x), static_cast<int>(Screen::kSize.y));
        FramePainter painter(drawings, {0, 0, frame.Width(), frame.Height()}, 1);
        // Ground first, template over it; the stamps are taken after both, so that the frame shows
        // the two together.
        PaintGround(painter, bool(object->Get<Canvas>()));
        Screen::Paint(*object, painter);
        frame.Show(painter.TakeStamps());
        frame.SavePng(PicturePath(path));
    }
}
