/*
 * Builds an object for each racer below a common root, with the rider placed on the saddle and the
 * slug beside it as a second child. RacePlayback finds the slug by its name and the racer by id
 * minus one, so both the name "slug" and the order by id must be kept.
 */
#include "race/scene/RacerObjects.h"

#include "data/UserRacerModel.h"
#include "engine/Templates.h"
#include "framework/enums/BodyShapeEnum.h"
#include "framework/enums/GameColor.h"
#include "race/scene/RaceSkillPresenter.h"
#include "race/sim/GameRacerModel.h"
#include "racer/GameRacerView.h"
#include "racer/SlugRunner.h"

namespace {
constexpr float kCloseUp = 3;

// A template, because the player's slug and the racer in the race are rows of different types.
template <class Racer>
Vector2 SaddleOf(const Racer& racer)
{
    return ExBodyShapeEnum::GetJockeyPosition(racer.BodyShapeId(), racer.BodySizeId());
}

Handle<Object> MakeRacer(const Row<GameRacerEntity>& racer, Handle<Object> root)
{
    const std::string id = std::to_string(racer->Id());
    const auto object = Object::Make(id + "_" + id, root);
    // Null for everybody but the player's racer; the saddle and the halo below go by that.
    const auto own = racer->IsPlayer() ? UserRacerModel::Get()->FindById(racer->racerId()) : nullptr;
    const auto jockey = Templates::Load(racer->GetJockeyPrefabPath())->Clone(object);
    const Vector2 saddle = own ? SaddleOf(*own) : SaddleOf(*racer);
    // Only x and y come from the saddle. The depth stays as the prefab has it.
    jockey->SetPosition({saddle.x, saddle.y, jockey->Position().z});

    const auto slug = Templates::Load("Slugs/Prefabs/RacerSlug")->Clone(object);
    slug->SetName("slug");
    GameRacerView::InitializeRacerAppearance(slug, racer);
    if (RaceSkillPresenter::HasCutIn(*racer)) slug->Get<SlugRunner>()->closeUp = kCloseUp;
    if (own) slug->Get<SlugRunner>()->halo = GameColor::Cream;
    return object;
}
}

std::vector<Handle<Object>> RacerObjects::Make()
{
    const auto root = Object::Make("Racer");
    std::vector<Handle<Object>> racers;
    for (const auto& racer : GameRacerModel::Get()->OrderById()) racers.push_back(MakeRacer(racer, root));
    return racers;
}
