#pragma once

// How sires lend their energy, and who is for sale.
namespace Rules {
constexpr int MatingsOf(int energy) { return energy / 100; }

// What one sire gives to another, in hundredths: a fifth more among those from the same hometown.
constexpr int EnergyX100(int energy, bool isSameHometown) { return energy * (isSameHometown ? 12 : 10) * 10; }

// Broodmares are offered in a round of sixteen months.
constexpr int SaleSlotOf(int monthsPlayed) { return monthsPlayed % 16 + 1; }
}
