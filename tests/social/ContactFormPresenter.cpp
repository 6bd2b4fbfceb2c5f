/*
 * Writes letters in the contact form and checks what is refused, kept as a draft and finally sent.
 * The fixture goes from the menu through the help screens to the empty form. The tests replace the
 * server's answers to catch the body of the request and to let sending fail. With a local server
 * the form offers fewer fields, and the letter is kept instead of sent.
 */
#include "engine/ui/InputField.h"
#include "framework/state/GlobalValue.h"
#include "social/MenuTest.h"

struct ContactFormPresenterTest : MenuTest {
    ContactFormPresenterTest()
    {
        // The draft is global and outlives a test, so it would show up in the next one.
        GlobalValue::_contactDraft.clear();
        for (const char* way : {"ヘルプ・その他", "HelpButton", "お問い合わせ"}) Tap(way);
        Play(0.5);
        Photograph("before a letter");
        Tap("はい");
        Play(0.5);
    }
    void Write(const char* field, const std::string& text)
    {
        Tap(field);
        Type(text);
    }
    // Must be called where the contact button is in sight. It opens the form anew, so the text it
    // returns comes from the kept draft and not from the field that was typed into.
    std::string WrittenSoFar()
    {
        for (const char* way : {"お問い合わせ", "はい"}) {
            Play(0.5);
            Tap(way);
        }
        Play(0.5);
        return app.stage().Find("InquiryInputField")->Get<InputField>()->text;
    }
    // Expects the form to refuse the letter with this message, then closes the dialog so that the
    // form can be filled in further.
    void SendAndRead(const std::string& answer)
    {
        Tap("確認する");
        Play(0.3);
        EXPECT_TRUE(Sees(answer));
        Tap("OK");
    }
};

TEST_F(ContactFormPresenterTest, OnesOwnServerKeepsTheLetter)
{
    AppDefine::localServer = "http://127.0.0.1:4711";
    // The fixture opened the form before the address was set, so it is left and entered again to
    // be built for a local server.
    for (const char* back : {"もどる", "お問い合わせ"}) Tap(back);
    Play(0.5);
    Photograph("before a letter to oneself");
    Tap("はい");
    Tap("SortButton");
    EXPECT_FALSE(Sees("課金について"));
    Tap("バックアップについて");
    Photograph("contact form of one's own");
    EXPECT_FALSE(Sees("MailAddressInputField"));
    Write("InquiryInputField", "なめが 入る");
    Tap("確認する");
    Play(0.5);
    std::string letter;
    server.instead = [&](const HttpRequest& request) -> std::optional<HttpReply> {
        letter = *request.body;
        return HttpReply{.status = 200, .body = "{}"};
    };
    Tap("しまう");
    Play(0.5);
    Photograph("a letter is kept");
    Tap("OK");
    EXPECT_NE(letter.find("どればると:バックアップについて"), letter.npos);
    // The address is static and would change the tests that follow.
    AppDefine::localServer.clear();
}

TEST_F(ContactFormPresenterTest, TheBackKeyEndsTheTypingBeforeTheLetter)
{
    Write("InquiryInputField", "なめが");
    // The first press only ends the typing and leaves the form on top; the second one leaves the
    // form.
    for (const char* const screen : {"Canvas - 9-9-4-4", "Canvas - HelpTop"}) {
        Back();
        Play(0.5);
        EXPECT_EQ(Top(), screen);
    }
}

TEST_F(ContactFormPresenterTest, WhoeverGoesBackFindsHisLetterAgain)
{
    Write("InquiryInputField", "なめが 入る");
    Tap("もどる");
    EXPECT_EQ(WrittenSoFar(), "なめが 入る");
}

TEST_F(ContactFormPresenterTest, ALetterIsCheckedReadAgainAndSent)
{
    // At first the kind, the address and the text are all missing. Each message names just one of
    // them, so this also fixes the order of the checks.
    SendAndRead("お問い合わせの種類を\n選択してください。");
    Tap("SortButton");
    Photograph("contact form");
    Tap("ご意見・ご要望");
    Write("MailAddressInputField", "midori..a@example.jp");
    SendAndRead("メールアドレスが\n有効な形式ではありません。");
    Write("MailAddressInputField", "midori@example.jp");
    SendAndRead("お問い合わせ内容が\n入力されていません。");
    Write("InquiryInputField", "なめが \"C:\\家\" に<size=90>入る😀");
    Tap("確認する");
    Play(0.5);
    Photograph("contact question");

    int asked = 0;
    std::string letter;
    server.instead = [&](const HttpRequest& request) -> std::optional<HttpReply> {
        letter = *request.body;
        // The first attempt breaks off, the second gets status 500 and the third gets 200.
        if (++asked == 1) throw HttpError("the line broke");
        return HttpReply{.status = asked == 2 ? 500 : 200, .body = "{}"};
    };
    for (int i = 0; i < 2; ++i) {
        Tap("送信する");
        Tap("OK");  // sending has failed
        Play(1);
        // After either failure the question stays on top, so the same letter can be sent again.
        EXPECT_EQ(Top(), "Canvas - 9-9-4-5");
    }
    Tap("送信する");
    Tap("OK");
    Play(1.1);
    EXPECT_EQ(Top(), "Canvas - HelpTop");

    EXPECT_EQ(WrittenSoFar(), "");
    EXPECT_NE(GlobalValue::_contactText, "") << "the last one that was sent is known until the next";

    EXPECT_TRUE(letter.starts_with("\n{\n    \"request\": {\n        \"requester\": {\n"));
    const auto request = Json::Read(letter)->Map()->Find("request")->Map();
    EXPECT_EQ(*request->Find("subject")->Text(), "どればると:ご意見・ご要望");
    // The owner's name is put before the text. Quotes, backslash and angle brackets arrive as
    // typed, but the emoji at the end is gone.
    EXPECT_EQ(*request->Find("comment")->Map()->Find("body")->Text(),
              "ミドリ　<size=9>／オーナー様より:\nなめが \"C:\\家\" に<size=90>入る");
    EXPECT_EQ(request->Find("custom_fields")->List()->size(), 9u);
}
