/*
 * Checks that Content::Page serves files below a given folder with their type, and answers 404 for
 * a folder, a missing file or a way out.
 */
#include "Content.h"

#include <gtest/gtest.h>

namespace server {
TEST(Content, PagesComeFromTheirFolderOnly)
{
    const std::string folder = ASSETS "/web/";
    EXPECT_NE(Content::Page(folder, "s/common/eula.html").body.find("利用規約"), std::string::npos);
    EXPECT_EQ(Content::Page(folder, "style.css").type, "text/css; charset=utf-8");
    EXPECT_EQ(Content::Page(folder, "").body, Content::Page(folder, "index.html").body);
    // The last path leaves the folder and comes back to a page that exists, so its 404 is due to
    // the climb alone.
    for (const char* const path : {"s/common", "nothing.html", "../README.md", "s/../../web/s/common/eula.html"})
        EXPECT_EQ(Content::Page(folder, path).status, 404) << path;
}
}
