#include "race/sim/RaceUtils.h"

#include <algorithm>
#include <cmath>

#include "framework/Format.h"

namespace {
struct Margin { float upTo; const char* text; };
constexpr Margin kMargins[] = {
    {0, "同着"},       {0.2f, "ツノ"},    {0.4f, "アタマ"},  {0.8f, "クビ"}, {1, "1/2"},
    {1.5f, "3/4"},     {2, "１"},         {2.5f, "１ 1/4"},  {3, "１ 1/2"},  {3.5f, "１ 3/4"},
    {4, "２"},         {5, "２ 1/2"},     {6, "３"},         {7, "３ 1/2"},  {8, "４"},
    {10, "５"},        {12, "６"},        {14, "７"},        {16, "８"},     {18, "９"},
    {20, "10"},
};
constexpr int kGateFrames[] = {1, 1, 2, 3, 4, 5, 5, 6, 6, 7, 7, 8, 8};
}

std::string RaceUtils::RunningtimeText(float runningTime)
{
    if (!std::isfinite(runningTime) || runningTime <= 0) return "";
    const int time = static_cast<int>(std::fmod(runningTime, 3'600'000.0f));
    return Format("{0:00}:{1:00}:{2:00}", {time / 60'000, time / 1000 % 60, time % 1000 / 10});
}

std::string RaceUtils::CalculateMargin(float margin)
{
    const auto row = std::ranges::find_if(kMargins, [=](const Margin& m) { return margin <= m.upTo; });
    return row == std::end(kMargins) ? "大差" : row->text;
}

int RaceUtils::GetGateFrameNumber(int gateNumber)
{
    const bool isGate = gateNumber >= 0 && gateNumber < static_cast<int>(std::size(kGateFrames));
    return isGate ? kGateFrames[gateNumber] : 1;
}
