#include "shop/GachaListNodePresenter.h"

#include "data/UserModel.h"
#include "framework/ExCustomTrigger.h"

void GachaListNodePresenter::Show(const Row<GachaGroupEntity>& group)
{
    _group = group;
    GachaTitleText->text = _group->Name();
    if (UserModel::Player()->GameStateType() == GameStateEnum::TUTORIAL_PHASE6) return;
    ExCustomTrigger::OnClick(DetailButton).Subscribe(this, [this] { GachaView::CreateGachaWebDetailUI(_group->Id()); });
}

void GachaListNodePresenter::ShowBanner(bool isDailyGacha)
{
    if (const Sprite banner = _group->BannerSpriteFromAssetBundle(isDailyGacha)) BannerImage->sprite = banner;
}
