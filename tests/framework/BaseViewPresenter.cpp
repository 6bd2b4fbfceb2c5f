/*
 * Checks that presenters of the same view type get one shared view from the cache.
 */
#include "framework/BaseViewPresenter.h"

#include <gtest/gtest.h>

#include "framework/BaseView.h"

TEST(BaseViewPresenter, AllOfOneFamilyShareItsView)
{
    struct FarmView : BaseView { int screens = 0; };
    struct Header : BaseViewPresenter<FarmView> {};
    struct Footer : BaseViewPresenter<FarmView> {};

    const auto view = Header::GetView();
    EXPECT_EQ(view, Footer::GetView());
    // Clearing drops only the cache's own hold, so the next GetView() makes a new view.
    CacheManager::ClearAllCacheClass();
    EXPECT_NE(view, Footer::GetView());
    EXPECT_EQ(++view->screens, 1);  // the old view stays valid while somebody holds it
}
