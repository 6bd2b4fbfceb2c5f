/*
 * Pushes canvases onto LevelManager2 and compares what can be seen after each step. The fixture
 * builds a home from two bars and the root canvas Farm, while pushed canvases go onto a stack of
 * their own. Shown writes both layers and the bars into one string, which the long table compares
 * step by step, each step starting from what the last one left.
 */
#include "ui/LevelManager2.h"

#include "engine/ui/Canvas.h"
#include "support/GameTest.h"

struct LevelManager2Test : GameTest {
    LevelManager2Test()
    {
        for (const char* const bar : {"Canvas - HeaderUI", "Canvas - FooterUI"})
            layers->AddObjectRootObjectDontDestroy(NewCanvas().get(), bar);
        layers->AddObjectRootObject(NewCanvas().get(), "Farm");
    }

    // Callers pass get() of a temporary that dies with the statement, so what stays in the layers
    // has to be a copy.
    static std::unique_ptr<Object> NewCanvas()
    {
        auto canvas = Object::MakeApart("template");
        canvas->Add<Canvas>();
        return canvas;
    }
    // Gives null when the top has the same name already, unless canEqualObject allows it. With
    // enable the canvas right below stays visible, otherwise only the new one does.
    Handle<Object> Push(const char* name, bool enable = false, bool canEqualObject = false)
    {
        return layers->AddObjectStackObject(NewCanvas().get(), name, enable, canEqualObject);
    }
    // The enabled canvases, the lowest first, and a dot for each hidden bar.
    std::string Shown() const
    {
        std::string shown;
        for (const auto& layer : {layers->RootObject(), layers->StackRootObject()})
            for (const auto& screen : layer->Children())
                if (screen->Get<Canvas>()->IsEnabled()) shown += screen->Name() + " ";
        for (const auto& bar : {layers->HeaderUI(), layers->FooterUI()})
            if (!bar->IsActive()) shown += ".";
        return shown;
    }
    void HideHome()
    {
        layers->SetActiveRootObjectCanvas(false);
        LevelManager2::SetActiveHeaderUI(false);
        LevelManager2::SetActiveFooterUI(false);
    }

    const Handle<LevelManager2> layers = LevelManager2::Instance();
};

TEST_F(LevelManager2Test, PushedCanvasesCoverEachOtherAndComeBack)
{
    // After D the stack is A B C C 17 D; the rename is what lets a second D in. Back by two leaves
    // A B C C, and taking the top alone leaves A B C with nothing shown. Clearing five then
    // empties the stack and brings the home back. That happens only when a canvas was popped: with
    // an empty stack at the start, or after ClearStackRootObject, the home stays hidden.
    const struct { const char* what; std::function<void()> act; std::string shown; } steps[] = {
        {"nothing to pop", [&] { HideHome(), layers->ClearLastStackObject(1); }, ".."},
        {"a first one", [&] { Push("A"); }, "A .."},
        {"a list over it", [&] { Push("B", true); }, "A B .."},
        {"a list over that", [&] { Push("C", true); }, "B C .."},
        {"the same again", [&] { EXPECT_FALSE(Push("C")); }, "B C .."},
        {"the same, where that is meant", [&] { EXPECT_TRUE(Push("C", false, true)); }, "C .."},
        {"one with a new name", [&] { Push("D")->SetName("17"), Push("D"); }, "D .."},
        {"back by two", [&] { layers->ClearLastStackObject(2); }, "C .."},
        {"the top alone", [&] { layers->ClearOnlyLastStackObject(), Play(0.1); }, ".."},
        {"a hidden one is shown by its name", [&] { layers->SetActiveStackObjectByName("B", true); }, "B .."},
        {"more than there are", [&] { layers->ClearLastStackObject(5); }, "Farm "},
        {"all at once", [&] { Push("A"), Push("B"), HideHome(), layers->ClearStackRootObject(); }, ".."},
        {"another one", [&] { Push("A"); }, "A .."},
        {"back to the farm", [&] { layers->ClearLastStackObject(1); }, "Farm "},
    };
    for (const auto& [what, act, shown] : steps) {
        act();
        EXPECT_EQ(Shown(), shown) << what;
    }
}

TEST_F(LevelManager2Test, APartFindsItsCanvas)
{
    const auto screen = Push("A");
    auto part = screen;
    // The search looks at 20 objects, the part itself included: from depth 19 it just reaches the
    // canvas, from depth 20 it gives null.
    for (int depth = 0; depth <= 20; ++depth, part = Object::Make("part", part))
        EXPECT_EQ(layers->GetRootCanvas(part), depth < 20 ? screen->Get<Canvas>() : nullptr) << depth;
}

TEST_F(LevelManager2Test, ABlockedScreenAnswersAfterASecond)
{
    Play(0.1);
    LevelManager2::BlockingUI();
    // The block ends by itself: it still holds at 0.9 seconds and is gone by 1.1.
    Play(0.9);
    EXPECT_FALSE(layers->IsEnableEventSystem());
    Play(0.2);
    EXPECT_TRUE(layers->IsEnableEventSystem());
}
