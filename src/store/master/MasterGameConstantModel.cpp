/*
 * Reads constants by key and converts their text on each call, with an empty text for an unknown
 * key.
 */
#include "store/master/MasterGameConstantModel.h"

#include "framework/ExNumber.h"

Row<MasterGameConstantEntity> MasterGameConstantModel::FindByKey(std::string_view key) const
{
    return FindWhere([=](const auto& constant) { return constant.Key() == key; });
}

std::string MasterGameConstantModel::Text(std::string_view key)
{
    const auto constant = Get()->FindByKey(key);
    return constant ? constant->Value() : "";
}

// The empty text of a missing key is not a number, so it ends in the same fallback of 0 as a
// malformed value.
int MasterGameConstantModel::Int(std::string_view key) { return ExNumber::ToInt(Text(key), 0); }
float MasterGameConstantModel::Float(std::string_view key) { return ExNumber::ToFloat(Text(key), 0); }
