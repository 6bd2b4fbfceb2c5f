/*
 * Walks the members declared with FIELD at run time, through their names, addresses and kinds, and
 * looks up table rows by an enum key. The types below give both lookups something to get wrong: a
 * base class, a nested group and an enum with a gap in its numbers.
 */
#include "engine/Field.h"

#include <gtest/gtest.h>

#include "engine/Handle.h"
#include "engine/TableOf.h"

namespace {
enum class Season { Spring, Summer, Autumn = 7 };

struct Price {
    using IsFieldGroup = void;
    FIELD(int, amount);
};

class Base {
public:
    virtual ~Base() = default;

protected:
    FIELD(int, id);
};

class Racer : public Base {
public:
    Racer() { speed = 3; }
    FIELD(float, speed, stamina);
    FIELD(Season, season);
    FIELD(std::vector<std::string>, names);
    FIELD(::Price, Price);
};
}

TEST(Field, AreListedInOrderWithTheirOffsets)
{
    Racer racer;
    racer.season = Season::Autumn;
    std::string names;
    for (const Field& field : FieldsOf<Racer>()) names += std::string(field.name) + " ";
    EXPECT_EQ(names, "id speed stamina season names Price ");

    const FieldList& fields = FieldsOf<Racer>();
    // The constructor set speed to 3, so reading 3 here proves the offset, even with id and a
    // virtual table in front.
    EXPECT_EQ(*static_cast<const float*>(fields[1].In(&racer)), 3);
    EXPECT_EQ(fields[3].kind->number(fields[3].In(&racer)), 7);
    EXPECT_EQ(fields[5].kind->fields().size(), 1u);
    // Base is polymorphic, so typeid sees the Racer behind the reference.
    EXPECT_EQ(FindFieldsOf(typeid(static_cast<Base&>(racer))), FindFieldsOf(typeid(Racer)));
}

TEST(TableOf, ANumberThatIsNoMemberReadsAsTheFirstRow)
{
    struct Row { Season key; const char* label; };
    // Summer stands last although its number is 1, so a lookup by position would return the wrong
    // label.
    static constexpr auto table = TableOf<Row>({{Season::Spring, "春"}, {Season::Autumn, "秋"}, {Season::Summer, "夏"}});
    EXPECT_STREQ(table[Season::Autumn].label, "秋");
    EXPECT_STREQ(table[Season::Summer].label, "夏");
    // No member has the number 5: it lies in the gap between Summer, 1, and Autumn, 7.
    EXPECT_STREQ(table[static_cast<Season>(5)].label, "春");
    EXPECT_EQ(NameOf(Season::Autumn), "Autumn");
    EXPECT_EQ(NameOf(static_cast<Season>(5)), "");
}
