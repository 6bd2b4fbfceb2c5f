/*
 * Shows the web page whose address stands in GlobalValue::_generalWebViewUrl when the screen
 * starts, and hides it when the screen is destroyed.
 */
#include "engine/ui/Text.h"
#include "framework/AppDefine.h"
#include "framework/BaseViewPresenter.h"
#include "framework/state/GlobalValue.h"
#include "social/WebViewManager.h"
#include "ui/CommonView.h"

namespace {
// Any page of the game's web site.
class GeneralWebViewPresenter : public BaseViewPresenter<CommonView> {
public:
    void OnStart() override
    {
        const std::string& url = GlobalValue::_generalWebViewUrl;
        // The title is optional; without it the page is shown all the same.
        if (titleText) titleText->text = TitleOf(url);
        webView.Show(url).SetMarginByObject("webview-target-object");
    }
    void OnDestroy() override { webView.Hide(); }

private:
    static std::string TitleOf(const std::string& url)
    {
        // Only the beginning is compared, so an address that goes on after the FAQ link is still
        // titled "FAQ". Other pages get an empty title.
        if (url.starts_with(AppDefine::LINK_HOW_TO_PLAY())) return "遊び方";
        return url.starts_with(AppDefine::LINK_FAQ()) ? "FAQ" : "";
    }

    FIELD(Optional<Text>, titleText);
    WebViewManager webView;
};
const ComponentType<GeneralWebViewPresenter> kType;
}
