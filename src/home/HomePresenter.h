#pragma once

#include "framework/BaseViewPresenter.h"
#include "home/HomeHeaderProperty.h"
#include "ways/MainView.h"

// What the farm and the training camp have in common: the header, their name, and the way to the other one.
class HomePresenter : public BaseViewPresenter<MainView> {
public:
    void OnStart() override;

protected:
    virtual Handle<Button> WayOut() const = 0;
    virtual Handle<Text> NameLabel() const = 0;
    virtual std::string HomeName() const = 0;
    virtual void Leave() const = 0;
    virtual void Extend() const = 0;  // a larger home

private:
    Routine OnClickWayOut() const;

    FIELD(::HomeHeaderProperty, HomeHeaderProperty);
    FIELD(Handle<Button>, ExtendButton);
};
