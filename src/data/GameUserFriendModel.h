#pragma once

#include "data/SlugFace.h"
#include "shared/FriendStatusEnum.h"
#include "store/BaseModel.h"

// Another player: a friend, or a possible friend. The face is drawn like a slug's.
class GameUserFriendEntity : public BaseEntity, public SlugFace {
public:
    const std::string& UserId() const { return ui; }
    const std::string& FriendUserId() const { return fi; }
    FriendStatusEnum FriendStatusType() const { return fs; }
    const std::string& OwnerName() const { return on; }
    const std::string& CrownNameText() const { return cn; }
    bool isPrefixCrownName() const { return ipcn; }
    std::string InvitationIdText() const;

    int ElapsedGameTime() const { return egt; }  // in months
    std::string ElapsedGameTimeYearText() const;
    int LoginCount() const { return lc; }
    int ActivePoint() const { return ap; }
    const std::string& LastLoginTime() const { return llt; }
    std::string LastLoginTimeText() const;  // how long ago
    const std::string& LastActiveTime() const { return lat; }
    std::string LastActiveTimeText() const;

    std::string TotalWinCountText() const;
    std::string TotalTopGradeWinsText() const;
    std::string TotalEarningsText() const;
    std::string TotalBreededRacersText() const;
    std::string TotalGrownRacersText() const;
    std::string TotalHallOfFamesText() const;

    int RarityId() const override { return ri; }
    RacerClassEnum ClassType() const override { return RacerClassEnum::None; }

private:
    FIELD(std::string, ui);
    FIELD(FriendStatusEnum, fs);
    FIELD(std::string, fi, llt);
    FIELD(int, egt, lc, ap);
    FIELD(std::string, lat, on);
    FIELD(int, ri);
    FIELD(std::string, ivi, cn);
    FIELD(int, tw);
    FIELD(std::int64_t, te);
    FIELD(int, ttgw, tbo, tgr, thof);
    FIELD(bool, ipcn);
};

// The player's friends, and the open friend requests, sent and received.
class GameUserFriendModel : public BaseModel<GameUserFriendEntity, GameUserFriendModel> {
public:
    using Friends = std::vector<Row<GameUserFriendEntity>>;

    void UpdateAndAdd(const Value& rows) override;  // a list replaces all rows, a single row is merged

    Friends FindAllFriends() const { return FindAllOf(FriendStatusEnum::FRIENDS); }
    Friends FindAllInvitedFriends() const { return FindAllOf(FriendStatusEnum::INVITED); }  // who have asked the player
    Friends FindAllRequestFriends() const { return FindAllOf(FriendStatusEnum::INVITE); }   // whom the player has asked
    Row<GameUserFriendEntity> FindByUserId(const std::string& userId) const;
    Row<GameUserFriendEntity> FindByFriendId(const std::string& friendUserId) const;
    Row<GameUserFriendEntity> FindInvitedFriend(const std::string& userId) const;

    void DeleteByFriendId(const std::string& friendUserId);
    void DeleteInvitedByFriendId(const std::string& userId);
    void DeleteAllByInvitedFriends();

    Stream<Change> RemoveEventFriends() const { return RemoveEventOf(FriendStatusEnum::FRIENDS); }
    Stream<Change> RemoveEventInvitedFriends() const { return RemoveEventOf(FriendStatusEnum::INVITED); }

    std::string GetCohortValue() const;  // "6-10 人": the offer wall groups players by it

private:
    Friends FindAllOf(FriendStatusEnum status) const;
    Stream<Change> RemoveEventOf(FriendStatusEnum status) const;
};

// The player found by an invitation id. Empty if none was found.
class SearchFriendModel : public BaseModel<GameUserFriendEntity, SearchFriendModel> {
public:
    void InitializeField(const Value& found) override;
    Row<GameUserFriendEntity> FindByFriendId(const std::string& friendUserId) const;
};
