/*
 * Measures one round of copying a screen: clone a loaded canvas, run the pending starts, destroy
 * the clone and free its memory. The template is written to a folder of its own and loaded once
 * before the loop, so neither file access nor parsing counts. Each round gets rid of its clone
 * before the next begins, so copies don't pile up.
 */
#include <benchmark/benchmark.h>

#include "OwnFolder.h"
#include "engine/Templates.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace {
class CanvasOfGoods : public Component {
public:
    void OnStart() override { AButton->interactable = true; }

private:
    FIELD(Handle<Button>, AButton, BButton, CButton, DButton);
    FIELD(Handle<Text>, AName, BName, CName, DName, ACost, BCost, CCost, DCost);
    FIELD(Handle<Image>, AIcon, BIcon, CIcon, DIcon, ALimit, BLimit, CLimit, DLimit);
};
// Nothing reads this constant. Constructing it is what counts, because the canvas names its
// component only as text.
const ComponentType<CanvasOfGoods> kType;

// 50 objects: the canvas, nine panels, and four cards of ten.
constexpr auto kCanvas = R"(<canvas component="CanvasOfGoods">
  <each of="Head Body Foot Left Right Back Over Under Side"><panel name="{}" color="#fffaea" radius="18"/></each>
  <each of="A B C D">
    <button name="{}Button" x="16" y="400" width="300" height="132" color="#88ae45" lipHeight="5">
      <text name="{}Name" x="140" y="10">おいしい水</text> <text name="{}Cost">20万</text>
      <image name="{}Icon" width="100" height="100"/> <image name="{}Limit" width="80" height="30"/>
      <text name="Effect">体重 6kg 回復</text> <panel name="Pill" color="#fffaea" radius="18"/>
      <image name="Coin" width="30" height="30"/> <text name="Unit">G</text> <text name="Note"/>
    </button>
  </each>
</canvas>)";
}

static void CloneCanvas(benchmark::State& state)
{
    const OwnFolder folder("canvas");
    Files::Write(folder.path + "/Canvas.xml", kCanvas);
    App app;
    const auto canvas = Templates::Load("Canvas");
    for (auto _ : state) {
        const auto clone = canvas->Clone();
        // Must come before DestroyNow, so that the round includes OnStart.
        app.stage().RunStarts();
        clone->DestroyNow();
        app.stage().FreeMemory();
    }
}
BENCHMARK(CloneCanvas)->Unit(benchmark::kMicrosecond);
