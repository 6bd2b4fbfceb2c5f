#include "store/TrySave.h"

#include <system_error>

#include "engine/Log.h"
#include "store/BaseTable.h"

bool TrySave(BaseTable& table)
{
    try {
        table.Save();
        return true;
    } catch (const std::system_error& error) {
        Log::Error(error.what());
        return false;
    }
}
