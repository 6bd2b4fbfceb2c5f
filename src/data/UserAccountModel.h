#pragma once

#include "store/BaseModel.h"

// The account with which this device logs in. Keep it secret: with it, anyone can play as the owner.
class UserAccountEntity : public BaseEntity {
public:
    const std::string& Token() const { return token; }  // goes with every request
    const std::string& ClientCode() const { return clientCode; }
    const std::string& ClientPassword() const { return clientPassword; }
    bool HasAcount() const { return !clientCode.empty() && !clientPassword.empty(); }
    bool IsNew() const { return masterHash.empty(); }  // has not entered a farm yet

    // With these the account moves to another device.
    const std::string& ContinuationCode() const { return continuationCode; }
    const std::string& ContinuationPassword() const { return continuationPassword; }
    bool HasContinuationCode() const { return !continuationCode.empty(); }
    std::string ContinuationExpireToString() const;  // until when

    // Log-in bonuses that are still to be shown; 0: none.
    int LoginBonusContinuationId() const { return loginBonusContinuationId; }
    int LoginBonusTotalId() const { return loginBonusTotalId; }

    bool IsForceUpdate() const { return isForceUpdate; }  // the server no longer takes this version of the game
    bool IsUpdateNewMasterVersion(const std::string& newMasterHash) const;
    int Copies() const { return copies; }  // how often the server had to restore its data from a copy, as last known

private:
    FIELD(std::string, token, clientCode, clientPassword, continuationCode, continuationPassword, continuationExpire);
    FIELD(int, loginBonusContinuationId, loginBonusTotalId);
    FIELD(bool, isForceUpdate);
    FIELD(int, majorVersion, buildVersion, copies);
    FIELD(std::string, masterHash);  // of the master data that were applied last
};

// The account is the only row, with id 0. Until it exists, the updates below do nothing.
class UserAccountModel : public BaseModel<UserAccountEntity, UserAccountModel> {
public:
    static constexpr const char* loginBonusContinuationIdName = "loginBonusContinuationId";
    static constexpr const char* loginBonusTotalIdName = "loginBonusTotalId";
    static constexpr const char* isForceUpdateName = "isForceUpdate";

    // Each of these saves.
    void UpdateEntityField(const std::string& fieldName, const Value& fieldValue);
    void UpdateLoginBonus(int continuationId, int totalId);
    void ResetLoginBonusContinuationId() { UpdateEntityField(loginBonusContinuationIdName, 0); }
    void ResetLoginBonusTotalId() { UpdateEntityField(loginBonusTotalIdName, 0); }
    bool UpdateVersionFlag(const std::string& latestBuild, bool isForceUpdate);  // whether this build is too old
    void UpdateVersionFlag(bool flag) { UpdateEntityField(isForceUpdateName, flag); }

private:
    bool IsKeptTwice() const override { return true; }
};
extern template std::shared_ptr<UserAccountModel> CacheManager::GetClass();
