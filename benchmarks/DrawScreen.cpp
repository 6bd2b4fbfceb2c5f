/*
 * Measures whole frames of a list screen, once standing still and once scrolling. ListScreen does
 * the setup for both: it fills a folder of its own, loads and clones the canvas and runs the first
 * frames, all before the timed loop. The loops then only tick the app, and the scrolling one also
 * moves the list before each tick.
 */
#include <benchmark/benchmark.h>

#include "OwnFolder.h"
#include "engine/Templates.h"
#include "engine/draw/Display.h"

namespace {
constexpr auto kCanvas = R"(<canvas>
  <scroll name="Races" style="list" x="0" y="80" width="640" height="960">
    <each of="1 2 3 4 5 6 7 8 9 10">
      <panel name="Race{}" style="card">
        <panel style="plate-red" x="12" y="12" width="76">G{}</panel> <text style="title" x="100" y="8" width="300" height="48">なめなめ杯{}</text>
        <image sprite="icons/sun" right="12" y="12" width="44" height="44"/> <panel style="rule" x="12" y="61" width="584"/>
        <text style="line" x="12" y="68" width="200" height="34">古都(右)　外</text> <text style="value" x="188" y="68" width="120" height="34">{}200m</text>
        <text style="field-name" x="12" y="140" width="90" height="34">1着賞金</text> <text style="value" x="96" y="140" width="200" height="34">{}億8000万G</text>
        <image sprite="slug/glad" x="270" y="70" width="80" height="80"/> <button style="cream medium" x="356" y="112" width="92">詳細</button>
        <button style="green" x="456" y="74" width="140" height="98">出走</button>
      </panel>
    </each>
  </scroll>
  <panel style="header-bar"><panel style="pill" x="14" y="12" width="176"/> <image sprite="icons/flame" x="16" y="13" width="40" height="40"/>
    <text style="value" x="60" y="12" width="120" height="42">04:07</text></panel>
  <panel style="footer-bar" layout="row" gap="16" padding="4 8">
    <each of="対戦 フレンド なめクジ ショップ メニュー"><button style="tab">{}<image name="Icon" sprite="icons/flags"/></button></each>
  </panel>
</canvas>)";

// Header, footer, and a list of ten rows between them.
struct ListScreen {
    ListScreen()
    {
        Files::Write(folder.path + "/styles.xml", Files::ReadText(folder.assets + "/styles.xml"));
        Files::Write(folder.path + "/Races.xml", kCanvas);
        // The folder now stands in for the assets too, so the pictures must be reachable through
        // it. A link avoids copying them.
        std::filesystem::create_directory_symlink(folder.assets + "/Pictures", folder.path + "/Pictures");

        app.service<Display>().SetMeadow(Sprite("worlds/meadow"));
        list = Templates::Load("Races")->Clone()->FindDescendant("Content");
        // Two ticks before the timing keep work that is done only in the first frames out of the
        // figures.
        for (int i = 0; i < 2; ++i) app.Tick(1.0 / 60);
    }

    // The order matters: the folder must be in use before the app is built, and is deleted only
    // after the app is gone.
    const OwnFolder folder{"screen"};
    App app;
    Handle<Object> list;
};
}

static void DrawScreen(benchmark::State& state)
{
    ListScreen screen;
    for (auto _ : state) screen.app.Tick(1.0 / 60);
}
BENCHMARK(DrawScreen)->Unit(benchmark::kMillisecond);

static void DrawScreenScrolling(benchmark::State& state)
{
    ListScreen screen;
    const Vector2 top = screen.list->AnchoredPosition();
    int moved = 0;
    for (auto _ : state) {
        // The offset changes in every frame and stays within 0 to 899: 7, 14 and so on up to 896,
        // then 903 % 900 = 3.
        screen.list->SetAnchoredPosition(top + Vector2(0, moved = (moved + 7) % 900));
        screen.app.Tick(1.0 / 60);
    }
}
BENCHMARK(DrawScreenScrolling)->Unit(benchmark::kMillisecond);
