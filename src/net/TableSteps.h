#pragma once

#include "net/Api.h"
#include "store/BaseTable.h"

// What most replies do with a table.
namespace TableSteps {
template <class Model>
std::shared_ptr<BaseTable> Table() { return Model::Get(); }

template <class Model>
Step Merge(const char* key)
{
    return {.apply = [key](const Reply& reply) { Model::Get()->UpdateAndAdd(reply[key]); },
            .table = Table<Model>,
            .rows = key};
}

// Replaces all rows of the table. Does nothing if the reply lacks the key.
template <class Model>
Step Replace(const char* key)
{
    return {.apply = [key](const Reply& reply) {
                if (reply[key].IsNull()) return;
                Model::Get()->DeleteAll();
                Model::Get()->InitializeField(reply[key]);
            },
            .table = Table<Model>,
            .rows = key};
}
}
