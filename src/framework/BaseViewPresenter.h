#pragma once

#include "framework/BasePresenter.h"
#include "framework/CacheManager.h"

// The presenter of a screen that `TView` creates.
template <class TView>
class BaseViewPresenter : public BasePresenter {
public:
    static std::shared_ptr<TView> GetView() { return CacheManager::GetClass<TView>(); }
};
