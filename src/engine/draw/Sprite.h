#pragma once

#include <string>
#include <utility>

#include "engine/Vector.h"

// A picture, by its path without extension: below assets/Pictures, or absolute for photos and pictures from the server.
// `if (sprite)` tests whether it has a path, not whether there is such a file.
class Sprite {
public:
    Sprite() = default;
    explicit Sprite(std::string path) : _path(std::move(path)) {}

    const std::string& Path() const { return _path; }
    std::string Name() const { return _path.substr(_path.rfind('/') + 1); }
    explicit operator bool() const { return !_path.empty(); }
    friend bool operator==(const Sprite&, const Sprite&) = default;

    // The same drawing in other colours, by a style sheet: ".body { fill: #74a0e0 }".
    Sprite Styled(std::string styleSheet) const
    {
        Sprite styled = *this;
        styled._styleSheet = std::move(styleSheet);
        return styled;
    }
    const std::string& StyleSheet() const { return _styleSheet; }

    Vector2 Size() const;  // of the file; (0, 0) if there is none

private:
    std::string _path, _styleSheet;
};
