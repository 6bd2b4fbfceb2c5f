/*
 * Prepares tests with a main camera whose zoom is a plain flag and whose moves are only counted,
 * so that tests can set the one and read the other.
 */
#pragma once

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/space/Camera.h"
#include "framework/state/GlobalValue.h"
#include "racer/WorldCamera.h"
#include "support/GameTest.h"

// For tests in which the camera has zoomed in on slug 17.
struct ZoomTest : GameTest {
    struct ZoomCamera : WorldCamera {
        bool IsZoom() const override { return isZoom; }
        // Only counts, so the camera itself stays where it is.
        void SwitchMoveCamera() override { ++moves; }
        void ZoomOut() override { isZoom = false; }
        void ZoomInTutorial(const Row<UserRacerEntity>&) override { isZoom = true; }
        bool isZoom = true;
        int moves = 0;
    };

    ZoomTest()
    {
        const auto object = Object::Make("Camera");
        object->SetTag("MainCamera");
        object->Add<Camera>();
        camera = object->Add<ZoomCamera>();
        GlobalValue::selectedRacerId = 17;
        Play(0.1);
    }
    // The selection is global and would otherwise reach the next test.
    ~ZoomTest() override { GlobalValue::selectedRacerId = 0; }

    Handle<ZoomCamera> camera;
};
