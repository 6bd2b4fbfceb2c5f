#pragma once

#include <vector>

#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "shop/LoginBonusProperty.h"
#include "ui/CommonView.h"

// The bonus for all days of log-in: today's, among those before and after it.
class TotalLoginBonusPresenter : public BaseViewPresenter<CommonView> {
public:
    void OnStart() override;

private:
    Routine Show();
    void ShowDays(int today) const;
    Routine Stamp() const;
    static std::string TextOf(const std::string& format, const MasterTotalLoginBonusEntity& bonus);

    FIELD(Handle<Text>, DescriptionText, GetItemText);  // the latter holds its own format
    FIELD(std::vector<Handle<LoginBonusProperty>>, LoginBonusProperties);
    FIELD(Handle<Object>, ImageZumi);
};
