/*
 * Finds the token to send for a moment in the game. The moment is described by a kind of relation
 * and a text id that tells apart the events of that kind, and the lookup needs both.
 */
#pragma once

#include "framework/enums/AdustEventsRelationEnum.h"
#include "store/master/MasterModel.h"

// A moment that is reported to the attribution service, and the token that the service gave for it.
class MasterAdustEventsEntity : public BaseEntity {
public:
    AdustEventsRelationEnum Relation() const { return relation; }
    const std::string& RelationIdText() const { return relationId; }
    const std::string& Token() const { return token; }

private:
    FIELD(std::string, name);
    FIELD(AdustEventsRelationEnum, relation);
    // Kept as text and compared character by character, so "1" and "01" are different ids.
    FIELD(std::string, relationId, token);
};

class MasterAdustEventsModel : public MasterModel<MasterAdustEventsEntity, MasterAdustEventsModel> {
public:
    Row<MasterAdustEventsEntity> FindByRelation(AdustEventsRelationEnum relationEnum,
                                                const std::string& relationIdText) const
    {
        return FindWhere([&](const auto& event) {
            return event.Relation() == relationEnum && event.RelationIdText() == relationIdText;
        });
    }
};
