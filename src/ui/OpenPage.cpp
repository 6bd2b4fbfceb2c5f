#include "ui/OpenPage.h"

#include "engine/device/Device.h"
#include "framework/GameConstants.h"
#include "ui/Ask.h"
#include "ui/CommonView.h"

void OpenPage(const std::string& address)
{
    if (!HasAddress(address)) return;
    CommonView::CreateToast(GameConstants::OpensInBrowser);  // OpenAddress does not report whether it worked
    Device::Get().OpenAddress(address);
}

// The addresses for another server come from the settings, and may be missing.
bool HasAddress(const std::string& page)
{
    return page.starts_with("http") || Refuse(GameConstants::DialogMessage::PageWithoutAddress);
}
