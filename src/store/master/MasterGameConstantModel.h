/*
 * Offers the server's constants as typed functions. Each function passes a key to Int or Float,
 * which fetch the text of the matching row and convert it. Nothing is cached in these functions,
 * so a call reads the model as it is at that moment. The master data should be loaded before the
 * first call, or a limit may read as 0.
 */
#pragma once

#include "store/master/MasterModel.h"

// A number that the server can change without a new game.
class MasterGameConstantEntity : public BaseEntity {
public:
    const std::string& Key() const { return key; }
    const std::string& Value() const { return value; }

private:
    FIELD(std::string, key, value);
};

// The functions in capitals return 0 when the constant is missing or not a number.
class MasterGameConstantModel : public MasterModel<MasterGameConstantEntity, MasterGameConstantModel> {
public:
    // Compares the whole key, with upper and lower case distinct.
    Row<MasterGameConstantEntity> FindByKey(std::string_view key) const;

    // __func__ is the plain name of the function, so the name doubles as the key. Renaming such a
    // function changes the key it asks for, and it would return 0 unless the server's data changes
    // as well.
    static int MAX_USER_NAME_LENGTH() { return Int(__func__); }
    static int MAX_RACER_NAME_LENGTH() { return Int(__func__); }
    static int MAX_IN_GAME_TIME() { return Int(__func__); }
    static int MAX_ACTIVE_POINT() { return Int(__func__); }
    static int MAX_GOLD() { return Int(__func__); }
    static int MAX_GEM() { return Int(__func__); }
    static int MAX_FRIEND_POINT() { return Int(__func__); }
    static int MAX_FRIEND_COUNT() { return Int(__func__); }
    static int MAX_RECEIVE_MAIL_COUNT() { return Int(__func__); }
    static int MAX_SPEED() { return Int(__func__); }
    static int MAX_STAMINA() { return Int(__func__); }
    // The key is written out because it is spelled differently from the function; __func__ would
    // look for the wrong one.
    static int MAX_ACCELELATION() { return Int("MAX_ACCELERATION"); }
    static int MAX_SPIRIT() { return Int(__func__); }
    static int MAX_INSTABILITY() { return Int(__func__); }
    // The key is spelled just like this function, so correcting the name alone would break the
    // lookup.
    static int MAX_RACE_NAME_RENGTH() { return Int(__func__); }
    static int SECONDS_TO_RECOVER_AP() { return Int(__func__); }
    static int CONSUME_RACE_AP() { return Int(__func__); }
    static int CONSUME_TRAINING_AP() { return Int(__func__); }
    // Read as a float so that a fraction in the value is kept.
    static float RACE_SPEED_THRESHOLD() { return Float(__func__); }
    static float RACE_STAMINA_THRESHOLD() { return Float(__func__); }
    static int INITIAL_ELAPSED_GAME_TIME() { return Int(__func__); }

    // A foal or broodmare sells for M, plus N for each point of UserRacerEntity::SumParameter().
    static int CHILD_SELL_N() { return Int(__func__); }
    // With M at 1,000, N at 5 and a parameter sum of 200, a foal sells for 1,000 + 5 × 200 =
    // 2,000.
    static int CHILD_SELL_M() { return Int(__func__); }
    static int BROODMARE_SELL_M() { return Int(__func__); }
    // For broodmares N depends on the year: there is one constant for each of the years 2 to 9,
    // and BROODMARE_SELL_N_OTHER_YEAR for the rest. M is the same for all of them.
    static int BROODMARE_SELL_N_2_YEAR() { return Int(__func__); }
    static int BROODMARE_SELL_N_3_YEAR() { return Int(__func__); }
    static int BROODMARE_SELL_N_4_YEAR() { return Int(__func__); }
    static int BROODMARE_SELL_N_5_YEAR() { return Int(__func__); }
    static int BROODMARE_SELL_N_6_YEAR() { return Int(__func__); }
    static int BROODMARE_SELL_N_7_YEAR() { return Int(__func__); }
    static int BROODMARE_SELL_N_8_YEAR() { return Int(__func__); }
    static int BROODMARE_SELL_N_9_YEAR() { return Int(__func__); }
    static int BROODMARE_SELL_N_OTHER_YEAR() { return Int(__func__); }

private:
    // Gives an empty text for a missing key. As Int and Float turn that into 0, a caller cannot
    // tell a missing constant from one that is really 0.
    static std::string Text(std::string_view key);
    static int Int(std::string_view key);
    static float Float(std::string_view key);
};
