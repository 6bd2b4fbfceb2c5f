#pragma once

#include "net/Api.h"
#include "store/BaseTable.h"

// What most replies do with a table.
namespace TableSteps {
template <class Model>
std::shared_ptr<BaseTable> Table() { return Model::Get(); }

// Marked at the call, merged and saved at the reply.
template <class Model>
Step Merge(const char* key)
{
    return {[key](const Reply& reply) { Model::Get()->UpdateAndSave(reply[key]); }, Table<Model>};
}

// The same, in place of all rows that were there.
template <class Model>
Step Replace(const char* key)
{
    return {[key](const Reply& reply) {
                Model::Get()->DeleteAll();
                Model::Get()->InitializeField(reply[key]);
                Model::Get()->Save(true);
            },
            Table<Model>};
}

// Merged only: it is asked for whenever it is looked at.
template <class Model>
Step Keep(const char* key)
{
    return {[key](const Reply& reply) { Model::Get()->UpdateAndAdd(reply[key]); }};
}
}
