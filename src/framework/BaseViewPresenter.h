#pragma once

#include "framework/BasePresenter.h"
#include "framework/CacheManager.h"

// The presenter of a screen, at home in the family that `TView` makes.
template <class TView>
class BaseViewPresenter : public BasePresenter {
public:
    static std::shared_ptr<TView> GetView() { return CacheManager::GetClass<TView>(); }
};
