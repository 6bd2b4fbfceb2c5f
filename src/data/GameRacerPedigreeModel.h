#pragma once

#include "store/BaseModel.h"

// An ancestor of the foal that a mating would bring.
class GameRacerPedigreeEntity : public BaseEntity {
public:
    const std::string& Pos() const { return p; }  // its position: "s" for the sire, "sb" for the sire's mother
    std::string Name() const;
    std::string Hometown() const;
    int HometownId() const { return hti; }
    const std::string& InbredFactor1() const { return ibf1; }
    const std::string& InbredFactor2() const { return ibf2; }
    int InbredFactorId1() const { return ibfi1; }
    int InbredFactorId2() const { return ibfi2; }

private:
    FIELD(std::string, p, n, ht);
    FIELD(int, hti);
    FIELD(std::string, ibf1, ibf2);
    FIELD(int, ibfi1, ibfi2);
};

// The pedigree of one planned mating. An update replaces all rows.
class GameRacerPedigreeModel : public BaseModel<GameRacerPedigreeEntity, GameRacerPedigreeModel> {
public:
    void UpdateAndAdd(const Value& rows) override;
};
