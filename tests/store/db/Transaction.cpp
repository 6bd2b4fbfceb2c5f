/*
 * Wraps a request in marks and saves, and follows what reaches the disk and the subscribers at
 * each point. Background jobs run when a test calls Step or RunAll, and their results arrive with
 * the next Frame, so the tests alternate the two: write the marks, send the request, save the
 * rows, then tell the subscribers. The diary records what subscribers hear, and the files in the
 * __DB__ folder show how far the transaction got.
 */
#include "store/db/Transaction.h"

#include "engine/Workers.h"
#include "store/PlayerPrefRepository.h"
#include "store/StoreTest.h"

using namespace Velko::DB;

namespace {
class BattleEntity : public Velko::DB::BaseEntity {
public:
    int Id() const override { return id; }
    FIELD(int, id);
    FIELD(std::string, n);
};
class BattleModel : public BaseRepository<BattleEntity, BattleModel> {};

class MemberEntity : public BattleEntity {};
class MemberModel : public BaseRepository<MemberEntity, MemberModel> {};

constexpr const char* kPreferences = "cb6787d521391e492bc44399cacf1813ac44da65";

struct TransactionTest : StoreTest {
    App app;
    // The app owns the workers, so app has to stay declared above this reference, which is bound
    // while the fixture is built.
    ManualWorkers& workers = static_cast<ManualWorkers&>(app.Use<Workers>(std::make_unique<ManualWorkers>()));
    Living screen;
    Subject<> request;
    int requests = 0;
    std::string diary;

    Stream<Unit> Execute()
    {
        // The count rises on connecting, not when the stream is made, so it tells how often the
        // request was really sent.
        const auto counted = Stream<Unit>([this](const std::shared_ptr<Receiver<Unit>>& to) {
            ++requests;
            request.Connect(to);
        });
        return Transaction::Execute({BattleModel::Get(), MemberModel::Get()}, counted);
    }
    void Listen(const Stream<Unit>& stream)
    {
        stream.Subscribe(&screen, [this] { diary += "done "; }, [this](std::exception_ptr) { diary += "failed "; },
                         [this] { diary += "end "; });
    }
    void Frame() { app.Tick(0.1); }
    int Saved() { return static_cast<int>(Files::List(home + "/__DB__").size()); }
};
}

TEST_F(TransactionTest, SavesAroundTheRequest)
{
    const auto transaction = Execute();
    std::string marks;
    for (const auto& row : PlayerPrefRepository::FindAll()) marks += row->Key() + "=" + row->Value() + " ";
    EXPECT_EQ(marks, "BattleEntity=0 MemberEntity=0 ");
    EXPECT_FALSE(workers.Step());

    Listen(transaction);
    Listen(transaction);
    // Two subscribers wait, but the request is held back until the marks are on disk.
    EXPECT_EQ(requests, 0);
    workers.RunAll();
    EXPECT_EQ(Files::List(home + "/__DB__"), std::vector<std::string>{kPreferences});
    Frame();
    EXPECT_EQ(requests, 1);
    EXPECT_TRUE(Transaction::IsInProgress<BattleEntity>());

    BattleModel::UpdateById(ValueMap{{"id", 5}, {"n", "夏"}});
    request.Next();
    request.End();
    // Two jobs write the two tables, which makes three files with the preferences. The marks
    // change in a further round, so the next frame still leaves the diary empty.
    EXPECT_TRUE(workers.Step());
    EXPECT_TRUE(workers.Step());
    EXPECT_FALSE(workers.Step());
    EXPECT_EQ(Saved(), 3);
    Frame();
    EXPECT_EQ(diary, "");
    workers.RunAll();
    EXPECT_EQ(diary, "");  // subscribers are called on the main thread only
    Frame();
    EXPECT_EQ(diary, "done done end end ");
    // A late subscriber gets the kept result at once, without a frame or a second request.
    Listen(transaction);
    EXPECT_EQ(diary, "done done end end done end ");
    EXPECT_EQ(requests, 1);

    CacheManager::ClearAllCacheClass();
    BattleModel::Get()->LoadSync();
    EXPECT_EQ(BattleModel::First()->n, "夏");
    PlayerPrefRepository::Get()->LoadSync();
    EXPECT_FALSE(Transaction::IsInProgress<BattleEntity>()) << "each start would fetch it again";
    EXPECT_EQ(PlayerPrefRepository::Count(), 5);  // two marks, and one for each file that was written
}

TEST_F(TransactionTest, EndsAtTheFirstFailure)
{
    const auto refused = Execute();
    Listen(refused);
    workers.RunAll();
    Frame();
    request.Fail(std::make_exception_ptr(std::runtime_error("refused")));
    EXPECT_EQ(std::exchange(diary, ""), "failed ");
    EXPECT_FALSE(workers.Step());
    EXPECT_EQ(Saved(), 1);

    // The old subject has already failed, so the second run needs a new one.
    request = Subject<>();
    Listen(Execute());
    workers.RunAll();
    Frame();
    // A plain file in place of the folder makes the save fail although the request succeeds.
    Files::DeleteFolder(home + "/__DB__");
    Files::Write(home + "/__DB__", "not a folder");
    request.Next();
    workers.RunAll();
    Frame();
    EXPECT_EQ(diary, "failed ");
    EXPECT_FALSE(workers.Step());
}

TEST_F(TransactionTest, ARequestWithoutAnswerSavesNothing)
{
    Listen(Execute());
    workers.RunAll();
    Frame();
    // End without Next means there is no answer to save: the count stays at 1, the preferences
    // file.
    request.End();
    Frame();
    EXPECT_EQ(diary, "end ");
    EXPECT_EQ(Saved(), 1);
}
