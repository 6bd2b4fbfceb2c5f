/*
 * Tests how the fields of an entity take values from JSON or from code and how StoredFields gives
 * them back. Values go in through UpdateField, which converts a value of a related type and throws
 * ValueError for one that does not fit. The results are mostly compared as JSON text, because that
 * also shows the type in which a field is stored.
 */
#include "store/BaseEntity.h"

#include <gtest/gtest.h>

#include "engine/Json.h"

namespace {
enum class Season { None, Spring, Summer };

class SampleEntity : public BaseEntity {
public:
    // A start value other than the empty text shows that null leaves the field as it was instead
    // of clearing it.
    SampleEntity() { s = "unset"; }
    int shown = 3;  // not declared with FIELD: neither filled nor stored

    FIELD(int, i);
    FIELD(std::int64_t, l);
    FIELD(float, f);
    FIELD(double, d);
    FIELD(bool, b);
    FIELD(std::string, s);
    FIELD(Season, season);
    FIELD(std::vector<int>, numbers);
    FIELD(ValueList, list);
    FIELD(Vector3, place);
};

// The text must hold a JSON object, because its map is what UpdateField takes.
Row<SampleEntity> Filled(const std::string& json)
{
    auto row = NewRow<SampleEntity>();
    row->UpdateField(*Json::Read(json)->Map());
    return row;
}
}

TEST(BaseEntity, ConvertsWhatTheServerSends)
{
    // Names are matched with their case, so "Id" leaves the id at 0. Halves go to the even
    // neighbour: 2.5 gives 2, 3.5 gives 4 and -2.5 gives -2. Texts may have spaces around them and
    // a sign in front. A number stored in a text field keeps 15 significant digits, and 1.0 loses
    // its fraction.
    const struct { std::string values, field, stored; } cases[] = {
        {R"({"id": 7, "i": 3})", "id", "7"},
        {R"({"Id": 7})", "id", "0"},
        {R"({"i": null})", "i", "0"},
        {R"({"i": 2.5})", "i", "2"},
        {R"({"i": 3.5})", "i", "4"},
        {R"({"i": -2.5})", "i", "-2"},
        {R"({"i": " +12 "})", "i", "12"},
        {R"({"i": -2147483648})", "i", "-2147483648"},
        {R"({"i": true})", "i", "1"},
        {R"({"l": 2147483648})", "l", "2147483648"},
        {R"({"f": "0.1"})", "f", "0.1"},
        {R"({"f": 3})", "f", "3.0"},
        {R"({"d": "-1.5e3"})", "d", "-1500.0"},
        {R"({"b": 1})", "b", "true"},
        {R"({"b": 0.0})", "b", "false"},
        {R"({"b": " tRUE"})", "b", "true"},
        {R"({"s": 15})", "s", R"("15")"},
        {R"({"s": 0.5})", "s", R"("0.5")"},
        {R"({"s": 1.0})", "s", R"("1")"},
        {R"({"s": 0.1234567890123456})", "s", R"("0.123456789012346")"},
        {R"({"s": true})", "s", R"("True")"},
        {R"({"s": null})", "s", R"("unset")"},
        {R"({"season": 2})", "season", "2"},
        {R"({"numbers": [1, "2", 3.0]})", "numbers", "[1,2,3]"},
        {R"({"list": [1, [2], {"a": null}]})", "list", R"([1,[2],{"a":null}])"},
        {R"({"shown": 9})", "shown", "null"},
    };
    for (const auto& [values, field, stored] : cases) {
        const auto row = Filled(values);
        // A name that is no field is not found among the stored ones and is written as null, which
        // is what the case of "shown" expects.
        EXPECT_EQ(Json::Write(row->StoredFields()[field]), stored) << values;
        EXPECT_EQ(row->shown, 3);
    }
}

TEST(BaseEntity, StopsAtTheFirstValueThatDoesNotFit)
{
    using Kind = ValueError::Kind;
    // Format means a text that cannot be read as the type, Overflow a number outside its range,
    // and Cast a kind of value that is never converted. Texts are read more strictly than numbers:
    // the number 2.5 is rounded for an int, but the text "12.5" is refused, and so is the text "1"
    // for a bool.
    const struct { std::string wrong; Kind kind; } cases[] = {
        {R"("i": "abc")", Kind::Format},          {R"("i": "12.5")", Kind::Format},
        {R"("i": "")", Kind::Format},             {R"("i": "+-1")", Kind::Format},
        {R"("f": "nan")", Kind::Format},          {R"("b": "1")", Kind::Format},
        {R"("i": 2147483648)", Kind::Overflow},   {R"("i": "2147483648")", Kind::Overflow},
        {R"("i": -2147483649.0)", Kind::Overflow}, {R"("l": 1e19)", Kind::Overflow},
        {R"("f": 1e39)", Kind::Overflow},         {R"("i": [1])", Kind::Cast},
        {R"("s": {})", Kind::Cast},               {R"("list": {})", Kind::Cast},
        {R"("numbers": 5)", Kind::Cast},          {R"("place": 5)", Kind::Cast},
    };
    for (const auto& [wrong, kind] : cases) {
        const auto row = NewRow<SampleEntity>();
        try {
            // The wrong value stands between two good ones. The id before it has already been
            // taken when the error is thrown, and the season after it is not reached, so a failed
            // update leaves a row partly filled.
            row->UpdateField(*Json::Read(R"({"id": 4, )" + wrong + R"(, "season": 1})")->Map());
            ADD_FAILURE() << wrong;
        } catch (const ValueError& error) {
            EXPECT_EQ(error.kind, kind) << wrong;
        }
        EXPECT_EQ(row->Id(), 4);
        EXPECT_EQ(row->season, Season::None);
    }
}

TEST(BaseEntity, TakesValuesThatNoServerSends)
{
    const auto row = NewRow<SampleEntity>();
    // JSON has no Vector3, so the map is built in code. A value that already has the type of the
    // field is taken as it is.
    row->UpdateField({{"place", Vector3(1, 2, 3)}, {"b", true}});
    EXPECT_EQ(row->place, Vector3(1, 2, 3));
    EXPECT_TRUE(row->b);
}

TEST(BaseEntity, FloatsComeBackAsTheyWere)
{
    const auto row = NewRow<SampleEntity>(), again = NewRow<SampleEntity>();
    // Neither sum has a short decimal form. Writing too few digits would bring back a neighbouring
    // number, and the exact comparisons below would fail.
    row->f = 0.1f + 0.2f;
    row->d = 0.1 + 0.2;
    row->list = {Value("x"), Value(3)};
    ValueMap stored = row->StoredFields();
    stored.Remove("place");  // cannot be written to a file
    again->UpdateField(*Json::Read(Json::Write(stored))->Map());
    EXPECT_EQ(again->f, row->f);
    EXPECT_EQ(again->d, row->d);
    EXPECT_EQ(Json::Write(again->StoredFields()), Json::Write(row->StoredFields()));
}

TEST(Row, ThrowsWhenItIsNone)
{
    Row<SampleEntity> row;
    EXPECT_FALSE(row);
    // Going through an empty row throws an exception that can be caught. Testing or comparing it
    // is allowed and does not throw.
    EXPECT_THROW(row->Id(), EmptyRow);
    EXPECT_EQ(row, nullptr);
}
