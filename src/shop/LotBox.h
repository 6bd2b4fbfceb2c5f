#pragma once

#include "engine/Component.h"

// The box of lots on the counter. It moves as its animator's state says, whose name is a movement and a number: it
// hops, somebody looks out of it, light falls out. In the end a lot flies towards the player.
class LotBox : public Component {
public:
    void OnCreate() override;
    void OnFrame() override;

private:
    FIELD(Handle<Object>, Body, Visitor, Pupils, Ticket, Light);  // the light is that of the world

    Vector2 _visitor{0, 0}, _ticket{0, 0};  // their places in the box
};
