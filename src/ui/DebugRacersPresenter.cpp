#include "data/UserRacerModel.h"
#include "engine/ui/Text.h"
#include "framework/BasePresenter.h"
#include "framework/Format.h"
#include "framework/RarityEnum.h"

namespace {
// Lists the player's racers for developers. Nothing in the game opens it, and it is built for them alone.
class DebugRacersPresenter : public BasePresenter {
public:
    void OnStart() override;

private:
    FIELD(Handle<Text>, Racer);  // a line of the list
};
const ComponentType<DebugRacersPresenter> kType;
}

void DebugRacersPresenter::OnStart()
{
    const auto line = Racer->Host();
    line->SetActive(false);
    for (const auto& racer : UserRacerModel::Get()->FindAllRacer()) {
        const auto copy = line->Clone(line->Parent());
        copy->SetName("userRacerId_" + std::to_string(racer->Id()));
        copy->SetActive(true);
        copy->Get<Text>()->text = Format("{0}　{1}　{2}　{3}　疲労{4}%", {
            racer->Name(), racer->ClassName(), ExRarityEnum::Name(static_cast<RarityEnum>(racer->RarityId())),
            ExConditionEnum::Name(racer->ConditionType()), racer->Exhaustion()});
    }
}
