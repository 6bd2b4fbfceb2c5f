#include "store/db/Transaction.h"

#include "store/PlayerPrefRepository.h"

using namespace Velko::DB;

namespace {
constexpr const char* kInProgress = "0";  // a saved repository has "1"; the marks of BaseTable mean the reverse
}

Stream<Unit> Transaction::Execute(const Repositories& repositories, const Stream<Unit>& beforeTransaction)
{
    for (const auto& repository : repositories) ToInProgress(repository->RowClass());

    // The shared preference table is asked for at each step: the title may have replaced it.
    const auto savePreferences = [] { return PlayerPrefRepository::SaveAsync(); };
    return Stream<Unit>::Of({})
        .SelectMany(savePreferences)
        .SelectMany([=] { return beforeTransaction; })
        .SelectMany([=] {
            std::vector<Stream<Unit>> saves;
            for (const auto& repository : repositories) saves.push_back(repository->SAVE());
            return WhenAll(saves).AsUnit();
        })
        .SelectMany(savePreferences)
        .ShareLast();
}

void Transaction::ToInProgress(std::string_view rowClass)
{
    PlayerPrefRepository::SetValue(std::string(rowClass), kInProgress, "");
}

bool Transaction::IsInProgress(std::string_view rowClass)
{
    return PlayerPrefRepository::GetString(std::string(rowClass)) == kInProgress;
}
