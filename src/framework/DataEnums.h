#pragma once

// Whether a slug on the screen is the player's, or one of the master data.
enum class DataModelEnum { USER, MASTER };

// Whether a table on the device is as the server last told it.
enum class DataStatusEnum { OK, INPROGRESS };
