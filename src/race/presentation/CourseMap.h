#pragma once

#include <string>
#include <vector>

#include "engine/ui/Graphic.h"

class MasterRaceCardEntity;

// The course of a race, seen from above, with its goal.
class CourseWay : public Graphic {
public:
    void LayOut(const MasterRaceCardEntity& card);  // CourseShapeModel must already hold the blocks of its course
    void Paint(Painter& painter, const Area& area) const override;

protected:
    Vector2 PlaceAt(Vector2 position) const;
    Vector2 OnMap(Vector2 place, const Area& area) const;
    const std::vector<Vector2>& Course() const { return _course; }  // places in the world, from the start to the goal

private:
    virtual void PaintWay(Painter& painter, const Area& area) const;

    std::string _picture;  // under which the painter caches the map: one name for each course
    std::vector<Vector2> _course;
    Vector2 _middle{0, 0}, _size{0, 0};
    bool _isClockwise = false;
};

// The same map with all racers on it.
class CourseMap : public CourseWay {
public:
    void OnStart() override;
    void Paint(Painter& painter, const Area& area) const override;
};
