#pragma once

#include <string>

// A page of the web on a screen, which makes one of these and lets go of it when it ends. Where the system cannot lay
// pages over the game, they open in the browser.
class WebViewManager {
public:
    WebViewManager& Show(const std::string& url);
    WebViewManager& SetMarginByObject(const std::string& name);  // as large as that part of the screen
    void Hide();
};
