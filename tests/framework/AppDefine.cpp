/*
 * Checks the version text and the server address that AppDefine gives for each environment.
 */
#include "framework/AppDefine.h"

#include "engine/Files.h"
#include "engine/NameOf.h"
#include "support/AppTest.h"

struct AppDefineTest : AppTest {
    ~AppDefineTest() override
    {
        // Both are static and would otherwise carry over into the next test.
        AppDefine::Environment = EnvironmentEnum::Production;
        AppDefine::localServer.clear();
    }
};

TEST_F(AppDefineTest, TheVersionHasFourDigitsOfTheBuild)
{
    EXPECT_EQ(AppDefine::GetBundleVersion(), "1.0.6721");
    EXPECT_EQ(AppDefine::GetBundleVersion("2.1"), "2.1.6721");
}

TEST_F(AppDefineTest, OnlyReviewHasServersOfItsOwn)
{
    Files::MakeFolder(Files::PersistentDataPath());
    // Only the review address comes from the settings. The other environments must use localServer
    // with the path added.
    Files::Write(Files::PersistentDataPath() + "/settings", "REQUEST_URI_REVIEW=https://review.example/api/v1/\n");
    AppDefine::localServer = "http://127.0.0.1:4711";
    int reviews = 0;
    for (std::size_t i = 0; i < MembersOf<EnvironmentEnum>().size(); ++i, AppDefine::NextEnvironment()) {
        const bool isReview = AppDefine::Environment == EnvironmentEnum::Review;
        EXPECT_EQ(AppDefine::REQUEST_URI(),
                  isReview ? "https://review.example/api/v1/" : "http://127.0.0.1:4711/api/v1/");
        reviews += isReview;
    }
    EXPECT_EQ(reviews, 1);
    // As many steps as there are environments lead back to the first one, so NextEnvironment goes
    // round in a circle.
    EXPECT_EQ(AppDefine::Environment, EnvironmentEnum::Production);
}
