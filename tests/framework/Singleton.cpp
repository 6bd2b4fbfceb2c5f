/*
 * Checks the life of a singleton: made on demand, kept across scenes, reduced to one when several
 * exist, and not made again once the app quits.
 */
#include "framework/Singleton.h"

#include <gtest/gtest.h>

#include "engine/App.h"

namespace {
class Sound : public Singleton<Sound> {
public:
    void OnCreate() override
    {
        // A surplus instance leaves here, so begun counts only those that stay.
        if (RemoveSecond()) return;
        ++begun;
    }
    static inline int begun = 0;
};

struct SingletonTest : testing::Test {
    // The counter is static and would otherwise carry over from the previous test.
    void SetUp() override { Sound::begun = 0; }
    App app;
};
}

TEST_F(SingletonTest, MadeOnceItOutlivesItsScene)
{
    const auto sound = Sound::Instance();
    EXPECT_EQ(sound->Host()->Name(), "Sound");
    app.stage().Load("World_Kuji_Scene");
    app.Tick(0.1);
    EXPECT_EQ(Sound::Instance(), sound);
    sound->Host()->DestroyNow();
    // With the first destroyed, asking again makes a second, hence the count of 2.
    EXPECT_TRUE(Sound::Instance());
    EXPECT_EQ(Sound::begun, 2);
}

TEST_F(SingletonTest, ASecondOneLeavesItsObjectAtOnce)
{
    const auto first = Object::Make("first")->Add<Sound>();
    const auto object = Object::Make("second");
    // Only the surplus component goes; its object stays usable.
    EXPECT_FALSE(object->Add<Sound>());
    EXPECT_TRUE(object);
    EXPECT_EQ(Sound::Instance(), first);
    EXPECT_EQ(Sound::begun, 1);
}

TEST_F(SingletonTest, OfSeveralInTheScenesTheFirstStays)
{
    struct Fade : Singleton<Fade> {
        void OnCreate() override {}  // does not call RemoveSecond
    };
    std::vector<Handle<Object>> objects;
    for (const char* name : {"one", "two", "three"}) {
        objects.push_back(Object::Make(name));
        objects.back()->Add<Fade>();
    }
    // Without RemoveSecond, Instance() has to settle it: the first stays and the objects of the
    // others are destroyed whole.
    EXPECT_EQ(Fade::Instance()->Host(), objects[0]);
    EXPECT_FALSE(objects[1]);
    EXPECT_FALSE(objects[2]);
}

TEST_F(SingletonTest, NoneIsBornWhileTheGameEnds)
{
    const auto sound = Sound::Instance();
    app.Quit();
    // Quitting still hands out the living instance; it only prevents a new one.
    EXPECT_EQ(Sound::Instance(), sound);
    sound->Host()->DestroyNow();
    EXPECT_FALSE(Sound::Instance());
}
