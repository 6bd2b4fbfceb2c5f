#include "data/UserRacerModel.h"
#include "engine/ui/Text.h"
#include "framework/BasePresenter.h"
#include "framework/enums/RarityEnum.h"
#include "framework/text/Format.h"
#include "ui/FillList.h"

namespace {
class DebugRacerLine : public Component {
public:
    void Show(const Row<UserRacerEntity>& racer) const;
};
const ComponentType<DebugRacerLine> kLineType;

// Lists the player's racers for developers. Nothing in the game opens it, and it is built for them alone.
class DebugRacersPresenter : public BasePresenter {
public:
    void OnStart() override { FillList<DebugRacerLine>(ListView, UserRacerModel::Get()->FindAllRacer()); }

private:
    FIELD(Handle<ScrollView>, ListView);
};
const ComponentType<DebugRacersPresenter> kType;
}

void DebugRacerLine::Show(const Row<UserRacerEntity>& racer) const
{
    Host()->Get<Text>()->text = Format("{0}　{1}　{2}　{3}　疲労{4}%", {
        racer->Name(), racer->ClassName(), ExRarityEnum::Name(static_cast<RarityEnum>(racer->RarityId())),
        ExConditionEnum::Name(racer->ConditionType()), racer->Exhaustion()});
}
