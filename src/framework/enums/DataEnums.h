#pragma once

// Whether a slug on the screen is the player's, or one of the master data.
enum class DataModelEnum { USER, MASTER };

// Whether a stored table matches the server's last reply. INPROGRESS: a request that changes it is not complete.
enum class DataStatusEnum { OK, INPROGRESS };
