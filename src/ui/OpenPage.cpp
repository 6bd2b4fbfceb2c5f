#include "ui/OpenPage.h"

#include "engine/device/Device.h"
#include "framework/GameConstants.h"
#include "ui/Ask.h"
#include "ui/CommonView.h"

void OpenPage(const std::string& address)
{
    if (!HasAddress(address)) return;
    CommonView::CreateToast(GameConstants::OpensInBrowser);  // nobody tells us whether there is one
    Device::Get().OpenAddress(address);
}

// Whoever plays on another server names its pages in the settings.
bool HasAddress(const std::string& page)
{
    return page.starts_with("http") || Refuse(GameConstants::DialogMessage::PageWithoutAddress);
}
