#pragma once

// What lies in the player's inbox, until when, and what became of it.
enum class UserInboxRelationEnum { Items = 1, Jokeys, Racers, Tickets };
enum class UserInboxLimitTypeEnum { NoLimit, Period, DateTime };
enum class UserInboxStatusEnum { NotReceived, DeletedByReceipt, DeletedByDiscard, AutoDeleted };
