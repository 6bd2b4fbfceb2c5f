#pragma once

#include "data/RaceResultEntity.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "ways/RaceView.h"

class MasterRaceCardEntity;

// How the race has ended for the player's slug, what it has won, and the way on to the next world.
class RaceResultPresenter : public BaseViewPresenter<RaceView> {
public:
    void OnStart() override;
    void OnDestroy() override;  // stops the sounds of the crowd

private:
    void ShowPlayer() const;
    void ShowFinishers() const;
    void PlayMusic() const;

    // ---- The way on: AfterRace.cpp
    Routine OnClickNextButton();
    Routine Congratulate();
    Handle<Object> CelebrateClassUp(const Row<UserRacerEntity>& racer);
    Routine RequestReviewRoutine();
    Routine ProceedRoutine();
    Routine OnClickNextButtonAgain();

    // ---- The news for the player's friends: WinPost.cpp
    void PreparePost();
    Routine OnClickTweetButton();
    Routine TellPostFailed();

    FIELD(Handle<Object>, UserRacerInfoHeader, Slug, Prize);
    FIELD(Handle<Image>, Rider, RiderMark);
    FIELD(Handle<Text>, PlayerRaceOrderValue, PlayerRacePriceValue);
    FIELD(Handle<ScrollView>, RaceResultOrderListScrollView);
    FIELD(Handle<Button>, NextButton, TweetButton);
    FIELD(Handle<Object>, TweetButtonBlock, RequestReviewGameObject);
    FIELD(Handle<Button>, RequestReviewYesButton, RequestReviewNoButton);

    Row<RaceResultEntity> _player;
    Row<MasterRaceCardEntity> _raceCard;
};

// One finisher.
class RaceResultOrderListNodePresenter : public BasePresenter {
public:
    void Show(const Row<RaceResultEntity>& finisher) const;

private:
    FIELD(Handle<Text>, OrderValue, RaceOrderValue, NameValue, TimeValue);
    FIELD(Handle<Image>, IconValue);
    FIELD(Handle<Object>, PlayerPlateValue);
    FIELD(Color, PlayerColor, PlayerNameColor);  // of the words on the player's plate
};
