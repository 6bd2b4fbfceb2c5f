#pragma once

#include "engine/ui/ScrollView.h"

// Lies where a list begins, and speaks while nothing is in it: what will be there, and how to get it.
class EmptyNote : public Component {
public:
    void OnFrame() override;

private:
    FIELD(Handle<ScrollView>, list);
    FIELD(Handle<Object>, Note);
};
