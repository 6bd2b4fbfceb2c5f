#include "shop/HomeTest.h"

#include "data/UserInboxModel.h"

struct InboxPresenterTest : HomeTest {
    void OpenInbox(const std::string& letters)
    {
        GoHome();
        Answer("GET u/ib/l/0", R"({"uib": [)" + letters + "]}");
        Tap("MailButton");
        Play(1);
    }
    static std::string Letter(int id, int kind, int thing, int amount)
    {
        return R"({"id": )" + std::to_string(id) + R"(, "r": )" + std::to_string(kind) + R"(, "ri": )" + std::to_string(thing) +
               R"(, "qty": )" + std::to_string(amount) + R"(, "ed": true, "d": "いつもありがとうございます。", "ct": "2026-12-0)" +
               std::to_string(id) + R"( 03:00:00", "ut": "2026-12-0)" + std::to_string(id) + R"( 03:00:00"})";
    }
};

TEST_F(InboxPresenterTest, AllKinds)
{
    OpenInbox(Letter(1, 1, 7, 10) + "," + Letter(2, 2, 102, 1) + "," + Letter(3, 3, 1, 1) + "," + Letter(4, 4, 19, 1) + "," +
              Letter(5, 3, 101, 1) + "," + Letter(6, 1, 2, 12345));
    Photograph("shop/inbox");
    Answer("GET u/ib/h/l", R"({"uib": [{"id": 9, "r": 1, "ri": 7, "qty": 3, "s": 1, "ut": "2026-12-01 00:00:00"}]})");
    Tap("履歴");
    Play(1);
    Photograph("shop/history");
    BackHome();
}
