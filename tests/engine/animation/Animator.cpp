/*
 * Writes animator tables as XML into the assets, plays them on an object and checks which states,
 * behaviours and events they lead to. Callbacks leave words in one shared diary, and its text
 * shows both their number and their order. Broken tables are only loaded, to compare the error
 * text. The last test needs no table: it tweens a skeleton's slot and plays a movement that is set
 * up in code.
 */
#include "engine/animation/Animator.h"

#include "engine/animation/Skeleton.h"
#include "engine/animation/TweenAnimation.h"
#include "support/TemplateTest.h"

namespace {
std::string diary;
// Empties the diary as it returns it, so each check sees only what came after the check before.
std::string Read() { return std::exchange(diary, ""); }

class Mood : public AnimatorBehaviour {
public:
    void OnMachineEnter(Animator& animator) override
    {
        diary += "in ";
        // The table's choose attribute names this number, so it must be set on entering, before
        // the machine picks its first state. 2 is in the list of stretch; 3 is in no list and
        // leads to yawn, which has no condition.
        animator.SetInteger("RandomId", animator.GetBool("IsSleepy") ? 3 : 2);
    }
    void OnMachineExit(Animator&) override { diary += "out "; }
};
const ComponentType<Mood> kMood;

class Steps : public Component {
public:
    void Step() { diary += "step "; }
    // Destroys the object at once, while its animator is still in the middle of raising events.
    void Leave() { Host()->DestroyNow(); }
};
// The strings are the names that the tables write in their call attributes.
const AnimationCall kStep{"Step", &Steps::Step}, kLeave{"Leave", &Steps::Leave};

struct AnimatorTest : TemplateTest {
    void SetUp() override
    {
        // The diary is global and would otherwise carry words over from the test before.
        diary.clear();
        Files::MakeFolder(Files::AssetsPath() + "/Animations");
    }
    // The object is made apart and placed only when its table is written and named, so the
    // animator does not start without one. The handle is taken before slug is moved away.
    Handle<Animator> Make(const std::string& table)
    {
        Write("Animations/slug", table);
        auto slug = Object::MakeApart("slug");
        slug->Add<Steps>();
        const auto animator = slug->Add<Animator>();
        animator->table = "slug";
        Object::Place(std::move(slug));
        return animator;
    }
};
}

TEST_F(AnimatorTest, ChangesStatesByTimeTriggerAndBehaviour)
{
    const auto slug = Make(R"(<animator>
        <state name="idle" seconds="0.95" then="Mood"/>
        <machine name="Mood" on="IsTouch" behaviour="Mood" choose="RandomId" then="idle">
          <state name="stretch" when="2 5" seconds="1"/>
          <state name="yawn" seconds="1"/>
        </machine>
      </animator>)");
    Play(0.5);
    EXPECT_EQ(slug->StateName(), "idle");
    EXPECT_EQ(Read(), "");
    Play(1);
    EXPECT_EQ(slug->StateName(), "stretch");
    slug->SetBool("IsSleepy", true);
    // The trigger comes while the machine is already playing stretch. It is left and entered anew,
    // which explains the second "in", and being sleepy now chooses yawn.
    slug->SetTrigger("IsTouch");
    Play(0.1);
    EXPECT_EQ(slug->StateName(), "yawn");
    EXPECT_EQ(slug->GetInteger("RandomId"), 3);
    Play(1);
    EXPECT_EQ(slug->StateName(), "idle");
    EXPECT_EQ(Read(), "in out in out ");
}

TEST_F(AnimatorTest, LeavesAMachineOnceAtItsEnd)
{
    const auto ticket = Make(R"(<animator><machine name="Ticket" behaviour="Mood">
        <state name="Kuji_1" seconds="1"/></machine></animator>)");
    // Without a then, the machine is left after 1 second and its last state stays, complete, for
    // the other 4.
    Play(5);
    EXPECT_EQ(Read(), "in out ");
    EXPECT_EQ(ticket->StateName(), "Kuji_1");
    EXPECT_EQ(ticket->Progress(), 1);
}

TEST_F(AnimatorTest, RaisesEachEventOfEachRoundAlsoInALongFrame)
{
    const auto slug = Make(R"(<animator><state name="run" seconds="0.5" then="run">
        <event at="0.5" call="Step"/> <event at="0.2" call="Step"/></state></animator>)");
    slug->speed = 0.5f;
    // At half speed this is 0.525 seconds of animation, which passes the events at 0.2 and 0.5.
    // The table lists them in the opposite order.
    Play(1.05);
    EXPECT_EQ(Read(), "step step ");
    slug->speed = 4;
    // One tick of 0.25 * 4 = 1 second leads from 0.525 to 1.525 and passes the events at 0.7, 1.0,
    // 1.2 and 1.5.
    app.Tick(0.25);
    EXPECT_EQ(Read(), "step step step step ");
}

TEST_F(AnimatorTest, AnEventMayDestroyItsOwnObject)
{
    const auto slug = Make(R"(<animator><state name="go" seconds="0.5" then="go">
        <event at="0.1" call="Leave"/> <event at="0.1" call="Step"/></state></animator>)");
    // The tick spans two rounds, but after the first event neither the second one at the same
    // moment nor the next round may follow.
    app.Tick(1);
    EXPECT_FALSE(slug);
    EXPECT_EQ(Read(), "");
}

TEST_F(AnimatorTest, ABrokenTableNamesItsLine)
{
    // The number after the file name is the line. A state without seconds that leads to itself is
    // refused, as time would not get past it.
    const struct { const char* table; const char* error; } cases[] = {
        {"<animator>\n<state name='a'>\n</animator>", "slug.xml:3: "},
        {"<animator>\n<state name='a' seconds='1' then='b'/></animator>", "slug.xml:2: no state or machine is called b"},
        {"<animator>\n\n<state name='a' then='a'/></animator>", "slug.xml:3: a takes no time"},
        {"<animator/>", "slug.xml:1: an animator without states"},
    };
    for (const auto& [table, error] : cases) {
        Write("Animations/slug", table);
        try {
            AnimatorTable::Load("slug");
            ADD_FAILURE() << table;
        } catch (const std::runtime_error& thrown) {
            EXPECT_NE(std::string(thrown.what()).find(error), std::string::npos) << thrown.what();
        }
    }
}

TEST_F(AnimatorTest, ASlotFadesAndASetUpMovementPlays)
{
    const auto slug = Object::Make("slug");
    const auto skeleton = slug->Add<Skeleton>();
    skeleton->slots = {"Nose", "Mouth"};
    EXPECT_FALSE(skeleton->FindSlot("Zekken"));
    Tween::Alpha(skeleton->FindSlot("Mouth"), 0, 0.5f);

    const auto walk = slug->Add<TweenAnimation>();
    walk->id = "Walk";
    walk->to = {3, 0, 0};
    walk->seconds = 0.5f;
    // Paused before the first tick, the movement stays at 0 for a whole second, although it would
    // need only half of one.
    TweenAnimation::Find(slug, "Walk")->Pause();
    Play(1);
    EXPECT_EQ(skeleton->FindSlot("Mouth")->color.a, 0);
    EXPECT_EQ(slug->Position().x, 0);
    walk->Play();
    Play(0.6);
    EXPECT_EQ(slug->Position().x, 3);
}
