#pragma once

#include <string>
#include <vector>

#include "engine/Row.h"
#include "framework/enums/ContactFormTypeEnum.h"
#include "shared/ItemEnums.h"

class UserRacerEntity;

// Values that screens pass to each other, across scenes. They are not saved, and last as long as the game runs.
namespace GlobalValue {

enum class PlaceEnum { None, GrassLand, TrainingRoom };
enum class UiEnum { None, Mission, OwnerInfo };

inline int selectedRacerId = 0;  // the player's slug that is selected; 0: none

// Where the trophy room leads back to.
inline PlaceEnum _beforePlace = PlaceEnum::None;
inline UiEnum _beforeUi = UiEnum::None;

// ---- Races
inline bool _isRecordRace = false;   // record the race as a video
inline bool _isRecordVoice = false;  // with the player's voice

// ---- Care
inline Row<UserRacerEntity> beforeUserRacer;  // a copy from before the training
inline int beforeExhaustion = 0;               // in per cent, from before the rest
inline int selectTrainingId = 0;
inline ItemEnum selectFeed = ItemEnum::None;

// ---- Farewells
inline std::vector<Row<UserRacerEntity>> _retireUserRacerList;
inline std::vector<Row<UserRacerEntity>> _sellingUserRacerList;
inline std::vector<int> _selectedMenuSireList;  // to be sold, in the order of choosing

// ---- The lottery
inline std::vector<int> gachaUserRacerIdList;  // what the last draw gave
inline std::vector<bool> gachaUserRacerIsFreshlyAcquiredList;  // for each of these: the player never had it before
inline int selectGachaId = 1;
inline bool isCheatDailyGacha = false;  // the server has refused a second free draw of the day
inline bool isTicketGacha = false;      // drawn with a ticket from the inbox
inline bool isGardenScene = true;       // that inbox was opened on the farm, not in the training camp

// ---- The month
inline bool _isRemainActionInMonth = false;
inline bool _isDisplayNoSlugMessage = false;  // the player knows that the farm is empty, and may end the month

// ---- Breeding
inline std::string _breedSlugName;
inline int _selectEnergyRecoveryBaseSireId = 0;  // the sire that gets energy
inline std::vector<int> _energyRecoveryElementOrderHolderList;  // the sires that give it, in the order of choosing
inline int _energyRecoveryNeedGold = 0;
inline int _energyRecoveryRecoveryAmount = 0;

// ---- The letter to the support desk
inline ContactFormTypeEnum _contactType = ContactFormTypeEnum::PlaceHolder;
inline std::string _contactMailAddress;
inline std::string _contactText;
inline std::string _contactDraft;  // of a letter that has not been sent

// ---- While one of these is true, the back key is blocked
inline bool _isSystemWindowShown = false;
inline bool _ignoreQuit = false;  // a slug is zoomed in on

inline std::string _generalWebViewUrl;

void Reset();  // on the way to the title; keeps the player's choices
void ResetEnergyRecoveryParameters();

}
