#include "data/GachaGroupModel.h"
#include "engine/device/WebView.h"
#include "framework/AppDefine.h"
#include "framework/BaseViewPresenter.h"
#include "framework/ExNumber.h"
#include "shop/GachaView.h"

namespace {
// Tells the odds of a group before anybody pays. The screen is named after the group.
class GachaWebDetailPresenter : public BaseViewPresenter<GachaView> {
public:
    void OnStart() override
    {
        const int groupId = ExNumber::ToInt(Host()->Name(), 0);
        const auto group = GachaGroupModel::Get()->FindById(groupId);
        const std::string page = group ? group->Url() : "";
        WebView::Get().Load(AppDefine::DREVALT_WEB() + (page.empty() ? "#/gacha_info/" + std::to_string(groupId) : page));
        WebView::Get().SetVisible(true);
    }
    void OnDestroy() override
    {
        WebView::Get().Close();
        WebView::Get().SetVisible(false);
    }
};
const ComponentType<GachaWebDetailPresenter> kType;
}
