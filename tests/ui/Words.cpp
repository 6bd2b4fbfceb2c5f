/*
 * Holds the advisor's messages against what they depend on: the size of the window, the numbering
 * of placeholders, the pictures of faces and the ids quoted in the sources and master data. The
 * tests need no running game and share no state. They read the messages through
 * MessageDataReading, except the test for double ids, which goes through the lines of the CSV
 * itself, because a container keyed by id can't show that an id came twice.
 */
#include <gtest/gtest.h>

#include <filesystem>
#include <regex>
#include <set>
#include <sstream>

#include "engine/Files.h"
#include "engine/draw/Painter.h"
#include "framework/text/MessageDataReading.h"
#include "shared/Numbers.h"

// Checks that each message fits into the advisor's window, even with the longest name in it.
TEST(Words, EveryPageFitsIntoTheWindow)
{
    using namespace GameConstants::Value;
    // Widths are measured at text size 1, so they come out in multiples of the letter size and
    // compare directly with a number of full-width letters.
    constexpr int kLines = 3, kLetters = 18;
    std::string longest;
    for (int i = 0; i < std::max(MaxSlugNameLength, MaxOwnerNameLength); ++i) longest += "ナ";
    const auto widthOf = [](const std::string& line) { return MeasureText(line, {.size = 1}).x; };
    for (const auto& [id, message] : MessageDataReading::ReadCommentaryMessageData()) {
        for (std::string page : {message.message0, message.message1}) {
            // Has to run before the general replacement below, which would put a name where a
            // number belongs: "{0}匹" becomes "12匹". The counters are alternatives in a group, not
            // a character class, because the regex works on bytes and each of them takes several.
            page = std::regex_replace(page, std::regex("\\{[0-9]\\}(匹|枠|番)"), "12$1");
            page = std::regex_replace(page, std::regex("\\{[0-9]\\}"), longest);
            page = std::regex_replace(std::regex_replace(page, std::regex("<br>"), "\n"), std::regex("</?e>"), "");
            std::istringstream lines(page);
            int count = 0;
            // A <br> at the end of a page adds no line here, but two in a row count as an empty
            // line between them.
            for (std::string line; std::getline(lines, line); ++count)
                EXPECT_LE(widthOf(line), kLetters) << id << ": " << line;
            EXPECT_LE(count, kLines) << id;
        }
    }
}

// A page gets as many texts as it has placeholders. So {1} without {0} would not be replaced.
TEST(Words, PlacesAreCountedFromTheFirst)
{
    for (const auto& [id, message] : MessageDataReading::ReadCommentaryMessageData())
        for (const std::string& page : {message.message0, message.message1})
            for (char place = '1'; place <= '9'; ++place) {
                const auto mark = [](char number) { return std::string("{") + number + "}"; };
                // Each mark asks for the one before it, so the numbers must run from {0} without a
                // gap: with {0} and {2} the check fails at '2'.
                if (page.find(mark(place)) != page.npos)
                    EXPECT_NE(page.find(mark(static_cast<char>(place - 1))), page.npos) << id << ": " << page;
            }
}

// The game would use only the last of two messages with the same id.
TEST(Words, EachHasAnIdOfItsOwn)
{
    std::istringstream lines(Files::ReadText(Files::AssetsPath() + "/Words/CommentaryMessage.csv"));
    std::set<std::string> ids;
    for (std::string line; std::getline(lines, line);)
        EXPECT_TRUE(ids.insert(line.substr(0, line.find(','))).second) << line;
}

// Not every speaker has a picture for each face.
TEST(Words, WhoeverSpeaksHasTheFaceForIt)
{
    constexpr int kFarmer = 1, kInHat = 10001;
    for (const auto& [id, message] : MessageDataReading::ReadCommentaryMessageData()) {
        const int who = message.commentatorId == kFarmer ? kInHat : message.commentatorId;
        const std::string face = std::to_string(who) + "_" + std::to_string(message.faceId) + ".svg";
        EXPECT_TRUE(Files::Exists(Files::AssetsPath() + "/Pictures/people/" + face)) << id << ": " << face;
    }
}

// Else the player would read "NOT EXIST ID".
TEST(Words, WhateverIsToBeSaidIsWritten)
{
    const auto messages = MessageDataReading::ReadCommentaryMessageData();
    // Any eight digits between quotes count as a message id, so other data written that way in
    // these folders would fail the test.
    const std::regex id("\"([0-9]{8})\"");
    for (const char* const folder : {"/../src", "/master"}) {
        for (const auto& file : std::filesystem::recursive_directory_iterator(Files::AssetsPath() + folder)) {
            if (!file.is_regular_file()) continue;
            const std::string text = Files::ReadText(file.path());
            for (std::sregex_iterator found(text.begin(), text.end(), id), end; found != end; ++found)
                EXPECT_TRUE(messages.contains(found->str(1))) << found->str(1) << " in " << file.path().filename();
        }
    }
}
