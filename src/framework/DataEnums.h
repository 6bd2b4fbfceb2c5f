#pragma once

// Whether a slug on the screen is the player's, or one of the master data.
enum class DataModelEnum { USER, MASTER };
