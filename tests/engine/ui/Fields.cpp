/*
 * Opens small screens from markup, sends them keys, text and mouse movements, and checks what the
 * fields, lists and scroll views make of them. Calls on input only hand over events, and Play lets
 * the frames pass in which they take effect. Some tests call the InputField itself instead, and
 * then need no frames. Expected scroll positions follow from the sizes in the markup and from the
 * speed of the hand.
 */
#include <gtest/gtest.h>

#include "engine/Input.h"
#include "engine/Stream.h"
#include "engine/Utf16.h"
#include "engine/draw/RichText.h"
#include "engine/ui/Dropdown.h"
#include "engine/ui/InputField.h"
#include "engine/ui/ScrollView.h"
#include "support/TemplateTest.h"

// Input fields, dropdown lists and scroll views.

struct FieldTest : TemplateTest {
    Input& input = app.service<Input>();
};

TEST_F(FieldTest, TypedTextPassesTheFilterAndTheLimit)
{
    const auto screen = Open(R"(<canvas>
        <input name="Name" limit="5" height="60" color="#ffffff"><text name="Text"/><text name="Placeholder">なまえ</text></input>
        <input name="Other" y="0" height="60" color="#ffffff"><text name="Text"/></input>
    </canvas>)");
    const auto field = screen->Find("Name")->Get<InputField>();
    // Returning zero drops the letter, so the x below must not reach the text.
    field->filter = [](const std::string&, int, char16_t typed) { return typed == u'x' ? u'\0' : typed; };

    // No field has the focus yet, so this text must be lost and the placeholder must stay.
    Type("nobody listens");
    EXPECT_TRUE(Sees("なまえ"));
    Tap("Name");
    Type("なxめ");
    input.Compose("ゴロ");  // not confirmed in the input method yet: shown, but not part of the text
    Play(0.1);
    EXPECT_EQ(field->text, "なめ");
    EXPECT_NE(field->Text->text.find("ゴロ"), std::string::npos);
    EXPECT_FALSE(Sees("なまえ"));

    Type("ゴロゴロウ");
    // The two letters already there leave room for three of these five. The text that was being
    // composed is gone.
    EXPECT_EQ(field->text, "なめゴロゴ");
    // Left puts the cursor before the last ゴ and Backspace takes the ロ. Home and Delete then take
    // the な, which leaves めゴゴ.
    for (const Key key : {Key::Left, Key::Backspace, Key::Home, Key::Delete}) input.PressKey(key);
    Play(0.1);
    EXPECT_EQ(field->text, "めゴゴ");
    EXPECT_TRUE(field->HasFocus());
    Tap("Other");
    EXPECT_FALSE(field->HasFocus());
    EXPECT_EQ(field->Text->text, "めゴゴ");
    // All three arrive in order: Enter ends the input after the a, so the b finds no field that
    // listens.
    input.Type("a");
    input.PressKey(Key::Enter);
    Type("b");
    EXPECT_EQ(screen->Find("Other")->Get<InputField>()->text, "a");
}

TEST_F(FieldTest, WhatLooksLikeAMarkIsSeenAsItIsTyped)
{
    const auto screen = Open(R"(<canvas><input name="Letter" height="60" color="#ffffff"><text name="Text"/></input></canvas>)");
    Tap("Letter");
    Type("<size=99999>A");
    const auto seen = ReadMarks(screen->Find("Letter")->Get<InputField>()->Text->text);
    // One entry for each letter that is seen: 12 for the mark, one for A and one for the cursor.
    // Were the mark obeyed, its letters would be missing and the size would be set.
    EXPECT_EQ(seen.size(), std::string("<size=99999>A|").size());
    EXPECT_EQ(seen.back().size, 0) << "a single letter takes a gigabyte";
}

TEST_F(FieldTest, ANameCanBeTypedWithoutAJapaneseKeyboard)
{
    const auto screen = Open(R"(<canvas><input name="Name" isKana="yes" limit="5" height="60" color="#ffffff"><text name="Text"/></input></canvas>)");
    const auto field = screen->Find("Name")->Get<InputField>();
    // The limit of 5 counts kana, not typed letters: namekujioka loses only its last syllable. In
    // namekujichi the letters ch stand after four kana for a moment, six signs in all, and must
    // still be able to become チ.
    const struct { const char* typed; const char* text; } cases[] = {
        {"Taro-", "タロー"}, {"konnyaku", "コンニャク"}, {"kinnkan", "キンカン"}, {"shippo", "シッポ"}, {"なめ", "なめ"},
        {"namekujioka", "ナメクジオ"}, {"matcha", "マッチャ"}, {"mikann-", "ミカンー"}, {"7", "7"}, {"jun'ichi", "ジュンイチ"},
        {"namekujichi", "ナメクジチ"}, {"namekusshi", "ナメクッシ"}, {"redhi-", "レディー"}, {"supatthi", "スパッティ"},
        {"kafexya", "カフェャ"}, {"kinzyo", "キンジョ"}, {"dyanpu", "ヂャンプ"},
    };
    for (const auto& [typed, text] : cases) {
        field->text = "";
        field->Focus();
        // Letter by letter, as from a keyboard, because each new letter may change what the ones
        // before it stand for.
        for (const char16_t letter : ToUtf16(typed)) field->Type(FromUtf16({&letter, 1}));
        field->Leave();
        EXPECT_EQ(field->text, text) << typed;
    }
}

TEST_F(FieldTest, WhatIsTypedFirstTakesThePlaceOfWhatWasThere)
{
    const auto screen = Open(R"(<canvas><input name="Name" height="60" color="#ffffff"><text name="Text"/></input></canvas>)");
    const auto field = screen->Find("Name")->Get<InputField>();
    const struct { std::vector<Key> keys; const char* typed; const char* text; const char* selected; } cases[] = {
        {{}, "", "なめ", "なめ"},
        {{}, "ゴ", "ゴ", ""},
        {{Key::Right}, "ゴ", "なめゴ", ""},
        {{Key::Left}, "ゴ", "ゴなめ", ""},
        {{Key::Backspace}, "", "", ""},
        {{Key::End, Key::SelectAll}, "", "なめ", "なめ"},
        {{Key::End, Key::SelectAll, Key::Delete}, "ゴ", "ゴ", ""},
    };
    for (const auto& [keys, typed, text, selected] : cases) {
        // The text must be there before Focus, which selects all of it. That is why a first letter
        // replaces everything, while an arrow key only drops the selection and leaves the cursor
        // at that end.
        field->text = "なめ";
        field->Focus();
        for (const Key key : keys) field->Press(key);
        field->Type(typed);
        EXPECT_EQ(field->text, text);
        EXPECT_EQ(field->Selected(), selected) << text;
        field->Leave();
        EXPECT_EQ(field->Selected(), "");
    }
    field->isHidden = true;
    field->Focus();
    EXPECT_EQ(field->Selected(), "") << "a password can be copied";
    field->Compose("ゴ");  // the input method replaces the selection, too
    // The last case left ゴ in the text, so an empty text shows that the selection went as soon as
    // composing began.
    EXPECT_EQ(field->text, "");
    field->Leave();  // and what is seen is not lost without the last Enter
    EXPECT_EQ(field->text, "ゴ");
}

TEST_F(FieldTest, ADropdownOpensOverAllAndKeepsItsValue)
{
    // The black panel comes later in the markup and covers the place where the list opens, from
    // 156 down. A tap on an item works only if the open list lies above it and gets the touch
    // first.
    const auto screen = Open(R"(<canvas color="#ffffff">
        <dropdown name="Sort" y="100" width="200" height="52" color="#ffffff" options="ランク, 年齢, 体重">
          <text name="Label"/>
          <panel name="List" y="56" height="52" layout="column" fits="yes" color="#ffffff" active="no">
            <panel name="Item" height="52" color="#ffffff"><text/></panel>
          </panel>
        </dropdown>
        <panel y="152" height="400" color="#000000"/>
    </canvas>)");
    const auto sort = screen->Find("Sort")->Get<Dropdown>();
    Tap("Sort");
    Tap("体重");
    Play(0.1);
    // The value is an index from zero, so the third option is 2.
    EXPECT_EQ(sort->value, 2);
    EXPECT_EQ(sort->Label->text, "体重");
    EXPECT_FALSE(Sees("年齢"));

    Tap("Sort");
    Play(0.6);
    TapAt({600, 1100});  // beside the list
    Play(0.1);
    EXPECT_FALSE(Sees("年齢"));

    int left = 0;
    // Counts each release of the back key that gets past the list. While the list is open it must
    // keep the key to itself.
    EveryFrame(screen).Where(Input::IsBackReleased).Subscribe(screen, [&] { ++left; });
    Tap("Sort");
    Back();
    EXPECT_FALSE(Sees("年齢"));
    EXPECT_EQ(left, 0) << "who closes the list has not left the screen";
    Back();
    EXPECT_EQ(left, 1);
    sort->options = {"新しい順"};
    Play(0.1);
    // With a single option left, index 2 points to nothing. The value is kept as it is, and only
    // the label becomes empty.
    EXPECT_EQ(sort->value, 2);
    EXPECT_EQ(sort->Label->text, "");
}

TEST_F(FieldTest, AListScrollsWithinItsEnds)
{
    const auto list = Open(R"(<canvas><scroll name="List" y="100" width="400" height="300" gap="10" padding="20 0">
        <each of="1 2 3 4 5"><panel name="Row{}" height="100" color="#ffffff"/></each>
    </scroll></canvas>)")->Find("List");
    const auto content = list->Find("Viewport/Content");
    Play(0.1);
    // Five rows of 100, four gaps of 10 and a padding of 20 at both ends make 580. The middle of
    // Row2 is at 20 + 100 + 10 + 50 = 180 from the top.
    EXPECT_EQ(content->Size(), Vector2(400, 580));
    EXPECT_EQ(content->Find("Row2")->Position(), Vector3(200, -180, 0));

    const auto drag = [&](float from, float to) {
        input.Press({320, from});
        Play(0.05);
        input.Move({320, to});
        // The hand rests before it lets go, so the list does not glide on and the positions below
        // are exact.
        Play(0.2);
        input.Release({320, to});
        Play(0.1);
        return content->AnchoredPosition().y;
    };
    EXPECT_EQ(drag(300, 295), 0);  // too short to count as a drag
    EXPECT_EQ(drag(300, 250), 50);
    // From 50 this drag would lead to 400, but the end is at 580 - 300 = 280.
    EXPECT_EQ(drag(350, 0), 280);
    EXPECT_EQ(drag(120, 900), 0);
    input.Wheel({320, 200}, {0, -1});
    Play(0.1);
    EXPECT_EQ(content->AnchoredPosition().y, 60);
    content->Find("Row5")->SetActive(false);
    content->Find("Row4")->SetActive(false);
    Play(0.1);
    // Three rows need 300 + 20 + 40 = 360, so 60 is now exactly the end and nothing may move.
    EXPECT_EQ(content->AnchoredPosition().y, 60);
    content->Find("Row3")->SetActive(false);
    Play(0.1);
    // Two rows need only 250, less than the 300 of the view, so the list must return to its start.
    EXPECT_EQ(content->AnchoredPosition().y, 0);
}

// Some mice report 60 movements a second, others 1,000.
TEST_F(FieldTest, AListGlidesOnAsFarWithAnyMouse)
{
    const auto list = Open(R"(<canvas><scroll name="List" width="400" height="300">
        <panel height="9000" color="#ffffff"/>
    </scroll></canvas>)")->Find("List");
    const auto content = list->Find("Viewport/Content");
    Play(0.1);
    for (const int movementsInFrame : {1, 2, 16}) {
        content->SetAnchoredPosition({0, 0});
        float place = 600;
        input.Press({320, place});
        for (int frame = 0; frame < 5; ++frame) {
            // However many movements there are, they add up to 16 in a frame, or 960 a second.
            for (int movement = 0; movement < movementsInFrame; ++movement)
                input.Move({320, place -= 16.0f / static_cast<float>(movementsInFrame)});
            Play(1.0 / 60);
        }
        // Measured alone, this single step in a frame would be a speed of 60 and end the throw too
        // early.
        input.Move({320, --place});  // the hand lifts soon after a frame has begun
        input.Release({320, place});
        Play(3);
        // Five frames of 16 drag the list by 80, and a glide covers a fifth of the speed: 80 + 960
        // / 5 = 272.
        EXPECT_NEAR(content->AnchoredPosition().y, 80 + 16 * 60 / 5, 20) << movementsInFrame << " movements in a frame";
    }

    content->SetAnchoredPosition({0, 0});
    input.Press({320, 600});  // a throw on a slow computer: all in one frame
    input.Move({320, 580});
    input.Move({320, 560});
    input.Release({320, 560});
    // One frame of a tenth of a second: 40 in that time is a speed of 400, so the list glides 80
    // beyond the 40 it was dragged.
    app.Tick(0.1);
    Play(3);
    EXPECT_NEAR(content->AnchoredPosition().y, 40 + 40 / 0.1 / 5, 20);
}

TEST_F(FieldTest, AListStaysUnderAFingerThatRestsAndTrembles)
{
    const auto list = Open(R"(<canvas><scroll name="List" width="400" height="300">
        <panel height="9000" color="#ffffff"/>
    </scroll></canvas>)")->Find("List");
    Play(0.1);
    float place = 600;
    input.Press({320, place});
    for (int frame = 0; frame < 5; ++frame) {
        input.Move({320, place -= 16});
        Play(1.0 / 60);
    }
    // The fast movements are 0.14 seconds old when the finger lifts, and one small step between
    // does not make them count again. The list stays at 80 + 1, where a throw would carry it to
    // about 270.
    Play(0.07);
    input.Move({320, --place});
    Play(0.07);
    input.Release({320, place});
    Play(3);
    EXPECT_NEAR(list->Find("Viewport/Content")->AnchoredPosition().y, 81, 10);
}
