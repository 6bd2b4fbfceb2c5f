/*
 * Writes small XML files, loads them as templates and inspects the objects that come out. Shop is
 * the component under test: attributes and styles fill its plain fields, and its handles are
 * matched with parts by name. The fixture writes the styles that most cases build on. The other
 * half of the cases feeds in files with faults and expects exceptions, in some cases with their
 * exact words.
 */
#include "engine/Templates.h"

#include <gmock/gmock.h>

#include "engine/ui/Box.h"
#include "engine/ui/Image.h"
#include "engine/ui/Button.h"
#include "engine/ui/Screen.h"
#include "engine/ui/Text.h"
#include "support/TemplateTest.h"

namespace {
enum class Season { Spring, Winter };

struct Prices {
    using IsFieldGroup = void;
    FIELD(Sprite, coin);
    FIELD(Handle<Text>, PriceText);
};

class Shop : public Component {
public:
    FIELD(Handle<Button>, BuyButton);
    // A list takes every part with its name, and an empty one is no fault.
    FIELD(std::vector<Handle<Text>>, Star);
    // No file here has a part of this name: an optional handle may stay empty, where a plain
    // Handle would be reported.
    FIELD(Optional<Text>, Missing);
    FIELD(Handle<Object>, Window, goods);
    FIELD(Season, season);
    FIELD(int, amount);
    // The fields of the group are filled as if they were the component's own: a part called
    // PriceText and an attribute coin.
    FIELD(::Prices, Prices);
};
const ComponentType<Shop> kShop;

struct TemplatesTest : TemplateTest {
    TemplatesTest()
    {
        // A style takes over what its base sets and replaces only what it names itself: big-price
        // keeps brown and right from price, but has its own font. The button style also brings a
        // part along, whose {text} is filled with the words inside the button.
        Write("styles", R"(<styles>
            <color name="brown" value="#644514"/>
            <style name="price" font="24 bold" color="brown" align="right"/>
            <style name="big-price" style="price" font="30 bold"/>
            <style name="button" color="#88ae45" lipHeight="5"><text name="Label" style="price" text="{text}"/></style>
            <style name="shop" coin="icons/coin"/>
        </styles>)");
        app.service<Templates>().showsSamples = true;
    }
};
}

TEST_F(TemplatesTest, AScreenIsBuiltWithItsLooksAndItsPartsFindTheirFields)
{
    Write("Prefabs/Row", R"(<panel width="100" height="20"><text name="Star"/></panel>)");
    Write("Prefabs/Shop", R"(<canvas component="Shop" style="shop" season="winter" amount="3" goods="Prefabs/Row">
        <button name="buy_button" style="button" x="16" bottom="8" width="252" height="74">買う</button>
        <panel name="Window" active="no">
          <text name="_priceText" style="big-price" right="20" width="100" y="30" height="40">三百
              えん</text>
        </panel>
        <each of="1 2"><include file="Prefabs/Row" name="Row{}"/></each>
    </canvas>)");

    const auto clone = Templates::Load("Prefabs/Shop")->Clone();
    EXPECT_EQ(clone->Name(), "Shop");
    const auto shop = clone->Get<Shop>();
    // Names match regardless of case and underscores: buy_button fills BuyButton, and _priceText
    // fills PriceText.
    EXPECT_EQ(shop->BuyButton->Host(), clone->Find("buy_button"));
    EXPECT_EQ(shop->Star.size(), 2u);
    EXPECT_FALSE(shop->Window->IsActive());
    EXPECT_EQ(shop->season, Season::Winter);
    EXPECT_EQ(shop->amount, 3);
    // There is no part called goods, so the attribute names a file. Loading that file again gives
    // the same template object.
    EXPECT_EQ(shop->goods, Templates::Load("Prefabs/Row"));
    EXPECT_EQ(shop->Prices.coin.Name(), "coin");

    const auto price = shop->Prices.PriceText;
    // The line break in the file stays and the indentation after it goes.
    EXPECT_EQ(price->text, "三百\nえん");
    EXPECT_EQ(price->font, (Font{30, true}));
    EXPECT_EQ(price->color, Color::Rgb(0x644514));
    EXPECT_EQ(price->align, HorizontalAlign::Right);

    const auto button = clone->Find("buy_button");
    EXPECT_EQ(button->Find("Label")->Get<Text>()->text, "買う");
    EXPECT_EQ(button->Get<Box>()->lipHeight, 5);
    // The screen is 640 by 1136. Across, the middle is 16 plus half of 252. Down, it is 1136 less
    // the 8 below and half of 74.
    EXPECT_EQ(Screen::MiddleOf(*button), Vector2(16 + 126, 1136 - 8 - 37));
    // From the right edge: 640 - 20 - 100 / 2. From the top: 30 + 40 / 2.
    EXPECT_EQ(Screen::MiddleOf(*price->Host()), Vector2(640 - 20 - 50, 50));
    EXPECT_THROW(Templates::Load("Prefabs/Nowhere"), std::runtime_error);
}

TEST_F(TemplatesTest, PartsThatComeAlongAreChangedByTheirNames)
{
    Write("Prefabs/Card", R"(<panel><text name="Title">なめ</text><button name="Ok" style="button">はい</button></panel>)");
    const auto screen = Open(R"(<canvas>
        <button name="Plain" style="button">買う<text name="Label" font="40"/></button>
        <include file="Prefabs/Card" name="Mine"><text name="Title">ゴロゴロウ</text><text name="New"/></include>
        <each of="1 2" as="row"><each of="a b"><text name="Cell{row}{}"/></each></each>
        <image name="Button" sprite="styles/button"/>
    </canvas>)");

    const auto label = screen->Find("Plain/Label")->Get<Text>();
    // The style has already brought a Label, so the text of that name inside the button changes it
    // and adds no second one.
    EXPECT_EQ(screen->Find("Plain")->ChildCount(), 1u);
    EXPECT_EQ(label->text, "買う");
    // The new font replaces the whole "24 bold", not just the size.
    EXPECT_EQ(label->font, (Font{40, false}));
    EXPECT_EQ(screen->Find("Mine/Title")->Get<Text>()->text, "ゴロゴロウ");
    EXPECT_EQ(screen->Find("Mine/Ok/Label")->Get<Text>()->text, "はい");
    // The included card has no part called New, so this one is added to it.
    EXPECT_TRUE(screen->Find("Mine/New"));
    // The outer loop names its value row, so the inner one can use both: {row} is 2 and {} is a.
    EXPECT_TRUE(screen->Find("Cell2a"));
    // A style can serve as a sprite, and the image then takes its lip height from it.
    EXPECT_EQ(screen->Find("Button")->Get<Image>()->LipHeight(), 5);
}

TEST_F(TemplatesTest, ThePlayerSeesNoSamples)
{
    const char* const screen = R"(<canvas>
        <text name="NameText">ゴロゴロウ</text><text name="DayText">{0}日目</text><text>父</text>
        <button name="Buy" style="button">買う</button><each of="春"><text name="Season{}">{}</text></each>
    </canvas>)";
    for (const bool isPicture : {true, false}) {
        app.service<Templates>().showsSamples = isPicture;
        std::string words;
        for (const auto& text : Open(screen)->GetBelow<Text>()) words += text->text + " ";
        // Only the plain words of a named text count as a sample and are left out for the player.
        // Words with a placeholder, a text without a name and the label of a button stay. The
        // empty text still adds its space.
        EXPECT_EQ(words, std::string(isPicture ? "ゴロゴロウ" : "") + " {0}日目 父 買う 春 ");
    }
}

TEST_F(TemplatesTest, OfTwoPartsWithOneNameTheFileSaysWhich)
{
    const std::string parts = R"(<button name="BuyButton"/><panel name="Window"><button name="buy_button"/>
        <text name="PriceText"/></panel></canvas>)";
    // The attribute gives the path of the part, which settles the tie between BuyButton and
    // Window/buy_button.
    const auto shop = Open(R"(<canvas component="Shop" goods="Window" BuyButton="Window/buy_button">)" + parts);
    EXPECT_EQ(shop->Get<Shop>()->BuyButton->Host(), shop->Find("Window/buy_button"));
    try {
        Open(R"(<canvas component="Shop" goods="Window">)" + parts);
        ADD_FAILURE() << "it was built";
    } catch (const std::runtime_error& error) {
        // Open numbers its files within a test, so the second call writes Screen2, and that number
        // is part of the message.
        EXPECT_STREQ(error.what(), "assets/Prefabs/Screen2.xml:1: Shop finds two parts called \"BuyButton\"");
    }
}

TEST_F(TemplatesTest, AllFaultsAreToldWithTheirLines)
{
    Write("Prefabs/Broken", "<canvas component=\"Shop Cellar\" amount=\"many\">\n"
                            "  <text font=\"big\" colour=\"red\"/>\n"
                            "  <buton/>\n"
                            "  <include file=\"Prefabs/Nowhere\"/>\n"
                            "  <image style=\"unheard\"/>\n"
                            "</canvas>");
    try {
        Templates::Load("Prefabs/Broken");
        ADD_FAILURE() << "it was built";
    } catch (const std::runtime_error& error) {
        // Loading does not stop at the first fault. The missing include is told before the faults
        // of the parts above it, and the empty fields come last, since only a finished tree shows
        // which parts are missing. Star and Missing are not in the list, because both may be
        // empty.
        EXPECT_STREQ(error.what(),
                     "assets/Prefabs/Broken.xml:1: there is no component \"Cellar\"\n"
                     "assets/Prefabs/Broken.xml:1: amount: \"many\" is not a whole number\n"
                     "assets/Prefabs/Broken.xml:4: there is no file \"Prefabs/Nowhere\"\n"
                     "assets/Prefabs/Broken.xml:2: font: \"big\" is not a size, and \"bold\" or nothing\n"
                     "assets/Prefabs/Broken.xml:2: nothing in it is called \"colour\"\n"
                     "assets/Prefabs/Broken.xml:3: there is no <buton>\n"
                     "assets/Prefabs/Broken.xml:5: there is no style \"unheard\"\n"
                     "assets/Prefabs/Broken.xml:1: Shop needs a part called \"BuyButton\"\n"
                     "assets/Prefabs/Broken.xml:1: Shop needs a part called \"Window\"\n"
                     "assets/Prefabs/Broken.xml:1: Shop needs a part called \"goods\"\n"
                     "assets/Prefabs/Broken.xml:1: Shop needs a part called \"PriceText\"");
    }
    // The text is not closed before the canvas ends, so the file cannot be parsed at all.
    Write("Prefabs/Torn", "<canvas>\n  <text>\n</canvas>");
    EXPECT_THROW(Templates::Load("Prefabs/Torn"), std::runtime_error);
}

// A field that points to its own template, a file that includes itself, styles that build on each other.
TEST_F(TemplatesTest, WhatLeadsBackToItselfIsRefused)
{
    Write("styles", R"(<styles><style name="hen" style="egg"/><style name="egg" style="hen"/></styles>)");
    EXPECT_THROW(Open(R"(<canvas component="Shop" goods="Prefabs/Screen1"/>)"), std::runtime_error);
    // Each Open in a test takes the next number, so these names lead to the very file being
    // opened. Another Open in front would break that.
    EXPECT_THROW(Open(R"(<canvas><include file="Prefabs/Screen2"/></canvas>)"), std::runtime_error);
    EXPECT_THROW(Open(R"(<canvas style="egg"/>)"), std::runtime_error);
}

TEST_F(TemplatesTest, ScenesShareTheirFiles)
{
    Write("Scenes/Farm", R"(<scene><object name="Farm"/><object name="{season}Trees"/></scene>)");
    // The value given by "with" fills {season} in the included file, which makes the name
    // WinterTrees.
    Write("Scenes/Farm_Winter", R"(<scene><include file="Scenes/Farm" with="season=Winter"/></scene>)");
    app.stage().Load("Farm_Winter");
    Play(0.1);
    EXPECT_EQ(app.stage().ActiveSceneName(), "Farm_Winter");
    EXPECT_TRUE(Sees("Farm"));
    EXPECT_TRUE(Sees("WinterTrees"));
    // An unknown scene throws at the call, before anything is torn down, so the scene on show
    // stays.
    EXPECT_THROW(app.stage().Load("Farm_Summer"), std::runtime_error);
    Play(0.1);
    EXPECT_TRUE(Sees("WinterTrees"));
}

TEST_F(TemplatesTest, AFileNameCanHavePlaceholders)
{
    // The file name works as a pattern: Shop_12_1 fits it with amount 12 and season 1, and those
    // values replace the placeholders inside.
    Write("Prefabs/Shop_{amount}_{season}", R"(<canvas component="Shop" amount="{amount}" season="{season}">
        <button name="BuyButton"/><panel name="Window"/><panel name="goods"/><text name="PriceText"/></canvas>)");
    Write("Prefabs/Shop_9_1", "<canvas/>");
    const auto shop = Templates::Load("Prefabs/Shop_12_1")->Get<Shop>();
    EXPECT_EQ(shop->amount, 12);
    // An enum attribute also takes a number, as long as a member has it: 1 is Winter.
    EXPECT_EQ(static_cast<int>(shop->season), 1);
    EXPECT_FALSE(Templates::Load("Prefabs/Shop_9_1")->Get<Shop>());  // the file with exactly this name is preferred
    EXPECT_THROW(Templates::Load("Prefabs/Shop_12_99"), std::runtime_error);  // no such season
    // One number is too few for the two placeholders, so no file fits.
    EXPECT_THROW(Templates::Load("Prefabs/Shop_12"), std::runtime_error);
}
