/*
 * Checks how cameras turn places into points on the screen and back, which box a touch hits, and
 * which cameras see an object. The touch tests project a known place with WorldToScreen, send a
 * ray back through that point and ask BoxCollider::FindNearest what it meets, so both directions
 * must agree. Places and sizes are chosen so that the expected numbers can be worked out by hand.
 */
#include "engine/space/Camera.h"

#include <gmock/gmock.h>

#include "engine/App.h"
#include "engine/space/BoxCollider.h"
#include "engine/space/Renderer.h"

namespace {
struct CameraTest : testing::Test {
    Handle<Camera> MakeCamera(const std::string& name, Vector3 place)
    {
        const auto object = Object::Make(name);
        object->SetPosition(place);
        return object->Add<Camera>();
    }
    static void ExpectNear(Vector3 place, Vector3 expected)
    {
        for (int axis = 0; axis < 3; ++axis) EXPECT_NEAR(place[axis], expected[axis], 1e-3) << "axis " << axis;
    }
    // gtest builds a new fixture for each test, so each one has an App of its own. It outlives the
    // handles in the test's body.
    App app;
};
}

TEST_F(CameraTest, ProjectsThereAndBack)
{
    const auto camera = MakeCamera("Camera", {0, 2, -4});
    camera->fieldOfView = 90;
    ExpectNear(camera->WorldToViewport({0, 2, 0}), {0.5f, 0.5f, 4});
    // With a view of 90 degrees, half the height seen at distance 4 is 4 * tan 45 = 4. So y = 2 +
    // 4 is the upper edge, and the third number is the distance before the camera.
    ExpectNear(camera->WorldToViewport({0, 6, 0}), {0.5f, 1, 4});
    ExpectNear(camera->WorldToScreen({4 * 640 / 1136.0f, 2, 0}), {640, 568, 4});

    camera->Host()->SetEulerAngles({13, 40, 0});  // looks down and to the right
    // The camera has turned down and to the right, so the place that was in the middle now appears
    // above it and to the left.
    EXPECT_GT(camera->WorldToViewport({0, 2, 0}).y, 0.5f);
    EXPECT_LT(camera->WorldToViewport({0, 2, 0}).x, 0.5f);
    for (const bool isOrthographic : {false, true}) {
        camera->isOrthographic = isOrthographic;
        ExpectNear(camera->ViewportToWorld(camera->WorldToViewport({1, 2, 3})), {1, 2, 3});
    }
}

TEST_F(CameraTest, ATouchHitsTheNearestBoxThatIsOn)
{
    const auto camera = MakeCamera("Camera", {0, 0, -10});
    camera->Host()->SetTag("MainCamera");
    const auto world = Object::Make("world");
    world->SetScale({2, 2, 2});
    const auto slug = [&](const char* name, Vector3 place) {
        const auto object = Object::Make(name, world);
        object->SetPosition(place);
        object->Add<BoxCollider>();
        return object;
    };
    // The parent's scale doubles these places: front is at z = 2, back at z = 6 and side at x = 6.
    const auto back = slug("back", {0, 0, 3}), front = slug("front", {0, 0, 1}), side = slug("side", {3, 0, 1});
    side->SetEulerAngles({0, 45, 0});

    const auto touched = [&](Vector3 place) {
        const Vector3 screen = camera->WorldToScreen(place);
        return BoxCollider::FindNearest(Camera::Main()->RayFromScreen({screen.x, screen.y}));
    };
    EXPECT_EQ(touched({0, 0, 2}), front);
    EXPECT_EQ(touched({7.3f, 0, 2}), side);  // its corner
    EXPECT_EQ(touched({4, 0, 2}), nullptr);
    // Only the collider goes off, not the object, and the ray must then reach the box behind.
    front->Get<BoxCollider>()->SetEnabled(false);
    EXPECT_EQ(touched({0, 0, 2}), back);
    // This has to come last, because touched needs a main camera.
    camera->SetEnabled(false);
    EXPECT_EQ(Camera::Main(), nullptr);
}

// Figures are drawn upright on the screen. Seen from above, their heads are far outside a box on the ground.
TEST_F(CameraTest, WhatFacesTheCameraIsTouchedWhereItIsSeen)
{
    const auto camera = MakeCamera("Camera", {0, 20, -10});
    camera->Host()->SetTag("MainCamera");
    camera->Host()->SetEulerAngles({65, 0, 0});
    const auto slug = Object::Make("slug");
    slug->SetScale({2, 2, 2});
    const auto body = slug->Add<BoxCollider>();
    const auto touched = [&](float height) {
        const Vector3 screen = camera->WorldToScreen(camera->Host()->Up() * height);
        return BoxCollider::FindNearest(camera->RayFromScreen({screen.x, screen.y}));
    };
    body->size = {1, 2, 0};
    // The box is upright and reaches to y = 2, half of its size 2 times the scale 2. The ray
    // through a place 1.9 along the camera's up direction crosses the plane of the box at a height
    // of about 3.6, so it passes over the top.
    EXPECT_EQ(touched(1.9f), nullptr);
    body->facesCamera = true;
    // Now the height of the box lies along the camera's up direction, so its edge at 2 parts 1.9
    // from 2.1.
    EXPECT_EQ(touched(1.9f), slug);
    EXPECT_EQ(touched(2.1f), nullptr);
}

// A slug is low at its back, where others can be seen behind it.
TEST_F(CameraTest, ATouchGoesThroughAnEmptyCorner)
{
    const auto camera = MakeCamera("Camera", {0, 0, -10});
    const auto back = Object::Make("back"), front = Object::Make("front");
    back->SetPosition({0, 0, 1});
    for (const auto& slug : {front, back}) slug->Add<BoxCollider>()->size = {2, 2, 0};
    const auto touched = [&](float x, float y) {
        const Vector3 screen = camera->WorldToScreen({x, y, 0});
        return BoxCollider::FindNearest(camera->RayFromScreen({screen.x, screen.y}));
    };
    for (const float headSide : {1.0f, -1.0f}) {
        // The sign of x chooses the empty upper corner: a positive one empties the left, a
        // negative one the right. The lower half and the other upper corner must still stop the
        // touch.
        front->Get<BoxCollider>()->hollow = {1.2f * headSide, 1.2f};
        EXPECT_EQ(touched(-0.5f * headSide, 0.5f), back);
        EXPECT_EQ(touched(-0.5f * headSide, -0.5f), front);
        EXPECT_EQ(touched(0.5f * headSide, 0.5f), front);
    }
}

TEST_F(CameraTest, CamerasSeeWhatLiesBeforeThemInTheOrderOfTheirDepth)
{
    const auto board = Object::Make("board");
    board->SetPosition({0, 0, 10});
    board->SetScale({4, 2, 1});
    const auto renderer = board->Add<Renderer>();
    ExpectNear(renderer->WorldBounds().center, {0, 0, 10});
    ExpectNear(renderer->WorldBounds().size, {4, 2, 1});

    // Made out of order on purpose: the list must follow depth, not the order of making. The
    // camera called near keeps the default depth, which has to lie between -1 and 10.
    MakeCamera("late", {0, 0, 0})->depth = 10;
    MakeCamera("early", {0, 0, 0})->depth = -1;
    MakeCamera("away", {0, 0, 0})->Host()->TurnTo({0, 0, -1});
    // The board reaches from z = 9.5 to 10.5, so a part of it still lies before this camera
    // although its centre is behind.
    MakeCamera("near", {0, 0, 10.4f});  // inside the board
    MakeCamera("off", {0, 0, 0})->SetEnabled(false);
    std::vector<std::string> seen;
    for (const auto& camera : Camera::Shown())
        if (camera->Sees(renderer->WorldBounds())) seen.push_back(camera->Host()->Name());
    EXPECT_THAT(seen, testing::ElementsAre("early", "near", "late"));
}

TEST_F(CameraTest, TurnsToAPlaceAlsoBelowATurnedParent)
{
    const auto rig = Object::Make("rig"), eye = Object::Make("eye", rig);
    rig->SetEulerAngles({0, 90, 0});
    eye->TurnTo({0, -1, 1});
    // The parent is turned by 90 degrees, yet the world angles show none of it: TurnTo must make
    // up for the parent's turn.
    ExpectNear(eye->WorldEulerAngles(), {45, 0, 0});
    ExpectNear(eye->Forward(), {0, -0.7071f, 0.7071f});
    eye->TurnTo({1, 0, 0}, 0.5f);
    // Half of the turn: the direction must have something of the new x and still something of the
    // old z.
    EXPECT_GT(eye->Forward().x, 0.3f);
    EXPECT_GT(eye->Forward().z, 0.3f);
}
