#include "shop/GachaListNodePresenter.h"

#include "framework/text/Format.h"

void GachaListNodePresenter::Show(const Row<GachaGroupEntity>& group)
{
    _group = group;
    GachaTitleText->text = _group->Name();
}

// Prefers a downloaded banner to the game's own. A group with neither keeps the banner of its template.
void GachaListNodePresenter::ShowBanner(bool isDailyGacha)
{
    const Sprite own(Format("lottery/banner_{0}", {isDailyGacha ? 0 : _group->Id()}));
    if (own.Size().x > 0) BannerImage->sprite = own;
    if (const Sprite banner = _group->BannerSpriteFromAssetBundle(isDailyGacha)) BannerImage->sprite = banner;
}
