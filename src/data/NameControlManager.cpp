/*
 * Builds slug names by joining two name parts, or one part and a crown name. The random functions
 * draw parts freely, and the "NoDuplicated" ones repeat the draw until a name passes both checks.
 * The serial functions reach the same parts by number, so equal numbers give equal names while the
 * master data stay the same.
 */
#include "data/NameControlManager.h"

#include "data/UserRacerModel.h"
#include "framework/ExCollection.h"
#include "store/master/MasterRandomRivalRacerNameModel.h"
#include "store/master/MasterRandomRivalRacerNameNgPairModel.h"

namespace {
const auto& Parts() { return MasterRandomRivalRacerNameModel::Get()->FindAll(); }

template <class Draw>
std::string DrawUntilGood(Draw draw)
{
    // The limit ends the search when the parts allow no good name, for example because all pairs
    // are taken.
    constexpr int kTries = 100'002;
    for (int i = 0; i < kTries; ++i) {
        const std::string name = draw();
        if (!NameControlManager::IsDuplicated(name) && !NameControlManager::ContainsNGWords(name)) return name;
    }
    return "";
}
}

bool NameControlManager::IsDuplicated(const std::string& name)
{
    return UserRacerModel::Get()->IsExistUserRacerByName(name);
}

bool NameControlManager::ContainsNGWords(const std::string& name)
{
    // The whole name is searched, so a forbidden word that arises where two parts meet is found
    // too.
    return bool(MasterRandomRivalRacerNameNgPairModel::Get()->FindWhere(
        [&](const auto& word) { return name.find(word.NgName()) != name.npos; }));
}

std::string NameControlManager::GetRandomName()
{
    return Parts().empty() ? "" : ExCollection::GetRandom(Parts())->Name();
}

std::string NameControlManager::GetRandomFullName()
{
    // The two draws are independent, so the same part can come twice.
    const std::string first = GetRandomName();
    return first + GetRandomName();
}

std::string NameControlManager::GetRandomWithCrownName(const std::string& crownName, bool isPrefix)
{
    return isPrefix ? crownName + GetRandomName() : GetRandomName() + crownName;
}

std::string NameControlManager::GetNoDuplicatedRandomFullName() { return DrawUntilGood(GetRandomFullName); }

std::string NameControlManager::GetNoDuplicatedRandomFullNameWithCrown(const std::string& crownName, bool isPrefix)
{
    return DrawUntilGood([&] { return GetRandomWithCrownName(crownName, isPrefix); });
}

int NameControlManager::GetSerialNameCount() { return static_cast<int>(Parts().size()); }

std::string NameControlManager::GetSerialName(int number)
{
    // Numbers past the end start over: with 10 parts, 12 gives part 2. The empty check also keeps
    // the remainder from dividing by zero.
    return Parts().empty() ? "" : Parts()[static_cast<std::size_t>(number % GetSerialNameCount())]->Name();
}

std::string NameControlManager::GetSerialFullName(int count)
{
    if (Parts().empty()) return "";
    // With 10 parts, 23 gives part 2 followed by part 3, and 100 starts again at part 0 twice.
    const std::string name = GetSerialName(count / GetSerialNameCount()) + GetSerialName(count % GetSerialNameCount());
    // A fixed text takes the place of a forbidden pair, so the numbers of the other pairs do not
    // shift.
    return ContainsNGWords(name) ? "エヌジースキップ" : name;
}
