#pragma once

#include <functional>

#include "racer/WorldCamera.h"
#include "ways/MainView.h"

// The camera of both homes. A drag turns it a little; a tap on a slug zooms in on it and opens its panel.
class WorldCameraControl : public WorldCamera {
public:
    void OnStart() override;

    bool IsZoom() const override { return _isZoom; }
    void SwitchMoveCamera() override;
    void ZoomOut() override;
    void ZoomIn(const Row<UserRacerEntity>& targetRacer) { ZoomIn(targetRacer, MainView::CreateZoomUI); }
    void ZoomInTutorial(const Row<UserRacerEntity>& targetRacer) override
    {
        ZoomIn(targetRacer, MainView::CreateTutorialZoomUI);
    }

private:
    void ZoomIn(const Row<UserRacerEntity>& targetRacer, Handle<Object> (*createPanel)(const Row<UserRacerEntity>&));
    void Touch(Handle<Object> slug);
    void Turn(float way);
    void FlyTo(Vector3 place, Vector3 angles, float seconds, std::function<void()> onArrival);
    void LeaveSlug();
    static void ShowAllSlugs();
    static void SetActiveHUD(bool active);

    float _fieldAngleMax = 0;
    Vector3 _initPosition{0, 0, 0}, _initRotate{0, 0, 0};
    Handle<Object> _touchedGameObject, _zoomUiGameObject;
    bool _isZoom = false;
};
