#pragma once

// How many more slugs there are than places for them; less than 0 when some are free.
struct SlugOver {
    int broodmares, foals, racers;

    static SlugOver Count();
    explicit operator bool() const { return broodmares > 0 || foals > 0 || racers > 0; }
};
