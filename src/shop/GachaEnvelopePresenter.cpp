/*
 * Takes an envelope from closed to open to the sire's face by switching its objects on and off.
 * PrepareEnvelope has to come first, as it colours the pictures and fills the icon; OpenEnvelope
 * and ChangeToIcon follow in that order, and the caller does the waiting between them.
 */
#include "shop/GachaEnvelopePresenter.h"

#include "data/UserRacerEntity.h"
#include "engine/Tween.h"
#include "framework/AudioManager2.h"
#include "shop/LotteryColors.h"

namespace {
const ComponentType<GachaEnvelopePresenter> kType;
}

void GachaEnvelopePresenter::PrepareEnvelope(const Row<UserRacerEntity>& userRacer)
{
    const std::string colors = LotteryColors::Envelope(static_cast<RarityEnum>(userRacer->RarityId()));
    for (const auto& part : {Close, Open}) part->sprite = part->sprite.Styled(colors);
    // Filled while still hidden, so that ChangeToIcon needs no racer.
    SlugIconProperty.Initialize(userRacer);
    Close->Host()->SetActive(true);
    Open->Host()->SetActive(false);
    NamekujiIcon->SetActive(false);
}

void GachaEnvelopePresenter::OpenEnvelope() const
{
    Close->Host()->SetActive(false);
    Open->Host()->SetActive(true);
    AudioManager2::Instance()->PlaySE("se_39");
}

void GachaEnvelopePresenter::ChangeToIcon(bool isNew) const
{
    Open->Host()->SetActive(false);
    NamekujiIcon->SetActive(true);
    NewIcon->SetActive(isNew);
    Tween::PunchScale(NamekujiIcon, {0.2f, 0.2f, 0}, 0.4f, 3, 0.5f);
}
