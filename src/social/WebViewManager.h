#pragma once

#include <string>

// A web page on a screen. The screen keeps this object, and calls Hide when it closes. If the system cannot show pages
// over the game, they open in the browser.
class WebViewManager {
public:
    WebViewManager& Show(const std::string& url);
    WebViewManager& SetMarginByObject(const std::string& name);  // as large as that part of the screen
    void Hide();
};
