/*
 * Stops halfway through the tutorial, tries twelve other calls, and then goes on with the next
 * step.
 */
#include "../Farm.h"
#include "Refusal.h"

namespace server {
TEST_F(Farm, WhoIsStillGuidedDoesNothingElse)
{
    phone.SignUp();
    phone.LogIn();
    phone.Post("t/s", {{"n", "ヴェルコ"}});
    phone.Post("t/p0", {{"bri", 1}});
    const int id = phone.tables["ur"].begin()->first;
    phone.Put("t/p1", {{"uri", id}, {"n", "ツユノハシリ"}});
    ASSERT_EQ(phone.code, 0);

    const std::string slug = "ur/" + std::to_string(id);
    const struct { const char* method; std::string path; } calls[] = {
        {"POST", "u/m"},        {"PUT", slug + "/n"}, {"PUT", slug + "/tr"}, {"POST", slug + "/t/19"}, {"PUT", slug + "/r"},
        {"POST", "ur/s"},       {"POST", "r/r"},      {"GET", "g/r/2"},      {"GET", "u/ib/a"},        {"GET", "u/d"},
        {"POST", "u/psi/1"},    {"POST", "b/b"},
    };
    // The bodies are empty objects, yet the code is that of the wrong step, so the step is checked
    // before the fields.
    for (const auto& [method, path] : calls) {
        phone.Ask(method, path, std::string(method) == "GET" ? "" : "{}", {});
        EXPECT_EQ(phone.code, static_cast<int>(Why::NotThisTutorialStep)) << path;
    }
    // Succeeds only if the refused calls have not moved the tutorial on.
    phone.Put("t/p2", {{"uri", id}});
    EXPECT_EQ(phone.code, 0);
}
}
