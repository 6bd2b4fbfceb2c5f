/*
 * Ties the option switches to saved settings and offers the device's services where they exist.
 * The switches share the same steps: the saved value is loaded, and a later change is stored,
 * applied by the function in its table row, and answered with a sound. Whether a service exists is
 * checked when the screen is created.
 */
#include "social/MenuOptionPresenter.h"

#include "engine/device/Device.h"
#include "engine/device/GameServices.h"
#include "engine/device/Notifications.h"
#include "engine/device/Recorder.h"
#include "engine/device/Reports.h"
#include "framework/AudioManager2.h"
#include "framework/DrevaltLocalNotification.h"
#include "framework/GameConstants.h"
#include "framework/touch/ExCustomTrigger.h"
#include "social/SocialManager.h"
#include "store/PlayerPrefRepository.h"

namespace {
const ComponentType<MenuOptionPresenter> kType;

void SetNotification(bool isOn) { OfferWall::Get().SetPush(isOn); }
void SetApMax(bool isOn) { DrevaltLocalNotification::Instance()->SetNotificationsEnabled(isOn); }

void SetBgm(bool isOn)
{
    const auto audio = AudioManager2::Instance();
    // Music that is already playing is left alone, so switching on does not resume it a second
    // time.
    if (!isOn) audio->StopBGM();
    else if (!audio->IsBGMPlaying()) audio->ResumeBGM();
}

void SetSe(bool isOn)
{
    // Switching on needs no action here, as effects that were stopped are not played again.
    if (!isOn) AudioManager2::Instance()->StopAllSE();
}
}

void MenuOptionPresenter::OnCreate()
{
    OfferSwitches();
    OfferServices();
}

void MenuOptionPresenter::OfferSwitches()
{
    const struct { Handle<Toggle> option; const char* key; void (*apply)(bool isOn); } options[] = {
        {NotificationButton, GameConstants::OPTION_NOTIFICATION, SetNotification},
        {ApMaxButton, GameConstants::OPTION_APMAX, SetApMax},
        {BgmButton, GameConstants::OPTION_BGM, SetBgm},
        {SeButton, GameConstants::OPTION_SE, SetSe},
    };
    for (const auto& [option, key, apply] : options) {
        // An option that was never saved counts as on. The value is set before Watch begins, so
        // that it is the first one seen.
        option->isOn = PlayerPrefRepository::GetBool(key).value_or(true);
        // Skip(1) drops that first value. Without it, opening the screen would save and apply the
        // four options and play the sound for each.
        Watch(this, [option] { return option->isOn; }).Skip(1).Subscribe(this, [key, apply](bool isOn) {
            PlayerPrefRepository::SetValue(key, isOn, "");
            PlayerPrefRepository::Get()->SaveSync();
            apply(isOn);
            AudioManager2::Instance()->PlaySE("se_16");  // also shows that sounds are on again
        });
    }
    NotificationGroup->SetActive(Notifications::Get().IsAvailable());
    ExCustomTrigger::OnClick(SettingButton).Subscribe(this, [] { Device::Get().OpenNotificationSettings(); });
}

void MenuOptionPresenter::OfferServices()
{
    RecorderButton->Host()->SetActive(Recorder::Get().IsSupported());
    ExCustomTrigger::OnClick(RecorderButton).Subscribe(this, [] { Recorder::Get().ShowView(); });

    const bool hasGameServices = GameServices::Get().IsAvailable();
    GameServicesButton->Host()->SetActive(hasGameServices);
    // Without game services there is neither a click nor a sign-in state to follow.
    if (!hasGameServices) return;
    ExCustomTrigger::OnClick(GameServicesButton).Subscribe(this, SocialManager::ShowView);
    // Here the first value counts too: if the player is signed out when the screen opens,
    // SetLogOut(true) is called without waiting for a change.
    Watch(this, [] { return GameServices::Get().IsSignedIn(); }).Subscribe(this, [](bool isSignedIn) {
        SocialSettings::SetLogOut(!isSignedIn);
    });
}
