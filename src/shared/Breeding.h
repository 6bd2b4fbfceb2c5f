#pragma once

// Rules for the energy of sires, and for broodmares on sale.
namespace Rules {
constexpr int MatingsOf(int energy) { return energy / 100; }

// The energy that one sire gives to another, times 100. It is 20 % more if both are from the same hometown.
constexpr int EnergyX100(int energy, bool isSameHometown) { return energy * (isSameHometown ? 12 : 10) * 10; }

// The offers of broodmares repeat every 16 months; slots are from 1 to 16.
constexpr int SaleSlotOf(int monthsPlayed) { return monthsPlayed % 16 + 1; }
}
