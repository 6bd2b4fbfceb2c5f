/*
 * Checks the child helpers on a small tree, list > Viewport > Content > row, including what they
 * do with an empty handle.
 */
#include "framework/ExGameObject.h"

#include <gtest/gtest.h>

#include "engine/App.h"
#include "engine/ui/Canvas.h"

struct ExGameObjectTest : testing::Test {
    // Declared first, so the app exists before the objects are made and outlives their handles.
    App app;
    const Handle<Object> list = Object::Make("list"), content = Object::Make("Content", Object::Make("Viewport", list)),
                         row = Object::Make("row", content);
};

TEST_F(ExGameObjectTest, AnEmptiedListIsEmptyAtOnce)
{
    ExGameObject::DestroyAllChild(content);
    // The row is detached at once but destroyed only by the next tick.
    EXPECT_TRUE(row);
    EXPECT_TRUE(ExGameObject::FindAllChild(content).empty());
    app.Tick(0.1);
    EXPECT_FALSE(row);
}

TEST_F(ExGameObjectTest, WhatIsMissingDoesNoHarm)
{
    EXPECT_EQ(ExGameObject::SafeFindChild(list, "Viewport/Content"), content);
    // Paths start at the direct children, and Content lies one level deeper.
    const auto missing = ExGameObject::SafeFindChild(list, "Content");
    EXPECT_FALSE(missing);
    ExGameObject::SetActiveChild(missing, "row", false);
    ExGameObject::SafeDestroyRootGameObject(missing);
    EXPECT_FALSE(ExGameObject::SafeGetComponent<Canvas>(missing));
    EXPECT_TRUE(ExGameObject::FindAllChild(missing).empty());
}

TEST_F(ExGameObjectTest, HiddenPartsCountWhenAsked)
{
    content->SetActive(false);
    // Only Viewport is left, because row is hidden along with its parent; asking for hidden ones
    // adds Content and row.
    EXPECT_EQ(ExGameObject::GetChildren(list, false).size(), 1u);
    EXPECT_EQ(ExGameObject::GetChildren(list, true).size(), 3u);
}
