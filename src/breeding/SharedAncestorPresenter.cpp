#include "breeding/SharedAncestorPresenter.h"

#include "breeding/SharedAncestors.h"
#include "data/UserRacerModel.h"
#include "store/master/MasterBaseRacerModel.h"

namespace {
const ComponentType<SharedAncestorPresenter> kType;
}

void SharedAncestorPresenter::OnStart()
{
    const auto ancestors = SharedAncestors();
    Host()->SetActive(!ancestors.empty());
    if (ancestors.empty()) return;

    const std::string& name = ancestors.front();
    NameValue->text = name;
    const auto own = UserRacerModel::Get()->FindWhere([&](const auto& racer) { return racer.Name() == name; });
    const auto drawn = MasterBaseRacerModel::Get()->FindByName(name);
    if (own) SlugIconProperty.Initialize(own);
    else if (drawn) SlugIconProperty.Initialize(Row<ISlugIconProperty>(drawn));
    else SlugIconProperty.InitializeNullRacer();
}
