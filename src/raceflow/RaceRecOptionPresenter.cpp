/*
 * Copies the two stored choices into the switches, then watches the switches and writes each
 * change back. The copying comes first, so that the watches start from the stored values.
 */
#include "raceflow/RaceRecOptionPresenter.h"

#include "engine/device/Recorder.h"
#include "framework/state/GlobalValue.h"
#include "framework/touch/ExCustomTrigger.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<RaceRecOptionPresenter> kType;
}

void RaceRecOptionPresenter::OnStart()
{
    Voice->SetActive(Recorder::Get().IsVoiceSupported());
    RecordSwitch->isOn = GlobalValue::_isRecordRace;
    VoiceSwitch->isOn = GlobalValue::_isRecordVoice;
    Watch(this, [this] { return RecordSwitch->isOn; }).Subscribe(this, [this](bool isOn) {
        GlobalValue::_isRecordRace = isOn;
        VoiceSwitch->interactable = isOn;
        // Switching the picture off takes the voice with it, and the second watch stores that;
        // switching it on leaves the voice as it was.
        VoiceSwitch->isOn &= isOn;
    });
    Watch(this, [this] { return VoiceSwitch->isOn; }).Subscribe(this, [](bool isOn) { GlobalValue::_isRecordVoice = isOn; });
    ExCustomTrigger::OnClick(OkButton).Subscribe(this, [] { LevelManager2::Instance()->ClearLastStackObject(1); });
}
