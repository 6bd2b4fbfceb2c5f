#pragma once

class BaseTable;

// Saves what need not stop the player: a failure is logged, and the next save takes the rows along.
bool TrySave(BaseTable& table);
