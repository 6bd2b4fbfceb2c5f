/*
 * Loads small scenes and canvases, lets a few frames pass and compares single pixels of the
 * finished frame with the colours that should be in front there. The fixture writes pictures of
 * one colour each, so a pixel tells which object it belongs to. World scenes are written as files
 * and loaded by the stage, while canvases are opened directly and lie above them. Some tests also
 * ask which parts changed, or save the frame as a picture and show it again.
 */
#include "engine/draw/Display.h"

#include "engine/ui/Image.h"
#include "support/TemplateTest.h"

namespace {
// With pictures "red", "green" and "blue", each of one colour.
struct DisplayTest : TemplateTest {
    // Each picture is as large as the whole screen of 640 by 1136. The colour names are those of
    // SVG, where green is #008000 and not #00ff00.
    DisplayTest()
    {
        Files::MakeFolder(Files::AssetsPath() + "/Pictures");
        for (const std::string color : {"red", "green", "blue"})
            Files::Write(Files::AssetsPath() + "/Pictures/" + color + ".svg",
                         R"(<svg xmlns="http://www.w3.org/2000/svg" width="640" height="1136">)"
                         R"(<path d="M0,0H640V1136H0Z" fill=")" + color + R"("/></svg>)");
    }
    std::string At(int x, int y) { return app.service<Display>().frame().At(x, y).Html(); }
};
}

TEST_F(DisplayTest, CanvasesLieOverTheNearestWorldAndTheMeadowBehindAll)
{
    app.service<Display>().SetMeadow(Sprite("blue"));
    // Without KeepAcrossScenes the canvas would go when Farm is loaded, and the second half of the
    // test could not find it on top.
    Open(R"(<canvas><panel x="0" y="0" width="100" height="100" color="#123456"/></canvas>)")->KeepAcrossScenes();
    Play(0.1);
    EXPECT_EQ(At(50, 50), "#123456");
    EXPECT_EQ(At(150, 50), "#0000ff");

    Write("Scenes/Farm", R"(<scene><object component="Backdrop" picture="green" position="0 0 5"/>)"
                         R"(<object component="Backdrop" picture="red" position="0 0 90"/></scene>)");
    app.stage().Load("Farm");
    Play(0.1);
    EXPECT_EQ(At(50, 50), "#123456");
    // The green backdrop at distance 5 hides the red one at 90, and both hide the meadow.
    EXPECT_EQ(At(150, 50), "#008000");
}

TEST_F(DisplayTest, WhoStandsFartherAwayIsSmallerAndHidden)
{
    // Each centre of the red and green standees lies at half their height, so that they stand on
    // the ground. The large blue one is behind the camera and would cover everything if it were
    // painted.
    Write("Scenes/Farm", R"(<scene><object component="Camera" position="0 2 -10"/>
        <object component="Standee" picture="red" size="2 3.55 0" center="0 1.775 0" position="0 0 10"/>
        <object component="Standee" picture="green" size="1 1.775 0" center="0 0.8875 0"/>
        <object component="Standee" picture="blue" size="9 9 0" position="0 0 -20"/>
        <object component="Backdrop" picture="blue"/></scene>)");
    app.service<Display>();
    app.stage().Load("Farm");
    Play(0.1);
    // The ground is 2 m below the camera: at y 765 in 10 m, and at y 666 in 20 m. Both standees are 98 units wide.
    EXPECT_EQ(At(320, 760), "#008000");
    // The green one is 1.775 * 98.5 = 175 pixels high and reaches from 765 up to 590, so it hides
    // the red one here. The red one reaches up to 491 and shows above it.
    EXPECT_EQ(At(320, 600), "#008000");
    EXPECT_EQ(At(320, 520), "#ff0000");
    EXPECT_EQ(At(285, 660), "#008000");
    // Both are 98 wide around x 320, so they end at about 369.
    EXPECT_EQ(At(380, 660), "#0000ff");
    EXPECT_EQ(At(320, 780), "#0000ff");
}

// The camera flies through slugs on its way to another one. Painting them so large took seconds for each frame.
TEST_F(DisplayTest, WhomTheCameraFliesThroughIsNotPainted)
{
    // The standee is 1.5 m from the camera. A metre is 98.5 pixels at a distance of 10 and about
    // 657 here, so the picture would be some 1050 pixels high and cover the pixel checked below.
    Write("Scenes/Farm", R"(<scene><object component="Camera" position="0 2 -10"/>
        <object component="Standee" picture="red" size="2.133 1.6 0" center="0 2 0" position="0 0 -8.5"/>
        <object component="Backdrop" picture="blue"/></scene>)");
    app.service<Display>();
    app.stage().Load("Farm");
    Play(0.1);
    EXPECT_EQ(At(320, 600), "#0000ff");
}

TEST_F(DisplayTest, WhoIsTurnedRoundLeansToTheOtherSide)
{
    app.service<Display>();
    for (const std::string turn : {"0", "180"}) {
        Write("Scenes/Farm" + turn, R"(<scene><object component="Camera" position="0 2 -10"/>
            <object component="Backdrop" picture="blue"/><object rotation="0 )" + turn + R"( 0">
              <object component="Standee" picture="red" size="1 4 0" center="0 2 0" rotation="0 0 45"/></object></scene>)");
        app.stage().Load("Farm" + turn);
        Play(0.1);
        // Turned by 45 degrees around its foot, the middle of the bar goes from (0, 2) to (-1.41,
        // 1.41). That is 139 pixels left of x 320 and 58 below the horizon at 568, so about (180,
        // 626). Turning the parent by 180 degrees mirrors this to 460.
        EXPECT_EQ(At(turn == "0" ? 180 : 460, 626), "#ff0000") << turn;
        EXPECT_EQ(At(turn == "0" ? 460 : 180, 626), "#0000ff") << turn;
    }
}

// SetWorldDetail lowers the resolution of the world on slow machines. Texts stay sharp.
TEST_F(DisplayTest, OnlyTheWorldBehindTheCanvasesSoftens)
{
    Display& display = app.service<Display>();
    Write("Scenes/Farm", R"(<scene><object component="Backdrop" picture="blue"/></scene>)");
    app.stage().Load("Farm");
    Play(0.1);
    Open(R"(<canvas><text x="0" y="0" width="320" height="60" font="40 bold" color="#ffffff">なめくじ</text></canvas>)");
    // Reads one row of pixels across the text, as a string that can be compared whole.
    const auto letters = [&] {
        Play(0.1);
        std::string seen;
        for (int x = 0; x < 320; ++x) seen += At(x, 30);
        return seen;
    };
    const std::string sharp = letters();
    // Without white in the row, the comparison below would also succeed for a text that is not
    // there.
    EXPECT_TRUE(sharp.find("#ffffff") != sharp.npos);
    display.SetWorldDetail(0.5f);
    EXPECT_EQ(letters(), sharp);
    // Enlarged from half the size, the world must still reach the outermost columns and the last
    // row.
    for (const auto [x, y] : {std::pair(0, 200), {639, 200}, {320, 1135}}) EXPECT_EQ(At(x, y), "#0000ff");
}

// Slugs go on moving behind a list. Drawing them there cost as much as drawing the farm.
TEST_F(DisplayTest, NothingIsDrawnForAWorldBehindAFullScreen)
{
    Display& display = app.service<Display>();
    display.SetScale(557 / 640.0f);  // 988.7 pixels high: few windows have a whole number
    Write("Scenes/Farm", R"(<scene><object component="Camera" position="0 2 -10"/>
        <object name="Slug" component="Standee" picture="green" size="2 2 0"/></scene>)");
    app.stage().Load("Farm");
    Play(0.1);
    const auto page = Open(R"(<canvas><image name="Page" sprite="red"/></canvas>)")->FindDescendant("Page")->Get<Image>();
    // Play first lets earlier changes settle, so that changes() afterwards holds only what the
    // step of the slug caused.
    const auto changesWhileASlugMoves = [&] {
        Play(0.1);
        app.stage().Find("Slug")->SetPosition(app.stage().Find("Slug")->Position() + Vector3(1, 0, 0));
        Play(1 / 60.0);
        return !display.changes().empty();
    };
    EXPECT_FALSE(changesWhileASlugMoves());
    // The last column and the last row, which the page covers only in part, as the height is
    // 988.7.
    EXPECT_EQ(At(556, 988), "#ff0000");
    page->color = page->color.WithAlpha(0.5f);
    // Through a page that is half transparent the world can be seen, so it must be drawn again.
    EXPECT_TRUE(changesWhileASlugMoves());
}

TEST_F(DisplayTest, APhotoIsAPictureLikeOthersAndTheNextOneReplacesIt)
{
    Display& display = app.service<Display>();
    const std::string photo = Files::PersistentDataPath() + "/goal";
    const auto canvas = Open(R"(<canvas><panel name="Ground" color="#102030"/>
                                  <image name="Photo" x="0" y="0" width="320" height="568" active="no"/></canvas>)");
    // Both rounds save to the same path, so the second fails if the first photo is still
    // remembered. The photo is hidden while it is taken, and the ground turns white afterwards:
    // the old colour can then come only from the photo, which covers the upper left quarter.
    for (const Color color : {Color::Rgb(0x102030), Color::Rgb(0x405060)}) {
        canvas->FindDescendant("Ground")->Get<Graphic>()->color = color;
        canvas->FindDescendant("Photo")->SetActive(false);
        Play(0.1);
        display.SavePng(photo + ".png");
        canvas->FindDescendant("Ground")->Get<Graphic>()->color = Color::Rgb(0xffffff);
        canvas->FindDescendant("Photo")->Get<Image>()->sprite = Sprite(photo);
        canvas->FindDescendant("Photo")->SetActive(true);
        Play(0.1);
        EXPECT_EQ(At(100, 100), color.Html());
        EXPECT_EQ(At(400, 100), "#ffffff");
    }
}

TEST_F(DisplayTest, APhotoThatWasCutOffIsNoPicture)
{
    const Sprite photo(Files::PersistentDataPath() + "/goal");
    const std::string path = photo.Path() + ".png";
    app.service<Display>().SavePng(path);
    EXPECT_EQ(photo.Size(), Vector2(640, 1136));
    const std::string whole = Files::ReadText(path);
    Files::Write(path, whole.substr(0, whole.size() / 2));
    // The same Sprite gives another size now, so it has to notice that its file was replaced. Half
    // a PNG counts as no picture, not as a part of one.
    EXPECT_EQ(photo.Size(), Vector2(0, 0));
}

// Otherwise a bright line stays open at the corners of the button that the introduction points at.
TEST_F(DisplayTest, ATurnedPictureMeetsItsNeighbourOnAHalfPixel)
{
    app.service<Display>();
    Open(R"(<canvas><panel color="#ffffff"/>
        <panel x="580" y="880.5" width="26" height="100" color="#123456"/>
        <image x="580" y="854.5" width="26" height="26" rotation="0 0 180" sprite="red"/></canvas>)");
    Play(0.1);
    // The picture ends and the panel begins at 880.5, in the middle of row 880. That row must be
    // all red and the next all panel; if both covered it only by half, the white behind would
    // shine through.
    EXPECT_EQ(At(590, 880), "#ff0000");
    EXPECT_EQ(At(590, 881), "#123456");
}
