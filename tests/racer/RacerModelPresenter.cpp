/*
 * Checks the moods of a slug with their sounds, signs and faces, as well as its name label and the
 * random choice of its movements. Stand puts slug 17 on the stage, under the camera and the
 * selection that ZoomTest has set up. A test then either asks the presenter directly for a
 * movement's effect or sets RandomId on the animator of the AdultSlug child and lets frames pass.
 * The camera's zoom and the selected id decide whether a sign may appear.
 */
#include "racer/RacerModelPresenter.h"

#include "data/UserRacerSkillModel.h"
#include "engine/Templates.h"
#include "engine/animation/Skeleton.h"
#include "framework/AudioManager2.h"
#include "racer/RaceAnimBehaviours.h"
#include "racer/UserRacerGameObjectUtil.h"
#include "racer/ZoomTest.h"
#include "store/master/MasterRacerSkillModel.h"

struct RacerModelPresenterTest : ZoomTest {
    RacerModelPresenterTest()
    {
        // With month 60, a slug with bgt 50 is 10 months old and one with bgt 10 is 50 months old.
        Have<UserModel>(R"([{"id": 1, "egt": 60}])");
    }
    // The values are the rest of a JSON row that begins with the id, so they must hold at least
    // one field. The yaw turns only the AdultSlug child, not the root, and so needs a model that
    // has this child.
    Handle<RacerModelPresenter> Stand(const std::string& values, const char* model, float yaw = 0)
    {
        Have<UserRacerModel>(R"([{"id": 17, )" + values + "}]");
        const auto slug = Templates::Load(std::string("Slugs/Prefabs/") + model)->Clone();
        // The name is the slug's id, by which UserRacerGameObjectUtil finds it. It is set before
        // the first frame.
        slug->SetName("17");
        if (yaw != 0) slug->Find("AdultSlug")->SetEulerAngles({0, yaw, 0});
        Play(0.05);
        return slug->Get<RacerModelPresenter>();
    }
    // Whether that sound is played with the movement.
    bool Hears(Handle<RacerModelPresenter> slug, int movement, const char* clip)
    {
        // The same movement is tried twice, with the clip lasting 0.01 and then 60 seconds, and is
        // listened to after 0.05. Only if this very clip was played is there silence the first
        // time and sound the second. Any other sound would give the same answer both times, and so
        // false.
        const auto sound = AudioManager2::Instance();
        const auto lasts = [&](double seconds) {
            sound->AddClip(AudioClip(clip, seconds));
            // A sound left over from an earlier call would otherwise be taken for this one.
            sound->StopAllSE();
            slug->GetRaceNameEffectAndTriggerSE(movement);
            Play(0.05);
            return sound->IsSEPlaying();
        };
        return !lasts(0.01) && lasts(60);
    }
};

TEST_F(RacerModelPresenterTest, EachAgeAndCharacterHasMoodsOfItsOwn)
{
    const auto foal = Stand(R"("cli": 10, "bgt": 50, "sp": 200, "st": 199, "t": 8)", "FarmFoalSlug");
    EXPECT_TRUE(Hears(foal, 14, "se_14"));
    EXPECT_FALSE(Hears(foal, 15, "se_13"));  // one point too weak for this mood
    EXPECT_FALSE(Hears(foal, 18, "se_15"));
    EXPECT_EQ(foal->GetRaceNameEffectAndTriggerSE(18), EffectEnum::Cry);
    EXPECT_EQ(foal->GetRaceNameEffectAndTriggerSE(21), EffectEnum::None);
    // The adult gets the same id and name, so the foal has to be gone at once and not only after a
    // frame.
    foal->Host()->DestroyNow();

    const auto adult = Stand(R"("cli": 5, "bgt": 10, "cnst": 2)", "FarmAdultSlug");
    EXPECT_TRUE(Hears(adult, 3, "se_02"));
    // Movement 14 depends on age: the foal above sounded se_14, the adult sounds se_04.
    EXPECT_TRUE(Hears(adult, 14, "se_04"));
    EXPECT_FALSE(Hears(adult, 15, "se_07"));
    EXPECT_EQ(adult->GetRaceNameEffectAndTriggerSE(3), EffectEnum::Angery);
    EXPECT_EQ(adult->GetRaceNameEffectAndTriggerSE(7), EffectEnum::None);
}

TEST_F(RacerModelPresenterTest, ItsMoodIsSeenOnlyFromCloseBy)
{
    // Turned by 180 degrees, the slug shows its sign on the Flip_ part instead of the plain one.
    const auto slug = Stand(R"("cli": 5, "bgt": 10)", "FarmAdultSlug", 180);
    const auto animator = slug->Host()->Find("AdultSlug")->Get<Animator>();
    const auto shown = [&] { return slug->Host()->Find("Flip_EffectHappy")->IsActive(); };
    animator->SetInteger("RandomId", 5);
    Play(0.1);
    EXPECT_TRUE(shown());
    EXPECT_FALSE(slug->Host()->Find("EffectHappy")->IsActive());

    // The sign began up to 0.1 ago. It is still there after 1.8 more and gone after another 0.5,
    // so it lasts about two seconds.
    camera->isZoom = false;
    Play(1.8);
    EXPECT_TRUE(shown());  // an animation that was started is shown to its end
    Play(0.5);
    EXPECT_FALSE(shown());
    // A new mood set while the camera is away must not start any sign.
    animator->SetInteger("RandomId", 2);
    Play(0.1);
    EXPECT_FALSE(slug->Host()->Find("Flip_EffectJoy")->IsActive());

    camera->isZoom = true;
    animator->SetInteger("RandomId", 5);
    Play(0.1);
    EXPECT_TRUE(shown());
    // Other than zooming out, choosing another slug ends a sign that has already begun.
    GlobalValue::selectedRacerId = 18;
    Play(0.1);
    EXPECT_FALSE(shown()) << "the camera, on its way to the next slug, would pass right behind it";
}

TEST_F(RacerModelPresenterTest, TheFaceChangesWithTheMoodAndBack)
{
    const auto slug = Stand(R"("cli": 5, "bgt": 10, "mi": 3)", "FarmAdultSlug")->Host(), body = slug->Find("AdultSlug");
    const auto mouth = [&] { return body->Get<Skeleton>()->FindSlot("Mouth")->sprite.Name(); };
    // Zooms in just long enough for the mood to start, then out again so that it cannot start
    // anew. On return 0.6 has passed, and a sign of about two seconds is still hanging.
    const auto feel = [&](int movement) {
        camera->isZoom = true;
        body->Get<Animator>()->SetInteger("RandomId", movement);
        Play(0.1);
        camera->isZoom = false;
        Play(0.5);
    };
    const std::string own = mouth();
    feel(3);
    EXPECT_NE(mouth(), own) << "its sign still hangs there";
    // Interrupts mood 3 in the middle. The new mood has to restore the mouth and remove the old
    // sign, as the old one no longer reaches its end.
    feel(5);
    EXPECT_EQ(mouth(), own);
    EXPECT_FALSE(slug->Find("EffectAngery")->IsActive());
    feel(3);
    // This time mood 3 runs out undisturbed, and the mouth has to return by itself.
    Play(2);
    EXPECT_EQ(mouth(), own);
}

// The camera may pass exactly through a slug. The game once hung when this happened in a frame.
TEST_F(RacerModelPresenterTest, TheCameraMayFlyThroughASlug)
{
    const auto slug = Stand(R"("cli": 5, "bgt": 10)", "FarmAdultSlug")->Host();
    const auto name = slug->FindDescendant("RacerInfo");
    // The first distance puts the slug almost exactly at the camera's depth. The second shows that
    // the label finds its place again afterwards.
    for (const float distance : {1e-5f, 8.0f}) {
        slug->SetPosition({1, 0, distance});
        Play(2);
    }
    // The label hangs 0.6 to the right of and 1.5 above the slug, which stands at (1, 0, 8).
    const Vector2 overHead = Camera::Main()->WorldToScreen({1.6f, 1.5f, 8});
    EXPECT_NEAR(name->AnchoredPosition().x, overHead.x, 1);
    EXPECT_NEAR(name->AnchoredPosition().y, overHead.y, 1);
}

TEST_F(RacerModelPresenterTest, ATouchWakesItAndTraitsGiveItMoreToDo)
{
    std::string skills = "[";  // all skills of the game
    for (const auto& skill : MasterRacerSkillModel::Get()->FindAll()) {
        const std::string id = std::to_string(skill->Id());
        skills += R"({"id": )" + id + R"(, "uri": 17, "rsi": )" + id + "},";
    }
    // Turns the last comma into the closing bracket, which needs at least one skill in the list.
    skills.back() = ']';
    Have<UserRacerSkillModel>(skills);
    const auto slug = Stand(R"("cli": 5, "bgt": 10, "cnst": 3)", "FarmAdultSlug");
    const auto animator = slug->Host()->Find("AdultSlug")->Get<Animator>();
    std::set<int> alone, touched, asFoal;
    // The choice is random, so it is repeated until a missing value can hardly be chance. With 17
    // equally likely values, 300 rounds would miss one less than once in a million runs.
    for (int i = 0; i < 300; ++i) {
        RaceInNormalAnimBehaviour().OnMachineEnter(*animator);
        alone.insert(animator->GetInteger("RandomId"));
        RaceInTouchAnimBehaviour().OnMachineEnter(*animator);
        touched.insert(animator->GetInteger("TouchRandomId"));
        // Writes the same RandomId as the first behaviour, so that value has to be read before
        // this call.
        FoalInNormalAnimBehaviour().OnMachineEnter(*animator);
        asFoal.insert(animator->GetInteger("RandomId"));
    }
    // The skills and cnst 3 widen this choice, yet 11 to 13 stay reserved for touches.
    EXPECT_EQ(alone, std::set<int>({2, 3, 4, 5, 6, 7, 8, 9, 10, 15, 16, 17, 18, 19, 20, 21, 22}));
    EXPECT_EQ(touched, std::set<int>({11, 12, 13}));
    EXPECT_EQ(asFoal.size(), 19u) << "a foal needs no traits";
}

TEST_F(RacerModelPresenterTest, SlugsAreFoundByTheirIds)
{
    const auto slug = Stand(R"("cli": 5)", "FarmAdultSlug");
    EXPECT_EQ(UserRacerGameObjectUtil::Get("17"), slug->Host());
    // No slug has this id. The call must cope with that.
    UserRacerGameObjectUtil::Destory("1");
    UserRacerGameObjectUtil::Destory("17");
    Play(0.1);
    EXPECT_TRUE(UserRacerGameObjectUtil::Get().empty());
}
