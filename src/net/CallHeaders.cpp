/*
 * Builds the headers of a call, in the order in which the caller names them. Values come from the
 * caller's own map or else from a table filled anew on each call, so a changed token is picked up
 * at once.
 */
#include "net/CallHeaders.h"

#include "data/UserAccountModel.h"
#include "engine/device/Device.h"
#include "framework/AppDefine.h"
#include "store/cipher/Base64.h"

HttpHeaders CallHeaders(std::initializer_list<const char*> names, const ValueMap& own)
{
    // There may be no account yet; its three headers are then sent empty.
    const auto account = UserAccountModel::Get()->First();
    const ValueMap known{
        {"Content-Type", "application/json"},
        {"Accept-Encoding", "gzip,deflate"},
        {"at", account ? account->Token() : ""},
        {"cc", account ? account->ClientCode() : ""},
        {"cp", account ? account->ClientPassword() : ""},
        {"ct", "True"},  // "ct" and "co": the kind of device
        {"co", "2"},
        {"cn", Base64::Encode(Device::Get().ModelName())},
        {"cv", AppDefine::GetBundleVersion()},
        {"cb", std::to_string(AppDefine::serialVersion)},
        {"mv", "1.0.0"},
    };
    HttpHeaders headers;
    for (const char* const name : names) {
        // `own` wins as soon as it contains the name, whatever the value. A value that is not text
        // gives an empty header, not a missing one.
        const std::string* value = (own.Contains(name) ? own : known)[name].Text();
        headers.emplace_back(name, value ? *value : "");
    }
    return headers;
}
