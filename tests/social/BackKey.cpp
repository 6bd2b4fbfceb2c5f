/*
 * Walks from the farm into a screen, button by button, and then presses the back key until the
 * farm is reached again. On the way in, the test records the name of each top screen and the paths
 * of the objects visible on it. On the way out, it compares each screen with its record. The
 * fixture supplies the player, racers and friend lists that the ways need.
 */
#include "data/UserAccountModel.h"
#include "engine/ui/Canvas.h"
#include "framework/state/GlobalValue.h"
#include "net/HttpClient.h"
#include "shop/HomeTest.h"

namespace {
// The sorted paths of all visible objects.
std::vector<std::string> Shown()
{
    std::vector<std::string> all;
    // The lambda gets itself as its first parameter, because it cannot call itself by its own name
    // while its type is still being deduced.
    const auto look = [&](const auto& self, const Object& object, const std::string& path) -> void {
        const auto canvas = object.Get<Canvas>();
        // A hidden object ends the descent, so its children are left out even if they are active
        // themselves.
        if (!object.IsActive() || (canvas && !canvas->IsShown())) return;
        const std::string here = path + "/" + object.Name();
        all.push_back(here);
        for (std::size_t i = 0; i < object.ChildCount(); ++i) self(self, *object.Child(i), here);
    };
    for (const auto& root : App::Current().stage().Roots()) look(look, *root, "");
    std::ranges::sort(all);
    return all;
}

// The buttons to tap, starting at the farm. A step that begins with "=" is typed.
using Way = std::vector<std::string>;
}

struct BackKeyTest : HomeTest, testing::WithParamInterface<Way> {
    BackKeyTest()
    {
        Have<UserAccountModel>(R"([{"id": 0, "clientCode": "farm 1"}])");
        Have<UserModel>(R"([{"id": 1, "n": "a/b <size=90>&", "cn": "ドロン", "ivi": "abc123xyz", "cmf": 30}])");
        Have<UserRacerModel>(R"([{"id": 2, "n": "a/b <b> {0}", "cli": 3, "se": 1, "bgt": -20, "hi": 1, "ci1": 3, "eyi": 2},
                                 {"id": 3, "cli": 13, "hi": 1, "ri": 3, "ci1": 5, "eyi": 1}])");
        // This text closes the brace of its row, so the text before it must leave the object open.
        const std::string name = R"("on": "a/b <size=90>&", "ivi": "123456789"})";
        // One owner for each status from 1 to 3, so that none of the three lists opened below is
        // empty.
        Answer("GET f/l", R"({"fl": [{"id": 1, "ui": "u1", "fi": "f1", "fs": 1, )" + name +
                              R"(, {"id": 2, "ui": "u2", "fi": "f2", "fs": 2, )" + name +
                              R"(, {"id": 3, "ui": "u3", "fi": "f3", "fs": 3, )" + name + "]}");
        HttpClient::GetFriendListApi().Subscribe(Object::Make("title"), [](const auto&) {});
        Answer("GET f/sf/123456789", R"({"fl": {"id": 7, "ui": "u7", "fi": "f7", "fs": 0, )" + name + "}");
        GoHome();
    }
    static std::string Top()
    {
        const auto top = LevelManager2::Instance()->GetLastStackObject();
        return top ? top->Name() : "";
    }
    void Listen()
    {
        Play(1.5);
        while (CommentaryManager::Instance()->IsShowWindow()) Touch();
        Play(0.5);
    }
};

// The back key leads from each screen to the one before, which must look as it did.
TEST_P(BackKeyTest, LeadsHomeScreenByScreen)
{
    struct Place { std::string screen; std::vector<std::string> shown; };
    std::vector<Place> way{{Top(), Shown()}};
    for (const std::string& step : GetParam()) {
        if (step.starts_with("=")) Type(step.substr(1));
        else Tap(step);
        Listen();
        // A step that only raises a system window is not a place of its own. The next step without
        // such a window is recorded instead.
        if (GlobalValue::_isSystemWindowShown) continue;
        // A step that stays on the same screen, such as typing, renews the last record; only a new
        // screen adds one.
        if (Top() != way.back().screen) way.emplace_back();
        way.back() = {Top(), Shown()};
    }
    // The last screen is dropped first, since the back key leaves it. With farm, A and B recorded,
    // the key is pressed twice: the first press must show A, the second the farm.
    for (way.pop_back(); !way.empty(); way.pop_back()) {
        Back();
        Play(1.5);
        // A wrong screen ends the test, as all later comparisons would be one step off. A mere
        // difference in the objects lets it go on.
        ASSERT_EQ(Top(), way.back().screen);
        EXPECT_THAT(Shown(), testing::ContainerEq(way.back().shown)) << "on " << Top();
    }
}

INSTANTIATE_TEST_SUITE_P(, BackKeyTest, testing::Values(
    Way{"FriendButton", "friendListButton", "詳細"},
    Way{"FriendButton", "friendRequestButton", "詳細"},
    Way{"FriendButton", "friendAcceptButton", "詳細"},
    Way{"FriendButton", "friendSerachButton", "IdInputFileld", "=123456789", "SearchButton", "詳細"},
    Way{"FriendButton", "friendSerachButton", "ご近所さんの名簿"},
    Way{"MenuButton", "OwnerInfoButton", "ChangeIconButton", "詳細"},
    Way{"MenuButton", "OwnerInfoButton", "ChangeCrownNameButton"},
    Way{"MenuButton", "UserItemButton"},
    Way{"MenuButton", "RecoveryEnergyButton"},
    Way{"MenuButton", "UserSireListButton"},
    Way{"MenuButton", "OptionButton"},
    Way{"MenuButton", "BackupButton"}, Way{"MenuButton", "BackupButton", "次へ"},
    Way{"MenuButton", "HelpButton", "OptOutButton"},
    Way{"MenuButton", "HelpButton", "HelpButton", "HowToPlayButton"},
    Way{"MenuButton", "HelpButton", "HelpButton", "ContactButton", "はい", "SortButton", "ご意見・ご要望",
        "MailAddressInputField", "=a@example.jp", "InquiryInputField", "=a/b <size=90>&", "SendButton"}));
