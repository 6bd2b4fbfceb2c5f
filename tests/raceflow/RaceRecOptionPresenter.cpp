/*
 * Tests the switches for recording a race and its sound. Each tap is followed by a look at the two
 * global flags, which must never ask for a voice without a picture.
 */
#include "raceflow/RaceRecOptionPresenter.h"

#include "engine/device/Recorder.h"
#include "raceflow/RaceEntryTest.h"
#include "ways/RaceView.h"

struct RaceRecOptionPresenterTest : RaceEntryTest {
    struct Camera : Recorder {
        bool IsSupported() const override { return true; }
        bool IsVoiceSupported() const override { return true; }
    };
};

TEST_F(RaceRecOptionPresenterTest, ThereIsNoVoiceWithoutAPicture)
{
    // The flags are global and could keep values from another test.
    GlobalValue::_isRecordRace = GlobalValue::_isRecordVoice = false;
    app.Use<Recorder>(std::make_unique<Camera>());
    RaceView::CreateRecUI();
    // Voice alone is refused, and switching the picture off takes the voice with it.
    const struct { const char* tapped; bool isRecorded, hasVoice; } steps[] = {
        {"VoiceSwitch", false, false}, {"RecordSwitch", true, false}, {"VoiceSwitch", true, true}, {"RecordSwitch", false, false}};
    for (const auto& [tapped, isRecorded, hasVoice] : steps) {
        Tap(tapped);
        Play(0.1);
        EXPECT_EQ(GlobalValue::_isRecordRace, isRecorded) << tapped;
        EXPECT_EQ(GlobalValue::_isRecordVoice, hasVoice) << tapped;
    }
    Tap("OK");
}
