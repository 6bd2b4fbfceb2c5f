#include "framework/AppDefine.h"
#include "framework/BaseViewPresenter.h"
#include "social/FriendView.h"
#include "social/WebViewManager.h"

namespace {
// The register of the neighbours, with the ids by which they can be found.
class FriendDescriptionPresenter : public BaseViewPresenter<FriendView> {
public:
    void OnStart() override
    {
        webView.Show(AppDefine::DREVALT_WEB() + AppDefine::LINK_FRIENDS).SetMarginByObject("webview-target-object");
    }
    void OnDestroy() override { webView.Hide(); }

private:
    WebViewManager webView;
};
const ComponentType<FriendDescriptionPresenter> kType;
}
