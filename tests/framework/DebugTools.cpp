/*
 * Checks which events open the error window, by replacing the window factory with one that records
 * each message.
 */
#include "framework/DebugTools.h"

#include "support/AppTest.h"

struct DebugToolsTest : AppTest {
    DebugToolsTest()
    {
        DebugManager::CreateErrorWindow = [this](const std::string& message) {
            shown.push_back(message);
            return Object::Make("window");
        };
    }
    // The factory captures this fixture and is static, so it must not outlive it.
    ~DebugToolsTest() override { DebugManager::CreateErrorWindow = nullptr; }
    std::vector<std::string> shown;
};

TEST_F(DebugToolsTest, AWindowShowsErrorsAndSlowScenes)
{
    DebugManager::LogHandler(Log::Level::Warning, "hm");
    DebugManager::LogHandler(Log::Level::Error, "oh");
    EXPECT_EQ(shown, std::vector<std::string>{"oh"});

    DebugManager::DebugLoadAssetLoopCheck(app.stage().Load("World_Kuji_Scene"), "farm");
    // Longer than the time limit, to show that a finished load is not reported.
    Play(5);
    EXPECT_EQ(shown.size(), 1u);
    // The limit for a load that hangs lies between 3.2 and 4.2 seconds.
    DebugManager::DebugLoadAssetLoopCheck(SceneLoad(), "paddock");  // never ends
    Play(3.2);
    EXPECT_EQ(shown.size(), 1u);
    Play(1);
    ASSERT_EQ(shown.size(), 2u);
    EXPECT_EQ(shown[1], "[Debug]Scene AssetBundle Load Failed:paddock");
}
