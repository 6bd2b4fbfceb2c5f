/*
 * Lays a web page with the odds of a group over a target object of the screen, and hides it again
 * when the screen is destroyed.
 */
#include "data/GachaGroupModel.h"
#include "framework/AppDefine.h"
#include "framework/BaseViewPresenter.h"
#include "framework/ExNumber.h"
#include "social/WebViewManager.h"
#include "ways/GachaView.h"

namespace {
// The odds of a group of lotteries. The screen is named after the group.
class GachaWebDetailPresenter : public BaseViewPresenter<GachaView> {
public:
    void OnStart() override
    {
        const int groupId = ExNumber::ToInt(Host()->Name(), 0);
        const auto group = GachaGroupModel::Get()->FindById(groupId);
        const std::string page = group ? group->Url() : "";
        // A group's own page wins. If the group is unknown or names no page, the id makes the
        // address: group 12 gives "#/gacha_info/12".
        webView.Show(AppDefine::DREVALT_WEB() + (page.empty() ? "#/gacha_info/" + std::to_string(groupId) : page))
            .SetMarginByObject("webview-target-object");
    }
    void OnDestroy() override { webView.Hide(); }

private:
    WebViewManager webView;
};
const ComponentType<GachaWebDetailPresenter> kType;
}
