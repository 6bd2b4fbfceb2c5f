/*
 * Loads pages into the shared web view, places it over a part of the screen and closes it; the
 * class keeps no state, so all its objects control the same view.
 */
#include "social/WebViewManager.h"

#include <algorithm>

#include "engine/device/WebView.h"
#include "engine/draw/Display.h"
#include "engine/ui/Screen.h"
#include "framework/ExGameObject.h"
#include "ui/OpenPage.h"

WebViewManager& WebViewManager::Show(const std::string& url)
{
    if (HasAddress(url)) WebView::Get().Load(url);
    WebView::Get().SetVisible(true);
    return *this;
}

WebViewManager& WebViewManager::SetMarginByObject(const std::string& name)
{
    const auto frame = ExGameObject::SafeFind(name);
    if (!frame) return *this;
    const Vector2 middle = Screen::MiddleOf(*frame), half = frame->Size() * 0.5f;
    const float scale = static_cast<float>(App::Current().service<Display>().frame().Height()) / Display::kHeight;
    // Turns layout distances into those of the display frame, cut off at 0 for a part that sticks
    // out past the edge. At scale 2, a left edge at 40 gives a margin of 80.
    const auto margin = [scale](float distance) { return static_cast<int>(std::max(distance * scale, 0.0f)); };
    WebView::Get().SetMargins(margin(middle.x - half.x), margin(middle.y - half.y),
                              margin(Screen::kSize.x - middle.x - half.x), margin(Screen::kSize.y - middle.y - half.y));
    return *this;
}

void WebViewManager::Hide()
{
    WebView::Get().SetVisible(false);
    WebView::Get().Close();
}
