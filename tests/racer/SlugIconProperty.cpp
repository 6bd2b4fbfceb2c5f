/*
 * Checks when a slug's icon shows a face and what happens to its rank, for owned slugs, for slugs
 * of the master table and for no slug at all. The fixture adds a component to the cloned icon and
 * binds the icon's parts to the property in it. After that the tests call its initializers,
 * repeatedly on the same icon, and look up the parts by name.
 */
#include "racer/SlugIconProperty.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "engine/Templates.h"
#include "engine/templates/Binding.h"
#include "store/master/MasterBaseRacerModel.h"
#include "support/GameTest.h"

namespace {
// BindParts takes a component, so the property is tested as a field of one. The leading :: names
// the type, because the field has the same name.
class IconHolder : public Component {
public:
    FIELD(::SlugIconProperty, SlugIconProperty);
};

struct SlugIconPropertyTest : GameTest {
    SlugIconPropertyTest()
    {
        holder = Templates::Load("Prefabs/Racer/SlugIcon")->Clone()->Add<IconHolder>();
        BindParts(*holder);
    }
    Handle<Object> Part(const char* name) const { return holder->Host()->FindDescendant(name); }
    // Both parts have to agree: if mouth and placeholder are on together, this counts as no face.
    bool HasFace() const { return Part("MouthImage")->IsActive() && !Part("NoImageValue")->IsActive(); }

    Handle<IconHolder> holder;
};
}

TEST_F(SlugIconPropertyTest, FoalsHaveNoFaceYet)
{
    Have<UserModel>(R"([{"id": 1, "egt": 60}])");
    // In month 60, class 10 has a face at 24 months (60 - 36) but not at 23. Class 16 has none
    // even at 60 months, and class 5 has one at 10.
    const struct { int racerClass, birth; bool hasFace; } owned[] = {
        {10, 37, false}, {10, 36, true}, {16, 0, false}, {5, 50, true}};
    for (const auto& [racerClass, birth, hasFace] : owned) {
        Have<UserRacerModel>(R"([{"id": 1, "eyi": 3, "cli": )" + std::to_string(racerClass) +
                             R"(, "bgt": )" + std::to_string(birth) + "}]");
        holder->SlugIconProperty.Initialize(UserRacerModel::Get()->FindById(1));
        EXPECT_EQ(HasFace(), hasFace) << racerClass << " " << birth;
    }
    EXPECT_EQ(Part("RightEyeImage")->Get<Image>()->sprite.Path(), "Slugs/SlugFaceTexture/right_eye_3");

    // For these the month is passed in. Class 5 has a face from 22 on, and also with -1; class 10
    // has none with either.
    const struct { int racerClass, month; bool hasFace; } others[] = {
        {5, -1, true}, {5, 21, false}, {5, 22, true}, {10, -1, false}, {10, 22, false}};
    for (const auto& [racerClass, month, hasFace] : others) {
        Have<MasterBaseRacerModel>(R"([{"id": 1, "racerClassId": )" + std::to_string(racerClass) + "}]");
        holder->SlugIconProperty.Initialize(MasterBaseRacerModel::Get()->FindById(1), month);
        EXPECT_EQ(HasFace(), hasFace) << racerClass << " " << month;
    }
}

TEST_F(SlugIconPropertyTest, ARankThatIsSwitchedOffStaysAsItIs)
{
    Have<MasterBaseRacerModel>(R"([{"id": 1, "racerClassId": 5, "rarityId": 9}])");
    const auto rank = Part("IconRarityValue");
    rank->SetActive(false);
    // Differs from the S that rarity 9 gives, so an untouched text can be told from a rewritten
    // one.
    rank->Get<Text>()->text = "A+";
    holder->SlugIconProperty.Initialize(MasterBaseRacerModel::Get()->FindById(1));
    EXPECT_EQ(rank->Get<Text>()->text, "A+");
    rank->SetActive(true);
    holder->SlugIconProperty.Initialize(MasterBaseRacerModel::Get()->FindById(1));
    EXPECT_EQ(rank->Get<Text>()->text, "S");

    // The icon still shows rank S from the call before, so this has to clear away what was there.
    holder->SlugIconProperty.InitializeNullRacer();
    EXPECT_FALSE(HasFace());
    EXPECT_FALSE(Part("IconRarity")->IsActive());
}
