#pragma once

#include "engine/draw/World.h"
#include "framework/enums/RacecourseEnums.h"
#include "race/course/Crowd.h"

class CourseShapeEntity;

// The racecourse of the current race, built from the blocks of CourseShapeModel, with its sky and its crowd.
class Course : public Scenery {
public:
    static Handle<Course> Find();  // null outside a race
    void OnCreate() override;
    void Paint(View& view) const override;

    bool HasBlocks() const { return !_places.empty(); }
    // The place in the world for metres run from the start line (x) and metres outward from the rail (y).
    Vector3 At(Vector2 position) const;

    bool isCheering = false;  // the crowd cheers, from the start up to the leader

    FIELD(int, placeId);
    FIELD(RacecourseWeatherEnum, weather);
    // The look of the racecourse; styles.xml has one style for each. `air` is the colour of the sky near the horizon.
    FIELD(Color, around, turf, band, path, air);
    FIELD(Sprite, sky, horizon, landmark, arch);
    FIELD(std::vector<Sprite>, trees);
    FIELD(std::string, crowd);
    FIELD(float, landmarkDegrees, shore);

private:
    // A point of the inside rail.
    struct Place { float run = 0; Vector3 rail{0, 0, 0}, outward{0, 0, 0}; bool isBand = false; };
    using Places = std::span<const Place>;

    void LayOut(const CourseShapeEntity& block, float from);
    Place PlaceIn(const CourseShapeEntity& block, float run) const;
    Places PlacesIn(const View& view) const;
    void PaintLand(View& view) const;
    void PaintGround(View& view, Places places) const;
    void PaintPuddles(View& view, Places places) const;
    void PaintHorizon(View& view) const;
    void PaintThings(View& view, Places places) const;
    void PaintStand(View& view, float run, Crowd::Section section) const;
    void PaintRail(View& view, Places places, float side) const;
    void PaintArch(View& view) const;

    bool _isClockwise = false;
    std::vector<Place> _places;  // every few metres, from before the start to behind the goal
    Place _goal;
    Crowd _crowd;
    std::vector<Figure> _trees;
    Figure _horizon, _landmark, _cloud, _bush, _flowers, _goalPost;
};
