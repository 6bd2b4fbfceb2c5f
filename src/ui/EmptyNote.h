#pragma once

#include "engine/ui/ScrollView.h"

// Shows a note in place of an empty list: what it will contain, and how to get it.
class EmptyNote : public Component {
public:
    void OnFrame() override;

private:
    FIELD(Handle<ScrollView>, list);
    FIELD(Handle<Object>, Note);
};
