/*
 * Runs the linked benchmarks and turns their figures into a pass or fail. main puts its default
 * options before those of the caller, and BoundsReporter compares the fastest run of each
 * benchmark with its row in kBounds. Any failure clears isFine for good, and main turns that into
 * the exit code.
 */
#include <benchmark/benchmark.h>

#include <algorithm>
#include <cstdio>
#include <ranges>
#include <string>
#include <vector>

namespace {
// The time limit of each benchmark, in milliseconds.
constexpr struct { const char* name; double bound; } kBounds[] = {
    {"CloneCanvas", 0.03},
    {"IdleFrame", 0.05},
    {"DrawScreen", 5},
    {"DrawScreenScrolling", 16},
    {"StartUp", 1500},
    {"LoadMasterTables", 100},
    {"MonthReply", 33},
    {"Roster", 8},
    {"SimulateRace", 1},
    {"RaceFrame/usual", 4},
    {"RaceFrame/usual_fine", 8},
    {"RaceFrame/slowest_fine", 16},
    {"FirstRaceFrame", 300},
};

double Milliseconds(const benchmark::BenchmarkReporter::Run& run)
{
    // The adjusted time is in the run's own unit, and the multiplier is the number of such units
    // in a second: 250 µs gives 250 / 1,000,000 * 1000 = 0.25 ms.
    return run.GetAdjustedRealTime() / benchmark::GetTimeUnitMultiplier(run.time_unit) * 1000;
}

// The error of a failed run, else empty. The libraries of Debian 12 and 13 use different names for it.
template <class Run>
std::string FailureOf(const Run& run)
{
    if constexpr (requires { run.error_occurred; }) return run.error_occurred ? run.error_message : "";
    else return run.skipped ? run.skip_message : "";
}

// Prints the fastest run of each benchmark beside its limit: other programs can only make runs slower.
class BoundsReporter : public benchmark::BenchmarkReporter {
public:
    bool ReportContext(const Context&) override { return true; }

    void ReportRuns(const std::vector<Run>& runs) override
    {
        // With repetitions, the library also reports mean, median and the like in a call of their
        // own. Those are no runs to compare.
        if (runs.front().run_type == Run::RT_Aggregate) return;
        // Leaves out suffixes such as "/iterations:1/manual_time", so that names match kBounds.
        const std::string& name = runs.front().run_name.function_name;
        if (const std::string failure = FailureOf(runs.front()); !failure.empty()) return Fail(name, failure);
        const auto row = std::ranges::find(kBounds, name, [](const auto& each) { return std::string(each.name); });
        // A new benchmark therefore fails until it has a row in kBounds.
        if (row == std::end(kBounds)) return Fail(name, "has no bound in benchmarks/main.cpp");

        const double best = std::ranges::min(runs | std::views::transform(Milliseconds));
        std::printf("%-24s %8.3f ms, at most %g ms\n", name.c_str(), best, row->bound);
        if (best > row->bound) Fail(name, "is over its bound");
        std::fflush(stdout);
    }

    bool isFine = true;

private:
    void Fail(const std::string& name, const std::string& why)
    {
        std::printf("%s %s\n", name.c_str(), why.c_str());
        isFine = false;
    }
};
}

int main(int count, char** arguments)
{
    // With --benchmark_format, only the figures are printed, and no bounds are checked.
    const bool asksForFormat = std::any_of(arguments + 1, arguments + count, [](std::string_view option) {
        return option.starts_with("--benchmark_format=");
    });
    std::vector<char*> options(arguments, arguments + count);
    char repetitions[] = "--benchmark_repetitions=10", time[] = "--benchmark_min_time=0.1";
    // Placed right after the program's name: a later option overrides an earlier one, so the
    // caller can still change both.
    options.insert(options.begin() + 1, {repetitions, time});
    count = static_cast<int>(options.size());
    benchmark::Initialize(&count, options.data());
    if (benchmark::ReportUnrecognizedArguments(count, options.data())) return 2;

    if (asksForFormat) return benchmark::RunSpecifiedBenchmarks() > 0 ? 0 : 1;
    BoundsReporter reporter;
    // Running no benchmark at all, as with a filter that matches nothing, also counts as failure.
    return benchmark::RunSpecifiedBenchmarks(&reporter) > 0 && reporter.isFine ? 0 : 1;
}
