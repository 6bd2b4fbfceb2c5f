/*
 * Paints boxes, texts, pictures, shapes and moving figures into a frame of 100 by 100 and compares
 * pixels, or whole frames, with what should be there. A FramePainter turns the calls into stamps,
 * with the help of Drawings that are kept from one painting to the next. Frame::Show takes the
 * stamps, updates its pixels and returns the parts that changed. So a test that shows several
 * paintings in a row also checks how the frame gets from one to the other.
 */
#include "engine/draw/FramePainter.h"

#include <gtest/gtest.h>

#include <array>
#include <filesystem>
#include <random>

#include "engine/Files.h"

namespace {
constexpr Color kPaper = Color::Rgb(0xfffaea);
constexpr Color kRed = Color::Rgb(0xff0000), kGreen = Color::Rgb(0x00ff00), kBlue = Color::Rgb(0x0000ff);

struct FramePainterTest : testing::Test {
    // Paints in units of a hundredth of the frame's width, which are pixels here. The paper comes
    // first, so a pixel that paint leaves alone reads as kPaper. The result is the smallest
    // rectangle around all changed parts, and stays empty if there are none.
    template <class Paint>
    PixelRect Show(Frame& frame, Paint paint)
    {
        FramePainter painter(drawings, {0, 0, frame.Width(), frame.Height()}, static_cast<float>(frame.Width()) / 100);
        painter.Fill({0, 0, 100, 100}, kPaper);
        paint(painter);
        PixelRect changed;
        for (const PixelRect& part : frame.Show(painter.TakeStamps())) changed = changed.Join(part);
        return changed;
    }
    template <class Paint>
    void Show(Paint paint) { Show(frame, paint); }
    std::string At(int x, int y) const { return frame.At(x, y).Html(); }

    // Shared by all paintings of a test, also by those into another frame, so a drawing made once
    // can be used again.
    Drawings drawings;
    Frame frame{100, 100};
};
}

TEST_F(FramePainterTest, TheSidesOfABoxLieWhereTheyShould)
{
    const BoxLook button{
        .shape = BoxShape::Leaf, .face = kGreen, .lip = kBlue, .shine = kRed, .lipHeight = 6, .shineWidth = 4};
    const BoxLook panel{.face = kGreen, .edge = kBlue, .radius = 10, .edgeWidth = 3, .shadow = 5};
    const BoxLook bar{.shape = BoxShape::FrillBelow, .face = kGreen, .edge = kBlue, .edgeWidth = 5};
    // The box reaches from y 20 to 60. The button's lip of 6 therefore covers 58. The panel's edge
    // of 3 covers 21 but not 24, and its shadow of 5 covers 62 but not 66. The frill of the bar
    // hangs below the box in places: to 64 at x 50, but not to 62 at x 37.
    const struct { BoxLook look; int x, y; Color color; } cases[] = {
        {button, 50, 40, kGreen}, {button, 50, 58, kBlue}, {button, 50, 25, kRed}, {button, 10, 20, kPaper},
        {button, 10, 36, kGreen}, {button, 50, 61, kPaper},
        {panel, 50, 21, kBlue}, {panel, 50, 24, kGreen}, {panel, 11, 40, kBlue}, {panel, 10, 20, kPaper},
        {panel, 50, 62, Color::Rgb(0xcec5b1)}, {panel, 50, 66, kPaper},
        {bar, 50, 50, kGreen}, {bar, 37, 58, kBlue}, {bar, 37, 62, kPaper}, {bar, 50, 64, kBlue},
    };
    for (const auto& [look, x, y, color] : cases) {
        Show([&](Painter& painter) { painter.Box({10, 20, 80, 40}, look); });
        EXPECT_EQ(At(x, y), color.Html()) << "shape " << static_cast<int>(look.shape) << " at " << x << ", " << y;
    }
}

TEST_F(FramePainterTest, MovesClipsAndPalenessNest)
{
    Show([&](Painter& painter) {
        painter.BeginMove({20, 0}, {2, 2}, 0, {10, 10});   // moves (10, 10) to (30, 10)
        // The clip is moved and doubled too: it becomes (30, 10) to (50, 20), which is why (49,
        // 19) is red, and (29, 10) and (30, 20) are not.
        painter.BeginClip({10, 10, 10, 5});
        painter.Fill({0, 0, 100, 100}, kRed);
        painter.End();
        painter.BeginAlpha(0.5f);
        // Lies outside the clip that has just ended. It becomes (30, 30) to (40, 40), half black
        // over the paper.
        painter.Fill({10, 20, 5, 5}, Color::Rgb(0));
        painter.End();
        // Closes the move from the beginning. Each Begin needs its own End, the innermost first.
        painter.End();
        // The box extends 15 to the right of the pivot, so after the turn it covers y 65 to 80 and
        // nothing below.
        painter.BeginMove({0, 0}, {1, 1}, -90, {50, 80});
        painter.Box({50, 79, 15, 2}, {.face = kBlue});     // turned counterclockwise: points up
        painter.End();
    });
    EXPECT_EQ(At(30, 10), kRed.Html());
    EXPECT_EQ(At(49, 19), kRed.Html());
    EXPECT_EQ(At(29, 10), kPaper.Html());
    EXPECT_EQ(At(30, 20), kPaper.Html());
    EXPECT_EQ(At(35, 35), "#7e7c74");
    EXPECT_EQ(At(50, 70), kBlue.Html());
    EXPECT_EQ(At(50, 90), kPaper.Html());
}

TEST_F(FramePainterTest, OnlyWhatChangedIsDrawnAnewAndNothingIsLeftOfTheOld)
{
    // The returned function holds copies of the word, the place and the paleness, as it is called
    // after screen has returned. The half transparent ellipse comes last and overlaps the text in
    // some steps, so it must be blended anew there without becoming denser.
    const auto screen = [](const std::string& word, float y, float alpha) {
        return [=](Painter& painter) {
            painter.Box({5, 5, 90, 90}, {.face = kGreen, .edge = kBlue, .radius = 12, .edgeWidth = 3, .shadow = 4});
            painter.BeginAlpha(alpha);
            painter.Text({10, y, 80, 20}, word, {.size = 16, .isBold = true, .outline = kBlue, .outlineWidth = 0.1f});
            painter.End();
            painter.Box({60, 60, 30, 30}, {.shape = BoxShape::Ellipse, .face = kRed.WithAlpha(0.5f)});
        };
    };
    Show(frame, screen("いち", 10, 1));
    // The same painting again must change nothing at all.
    EXPECT_TRUE(Show(frame, screen("いち", 10, 1)).IsEmpty());

    const struct { std::string word; float y, alpha; } steps[] = {
        {"に", 10, 1}, {"に", 50, 1}, {"に", 50, 0.4f}, {"", 0, 0}, {"さん", 55, 1}};
    for (const auto& [word, y, alpha] : steps) {
        const PixelRect changed = Show(frame, screen(word, y, alpha));
        // 6000 of the 10000 pixels: less than the box behind the text, which does not change and
        // need not be drawn again as a whole.
        EXPECT_LT(changed.Width() * changed.Height(), 80 * 75) << word;

        // Paints the same into an empty frame. Any remains of an earlier step would make the two
        // differ.
        Frame whole(100, 100);
        Show(whole, screen(word, y, alpha));
        EXPECT_TRUE(std::equal(whole.Pixels(), whole.Pixels() + 100 * 100, frame.Pixels())) << word << " at " << y;
    }
}

TEST_F(FramePainterTest, WhoOvertakesIsDrawnInFront)
{
    const Area left{10, 10, 50, 50}, right{40, 10, 50, 50};
    Show([&](Painter& painter) { painter.Fill(left, kRed), painter.Fill(right, kBlue); });
    EXPECT_EQ(At(50, 30), kBlue.Html());
    // Only the order is new. Both areas cover x 40 to 60, so the frame must notice a change of
    // order as well.
    Show([&](Painter& painter) { painter.Fill(right, kBlue), painter.Fill(left, kRed); });
    EXPECT_EQ(At(50, 30), kRed.Html());
}

TEST_F(FramePainterTest, ALongNameStaysInItsPlace)
{
    // Nine full letters of size 30 would need about 270 units, but the place is 60 wide, so the
    // text has to shrink.
    const struct { const char* text; HorizontalAlign align; } cases[] = {
        {"アメフラシノムスメ", HorizontalAlign::Left},
        {"アメフラシノムスメ", HorizontalAlign::Right},
        {"9999億9999万G", HorizontalAlign::Center},
    };
    for (const auto& [text, align] : cases) {
        const TextLook look{.size = 30, .color = kRed, .horizontal = align};
        Show([&](Painter& painter) { painter.Text({20, 40, 60, 20}, text, look); });
        int seen = 0;
        for (int y = 0; y < 100; ++y) {
            for (int x = 0; x < 100; ++x) {
                if (At(x, y) == kPaper.Html()) continue;
                ++seen;
                // Leaves 2 units at the sides and 5 above and below for edges of letters that
                // reach a little out of the place.
                EXPECT_TRUE(x >= 18 && x < 82 && y >= 35 && y < 65) << text << " reaches " << x << ", " << y;
            }
        }
        // A text that was left out would also stay in its place.
        EXPECT_GT(seen, 100) << text;
    }
}

TEST_F(FramePainterTest, PicturesAreRecolouredMirroredAndReplacedWhenMissing)
{
    const std::string folder = testing::TempDir() + "pictures", assets = Files::AssetsPath();
    Files::MakeFolder(folder + "/Pictures");
    // The left half is red and has a class, so that a style can recolour it alone; the right half
    // is green.
    Files::Write(folder + "/Pictures/halves.svg",
                 R"(<svg xmlns="http://www.w3.org/2000/svg" width="10" height="10">)"
                 R"(<rect width="5" height="10" class="body" fill="#ff0000"/>)"
                 R"(<rect x="5" width="5" height="10" fill="#00ff00"/></svg>)");
    Files::UseAssets(folder);

    const Sprite halves("halves");
    Show([&](Painter& painter) {
        painter.Picture({0, 0, 40, 20}, halves);  // 20 × 20 in the middle
        // Mirrored: the green half comes to the left.
        painter.Picture({0, 20, 20, 20}, halves, {}, true);
        painter.Picture({0, 40, 20, 20}, halves.Styled(".body { fill: #0000ff }"));
        // The colour multiplies that of the picture, so only the red is halved, to 7f.
        painter.Picture({0, 60, 20, 20}, halves, Color(0.5f, 1, 1));
        painter.Picture({40, 0, 40, 40}, Sprite("slugs/nobody"));
        // Only the empty margin of the picture.
        painter.Moving({0, 80, 5, 20}, {"margin", {5, 20}, [&](Painter& own) { own.Picture({0, 0, 40, 20}, halves); }});
    });
    EXPECT_EQ(halves.Size(), Vector2(10, 10));
    // The assets folder holds for the whole program, so it is set back for the tests after this
    // one. All painting and the question for the size, which need the files, are done by now.
    Files::UseAssets(assets);
    std::filesystem::remove_all(folder);

    // The picture keeps its proportions in an area of 40 by 20: it covers x 10 to 30, with paper
    // on both sides.
    EXPECT_EQ(At(5, 10), kPaper.Html());
    EXPECT_EQ(At(15, 10), kRed.Html());
    EXPECT_EQ(At(25, 10), kGreen.Html());
    EXPECT_EQ(At(5, 30), kGreen.Html());
    EXPECT_EQ(At(5, 50), kBlue.Html());
    EXPECT_EQ(At(5, 70), "#7f0000");
    // For a picture that does not exist, a substitute colour is painted in its place.
    EXPECT_EQ(At(45, 10), "#f8edcb");
    EXPECT_EQ(At(2, 90), kPaper.Html());
}

TEST_F(FramePainterTest, WhatWasPreparedNeedNotBeDrawnWhenItComesIntoSight)
{
    const Sprite picture("slugs/nobody");
    // Only makes the drawing and paints nothing. The size and the mirroring must be those of the
    // later call, or another drawing would be needed.
    Show([&](Painter& painter) { painter.PreparePicture({40, 40}, picture, true); });
    EXPECT_EQ(At(50, 20), kPaper.Html());
    const std::size_t bytes = drawings.Bytes();
    Show([&](Painter& painter) { painter.Picture({40, 0, 40, 40}, picture, {}, true); });
    // No more bytes than before: the prepared drawing was used.
    EXPECT_EQ(drawings.Bytes(), bytes);
}

namespace {
// A function of its own, so that the tests can paint it directly and also as a Figure, and compare
// the two. It stays within the 80 by 60 that kSlug states as its size.
void PaintSlug(Painter& painter)
{
    painter.Box({8, 20, 60, 30}, {.face = kGreen, .edge = kBlue, .radius = 12, .edgeWidth = 3});
    painter.Box({30, 2, 20, 24}, {.shape = BoxShape::Ellipse, .face = kRed.WithAlpha(0.5f)});
}
const Figure kSlug{"slug", {80, 60}, PaintSlug};
}

TEST_F(FramePainterTest, WhatMovesLooksAsIfPaintedThere)
{
    Frame whole(100, 100);
    Show(whole, [](Painter& painter) {
        painter.BeginMove({10, 20});
        PaintSlug(painter);
        painter.End();
    });
    Show([](Painter& painter) { painter.Moving({10, 20, 80, 60}, kSlug); });
    // At full size and without leaning, the figure must equal the direct painting in every pixel.
    EXPECT_TRUE(std::equal(whole.Pixels(), whole.Pixels() + 100 * 100, frame.Pixels()));

    // Half as large, and leaning to the right.
    Show([](Painter& painter) { painter.Moving({10, 20, 40, 30}, kSlug, 0.5f); });
    EXPECT_EQ(At(36, 38), kGreen.Html());
    // Leaning moves a point to the right by about half its height above the foot. This one is 25
    // above the foot at y 50, so it shows what would stand 12 further left: the half transparent
    // ellipse.
    EXPECT_EQ(At(42, 25), "#fe7c74");
    EXPECT_EQ(At(30, 25), kPaper.Html());

    Show([](Painter& painter) {
        painter.BeginVeil(kRed.WithAlpha(0.5f));
        painter.Moving({10, 20, 80, 60}, kSlug);
        painter.End();
    });
    EXPECT_EQ(At(30, 60), "#7f8000");
    // Inside the figure's area, but nothing is painted there, so the veil must not colour it.
    EXPECT_EQ(At(12, 22), kPaper.Html());
}

// The address sanitizer reports each access out of bounds.
TEST_F(FramePainterTest, WhatMovesStaysInItsMemoryAtAnyPlaceAndSize)
{
    // A fixed seed gives the same places and sizes in each run, so a failure can be repeated.
    std::mt19937 dice(7);
    const auto any = [&](float from, float to) { return std::uniform_real_distribution(from, to)(dice); };
    for (int i = 0; i < 200; ++i) {
        Show([&](Painter& painter) {
            for (int k = 0; k < 100; ++k) {
                // The exponential spreads the sizes evenly over all magnitudes, from about 0.4 to
                // nearly 3000, thus from less than a pixel to far more than the frame. The places
                // begin at -size, so that many figures are cut off at the edges.
                const float size = std::exp(any(-1, 8));
                painter.Moving({any(-size, 100), any(-size, 100), size * any(0.2f, 4), size}, kSlug, any(-2, 2));
            }
        });
    }
    // A figure that paints nothing must be accepted too, and leaves the paper as it is.
    Show([](Painter& painter) { painter.Moving({0, 0, 80, 60}, {"nothing", {80, 60}, [](Painter&) {}}); });
    EXPECT_EQ(At(40, 40), kPaper.Html());
}

TEST_F(FramePainterTest, ShapesAreFilledHoweverFarTheyReach)
{
    Show([](Painter& painter) {
        // The corners lie far outside the frame, yet the band between y 30 and 60 must be filled
        // where it is in sight.
        painter.Shape(std::array{Vector2(-1e9f, 30), Vector2(1e9f, 30), Vector2(1e9f, 60), Vector2(-1e9f, 60)}, kGreen);
        painter.Shape(std::array{Vector2(50, 70), Vector2(90, 70), Vector2(90, 90.5f), Vector2(50, 90.5f)}, kBlue.WithAlpha(0.5f));
    });
    EXPECT_EQ(At(50, 45), kGreen.Html());
    EXPECT_EQ(At(50, 29), kPaper.Html());
    EXPECT_EQ(At(70, 80), "#7f7df5");
    // The shape ends at 90.5 and covers this row by half, so half of its 0.5 alpha remains: red
    // goes from ff only to bf, not to 7f.
    EXPECT_EQ(At(70, 90), "#bfbbef");
}

TEST(Drawings, WhatIsNoLongerShownMakesRoom)
{
    Drawings drawings(1 << 20);
    Frame frame(100, 100);
    for (int i = 0; i < 200; ++i) {
        FramePainter painter(drawings, {0, 0, 100, 100}, 1);
        // Each round has another colour and so needs a new drawing. With four bytes for each of
        // the 10000 pixels, 200 of them would take 8 million bytes, far more than the limit of
        // 1048576 set above, so older ones have to go.
        painter.Box({0, 0, 100, 100}, {.face = Color::Rgb(static_cast<std::uint32_t>(i)), .radius = 5});
        frame.Show(painter.TakeStamps());
    }
    EXPECT_LE(drawings.Bytes(), 1u << 20);
}
