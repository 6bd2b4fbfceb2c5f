/*
 * Gives names to the numbers with which the server refuses a call, and declares the lookup of
 * their messages. Refuse in ReplyForm.cpp casts the number in a reply straight to this enum, so
 * the values must agree with the server's. A member without a written number is one above its
 * predecessor, so inserting, removing or moving one shifts those behind it up to the next written
 * number. ResultCodeType.cpp also compares codes by range, which makes the order within the friend
 * and battle groups matter.
 */
#pragma once

#include <string>

#include "engine/NameOf.h"

// Why the server has refused a call.
enum class ResultCodeType {
    // 2101 to 2114. None has a text of its own, so the player sees 902-101 to 902-114.
    MasterErrorNotFoundBaseRacer = 2101, MasterErrorNotFoundRaceCard, MasterErrorNotFoundRaceAgeCondition,
    MasterErrorNotFoundRacecourse, MasterErrorNotFoundJockey, MasterErrorNotFoundRacecoursePlace,
    MasterErrorNotFoundMission, MasterErrorNotFoundItem, MasterErrorNotFoundBattleRacerType,
    MasterErrorNotCorrectSaleBroodmare, MasterErrorNotFoundRacer, MasterErrorNotFoundInboxDescriptionId,
    MasterErrorInboxDescriptionParameterCount, MasterErrorNotFoundStable,

    // 2201 to 2246, the longest group. Counting on from the first gives
    // UserErrorCouldNotDecreaseGem 2207, which has a text, while its neighbour 2208 appears as
    // 902-208.
    UserErrorNotFoundUser = 2201, UserErrorGoldNotInitialized, UserErrorCouldNotSaveData, UserErrorNotFoundUserJockey,
    UserErrorNotEnoughActivePoint, UserErrorCouldNotAddGold, UserErrorCouldNotDecreaseGem,
    UserErrorCouldNotAdvanceMonth, UserErrorCouldNotGainItem, UserErrorCouldNotPayGem, UserErrorCouldNotDecreaseItem,
    UserErrorInvalidShopItem, UserErrorInvalidStable, UserErrorInvalidGrassland, UserErrorInvalidGameStatus,
    UserErrorInvalidItem, UserErrorInvalidJockey, UserErrorTooManyChildrenInGrassland,
    UserErrorTooManyChildrenOrBroodmareInGrassland, UserErrorTooManyRacerInStable,
    UserErrorCouldNotDecreaseActivePoint, UserErrorCouldNotIncreaseActivePoint, UserErrorNotFoundInboxItem,
    UserErrorNothingInInbox, UserErrorCouldNotAddActivePoint, UserErrorCouldNotSaveUserName,
    UserErrorCouldNotInitialize, UserErrorNotEnoughAmountItem, UserErrorCouldNotUpdateJockeyCount,
    // UserErrorNameHasNGWord, 2231, has a text in kTexts, but a refused call shows the one from
    // MessageOf in ReplyForm.cpp.
    UserErrorCouldNotReceiveFreeGem, UserErrorNameHasNGWord, UserErrorExpiredGrassland, UserErrorExpiredStable,
    UserErrorCouldNotUpdateUser, UserErrorCouldNotSaveHometown, UserErrorCouldNotRaceAlreadyRaced,
    UserErrorInvalidName, UserErrorNotFoundTableName, UserErrorNotZenkakuKana, UserErrorInvalidTutorialState,
    UserErrorInvalidInboxRelationid, UserErrorNotFoundRaceRecord, UserErrorNotCorrectDateFormat,
    UserErrorCouldNotIncreaseGem, UserErrorMissionIsAlreadyCompleted, UserErrorMoreThan4ConsecutiveNumbers,

    // 2301 to 2332. Those from UserRacerErrorAlreadyTrained, 2325, to
    // UserRacerErrorCouldNotRaceBecauseAge, 2331, have texts; the others show their number.
    UserRacerErrorUnknown = 2301, UserRacerErrorInvalidRacerType, UserRacerErrorInvalidFood,
    UserRacerErrorInvalidRest, UserRacerErrorInvalidNumUserRacersForRemoval, UserRacerErrorInvalidParentSourceId,
    UserRacerErrorInvalidFlexibilityId, UserRacerErrorInvalidDistanceId, UserRacerErrorNotFoundUserRacer,
    UserRacerErrorNotFoundTrainingMenu, UserRacerErrorNotFoundTrainingEffect, UserRacerErrorNotFoundFeedEffect,
    UserRacerErrorNotFoundRestItem, UserRacerErrorNotFoundRacerSkill, UserRacerErrorCouldNotRetire,
    UserRacerErrorCouldNotSell, UserRacerErrorCouldNotCalculateEnergyPortion, UserRacerErrorInvalidRacerId,
    UserRacerErrorCouldNotBecomeParent, UserRacerErrorCouldNotBecomeRacer, UserRacerErrorCouldNotBecomeChild,
    UserRacerErrorCouldNotRecoverEnergy, UserRacerErrorCouldNotJoinRace, UserRacerErrorCouldNotUseOneselfForMaterial,
    UserRacerErrorAlreadyTrained, UserRacerErrorNotEnoughSpaceStable, UserRacerErrorNotEnoughSpaceGlassland,
    UserRacerErrorTooMuchExhaustionForRace, UserRacerErrorCouldNotRaceBecauseRaced,
    UserRacerErrorCouldNotRaceBecauseResting, UserRacerErrorCouldNotRaceBecauseAge,
    UserRacerErrorCouldNotRecoverEnergyWithoutMaterial,

    // 2401 to 2409. For 2404 and 2409 the reply must bring a payload: the first takes the item's
    // name from it, the second the expired rows to delete.
    UserItemErrorUnknown = 2401, UserItemErrorNotFoundUserItem, UserItemErrorInsufficientBalance,
    UserItemErrorOverQuantityItem, UserItemErrorCouldNotInitialize, UserItemErrorDuplicateItems,
    UserItemErrorCouldNotUpdateUserItem, UserItemErrorLimitTypeRequireEndTime, UserItemErrorItemExpired,

    // 2501 to 2514. Only 2507, 2511, 2512 and 2514 have texts; BreedErrorCannotBreed, for one,
    // shows 902-509.
    BreedErrorInvalidPedigreeParent = 2501, BreedErrorInvalidInbreedFactorInPedigree, BreedErrorNotFoundUserRacer,
    BreedErrorNotFoundBaseRacer, BreedErrorNotFoundSire, BreedErrorNotFoundBroodmare, BreedErrorBroodmareAgeNotWithin,
    BreedErrorDrugEffectUnmarshalling, BreedErrorCannotBreed, BreedErrorInvalidDrug, BreedErrorExcessInbreeding,
    BreedErrorsAlreadyPregnant, BreedErrorSireNotValidClass, BreedErrorSireHasNoEnergy,

    FriendErrorNotFoundFriend = 2601, FriendErrorNotFoundRequestFriend, FriendErrorCouldNotRemoveFriend,
    FriendErrorCouldNotAddFriendRequest, FriendErrorAlreadyRequestedFriend, FriendErrorCouldNotRequestFriendMyself,
    // These three, 2607 to 2609, are the bounds and middle of a silent range, so they have to stay
    // together.
    FriendErrorTimeoutEncourage, FriendErrorAlreadyDoneEncourage, FriendErrorAlreadyDoneRequestEncourage,
    FriendErrorCouldNotRemoveAllRequest, FriendErrorNotFoundFriendRequest, FriendErrorAlreadyFriends,
    FriendErrorNoFriends,

    // 2701 to 2730. The first and last members bound a silent range: one added between them
    // without a text shows nothing, and one added after the last shows its number.
    BattleErrorUserRacerExists = 2701, BattleErrorNotFoundUserRacer, BattleErrorNotFoundBattle,
    BattleErrorNotFoundBattleMember, BattleErrorNotEnoughUsageTime, BattleErrorInvalidBattleResult,
    BattleErrorInvalidBattleRule, BattleErrorInvalidStartTime, BattleErrorCouldNotRemoveUserRacer,
    BattleErrorCouldNotCreateBattle, BattleErrorCouldNotUpdateUserRacer, BattleErrorCouldNotUpdateGateOrder,
    BattleErrorCouldNotUpdateJoinedCount, BattleErrorCouldNotCreateEnoughRivals, BattleErrorCouldNotCreateResults,
    BattleErrorCouldNotDecreaseUsageTime, BattleErrorInvalidSex, BattleErrorInvalidAge, BattleErrorInvalidRarity,
    BattleErrorInvalidColor, BattleErrorInvalidJockey, BattleErrorInvalidRacecourse, BattleErrorInvalidWeather,
    BattleErrorInvalidCondition, BattleErrorInvalidBattleRacerType, BattleErrorCouldNotStartBattle,
    BattleErrorCouldNotGenerateInvitationId, BattleErrorCouldNotSaveInvitationId, BattleErrorNotFoundInvitationId,
    BattleErrorCouldNotBecomeBattleRacer,

    // 7001 to 7010. CommonErrorAccessTokenExpired, 7002, is thrown as its own exception type
    // before a message is looked up.
    CommonErrorInvalidAccessToken = 7001, CommonErrorAccessTokenExpired, CommonErrorInvalidClientCode,
    CommonErrorNotFoundClientCode, CommonErrorInvalidClientPassword, CommonErrorInvalidUserCode,
    CommonErrorNotFoundUserCode, CommonErrorDecode, CommonNotCorrectDateFormat, CommonErrorEncode,

    // 7500 to 7523. This group starts at a round number, so the first member shows as 907-500.
    SprayErrorNotFound = 7500, SprayErrorCredentialsMissing, SprayErrorCredentialsRejected,
    SprayErrorAuthorizationFailedRejection, SprayErrorCorruptRequestEncodingRejection,
    SprayErrorMalformedFormFieldRejection, SprayErrorMalformedHeaderRejection, SprayErrorMalformedQueryParamRejection,
    SprayErrorMalformedRequestContentRejection, SprayErrorMethodRejection, SprayErrorSchemeRejection,
    SprayErrorMissingCookieRejection, SprayErrorMissingFormFieldRejection, SprayErrorMissingHeaderRejection,
    SprayErrorMissingQueryParamRejection, SprayErrorRequestEntityExpectedRejection, SprayErrorTooManyRangesRejection,
    SprayErrorUnsatisfiableRangeRejection, SprayErrorUnacceptedResponseContentTypeRejection,
    SprayErrorUnacceptedResponseEncodingRejection, SprayErrorUnsupportedRequestContentTypeRejection,
    SprayErrorUnsupportedRequestEncodingRejection, SprayErrorValidationRejection, SprayErrorInvalidOrigin,

    // 7601 to 7604, shown by number.
    JsonErrorNotFoundSerialize = 7601, JsonErrorNotFoundDeserialize, JsonErrorNotBoolean, JsonErrorNotFoundField,

    // 8001 to 8005. The zeros stay in the message: 8001 shows as 908-001.
    ServerErrorBoot = 8001, ServerErrorConfiguration, ServerErrorUnhandled, ServerErrorInvalidParameter,
    ServerErrorStorageInitialization,

    AuthenticationErrorClientSuspended = 8101, AuthenticationErrorClientBanned,

    // 8301 to 8307. Each has a text, so a member added here needs a row in kTexts as well, or the
    // player sees 908-308.
    ContinuationErrorInvalidContinuationCode = 8301, ContinuationErrorNotFoundContinuationCode,
    ContinuationErrorInvalidContinuationPassword, ContinuationErrorNotFoundContinuationPassword,
    ContinuationErrorAlreadyDone, ContinuationErrorSameClient, ContinuationErrorAccountLocked,

    // 8401 to 8409. GachaErrorReachTheLimit, 8405, does more than show its text: Refuse also marks
    // the daily gacha as executed.
    GachaErrorNotExistGroup = 8401, GachaErrorNoExistGacha, GachaErrorNotFoundGacha,
    GachaErrorNotExistGachaItemForGacha, GachaErrorReachTheLimit, GachaErrorInsufficientBalance,
    GachaErrorNotFoundRank, GachaErrorDuplicateLogCount, GachaErrorNotFoundGuaranteedRank,

    // The second number is written out because 8502 is skipped. A reply with 8502 would have no
    // name and an empty message.
    VirtualCurrencyErrorIncorrectUpdateCount = 8501, VirtualCurrencyCouldNotReceiveFreeGem = 8503,

    // 9000 to 9004, again from a round number.
    DatabaseErrorCommon = 9000, DatabaseErrorInitialize, DatabaseErrorConnection, DatabaseErrorTableNotFound,
    DatabaseErrorShardingKeyEmpty,

    RedisErrorInitialize = 9101, RedisErrorConnection, RedisErrorNotFoundRedisCache,

    // Apart from the other MasterError codes, and the highest value of all.
    MasterErrorTableNotFound = 9201,
};
// The bounds are the lowest and highest members, so a new code outside them has to move a bound
// too.
template <>
inline constexpr MemberRange kMemberRange<ResultCodeType>{2101, 9201};

namespace ExResultCodeType {
// What the player is told. Empty for some codes, and for unknown ones.
std::string Message(ResultCodeType code);
}
