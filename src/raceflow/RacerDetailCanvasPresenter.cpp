/*
 * Shows the race history of one slug: two lines that count its finishes on clockwise and
 * anticlockwise courses, and a list with one row for each record. OnStart reads the slug's id from
 * the object's name, so the name must be set by then. The same records feed both counts and the
 * list, whose rows look up card and jockey by id.
 */
#include "raceflow/RacerDetailCanvasPresenter.h"

#include <algorithm>
#include <array>

#include "data/UserRaceRecordModel.h"
#include "framework/ExNumber.h"
#include "framework/GameConstants.h"
#include "framework/enums/GameColor.h"
#include "framework/text/Format.h"
#include "framework/text/StringUtil.h"
#include "store/master/MasterJockeyModel.h"
#include "store/master/MasterRaceCardModel.h"
#include "store/master/MasterRacecourseModel.h"
#include "ui/FillList.h"

namespace {
const ComponentType<RacerDetailCanvasPresenter> kType;
const ComponentType<RacerRecordListNodePresenter> kLine;

using Records = UserRaceRecordModel::Records;

// How often it came in first, second, third, and later.
std::string Finishes(const char* pattern, const Records& records, bool isClockwise)
{
    std::array<int, 4> counts{};
    for (const auto& record : records) {
        const auto card = MasterRaceCardModel::Get()->FindById(record->raceCardId());
        // A record whose card is not found counts for neither direction, though it still gets a
        // row in the list.
        if (card && card->RacecoursePlaceEntity()->IsClockwise() == isClockwise)
            ++counts[static_cast<std::size_t>(std::clamp(record->raceOrder(), 1, 4) - 1)];
    }
    return Format(pattern, {counts[0], counts[1], counts[2], counts[3]});
}
}

void RacerDetailCanvasPresenter::OnStart()
{
    const auto records = UserRaceRecordModel::Get()->FindAllByUserRacerId(ExNumber::ToInt(Host()->Name(), 0));
    RigthTurnValue->text = Finishes("右回り : {0:00} {1:00} {2:00} {3:00}", records, true);
    LeftTurnValue->text = Finishes("左回り : {0:00} {1:00} {2:00} {3:00}", records, false);
    FillList<RacerRecordListNodePresenter>(RacerRecordScrollView, records);
}

void RacerRecordListNodePresenter::Show(const Row<UserRaceRecordEntity>& record) const
{
    constexpr int kYear = GameConstants::Value::MonthsInYear;
    // Whole years only, as the integer division drops the rest: 30 months become 2歳.
    AgeValue->text = Format("{0}歳", {record->userRacerAgeMonth() / kYear});
    RaceClassValue->text = StringUtil::WithoutSpacing(ExRacerClassEnum::Name(record->RacerClassType()));
    OrderValue->text = Format("{0}着", {record->raceOrder()});
    // Other places keep the colour that the template gave the text.
    if (record->raceOrder() == 1) OrderValue->color = GameColor::TextEmphasis;
    const auto card = MasterRaceCardModel::Get()->FindById(record->raceCardId());
    // Card months count from 0, so 0 is shown as 1月 and 11 as 12月.
    RaceMonthValue->text = card ? Format("{0}月", {card->Month() + 1}) : "";
    RaceNameValue->text = card ? card->Name() : "";
    RaceCourseDistanceValue->text = card ? std::to_string(card->RacecourseEntity()->Distance()) : "";
    const auto jockey = MasterJockeyModel::Get()->FindById(record->jockeyId());
    JockeyNameValue->text = jockey ? jockey->ShortName() : "";
}
