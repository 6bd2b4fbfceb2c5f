/*
 * Opens canvases from templates and puts each on the layer that its place selects: the stack of
 * screens, the root objects, or apart from both. Most openers go through CanvasTemplate, which
 * calls the Instantiate functions here and then applies a name. Names carry data: a racer's id is
 * written into the name of a panel or canvas. A layer can refuse an object, so a null result is
 * passed on or checked before the canvas is changed. A screen that opens alone also hides the
 * footer and the root canvases.
 */
#include "ui/CommonView.h"

#include "engine/Fills.h"
#include "engine/Templates.h"
#include "engine/Utf16.h"
#include "engine/device/Toast.h"
#include "framework/DebugTools.h"
#include "framework/ExGameObject.h"
#include "framework/state/GameDataManager.h"
#include "framework/state/GlobalValue.h"
#include "framework/touch/ExCustomTrigger.h"
#include "ui/BackButtonPresenter.h"
#include "ui/FadeManager.h"
#include "ui/LevelManager2.h"
#include "ui/LoadingManager.h"
#include "ui/WorldLoader.h"

namespace {
// "Prefabs/UI/Canvas - Feed" gives "Canvas - Feed". Without a slash, rfind returns npos, npos + 1
// wraps to 0, and the whole path is returned.
std::string NameOfPath(const std::string& path) { return path.substr(path.rfind('/') + 1); }

// Passes null through, and with an empty name the canvas keeps the one it has.
Handle<Object> Named(Handle<Object> canvas, const std::string& name)
{
    if (canvas && !name.empty()) canvas->SetName(name);
    return canvas;
}

// Opens the details of a slug. The canvas is named after the slug's id; for the panel `info`, see SetRacer.
Handle<Object> CreateDetail(const char* path, const char* info, int userRacerId, RaceRacerTypeEnum type)
{
    const auto detail = CanvasTemplate{path, CanvasTemplate::OnStackAlone}();
    if (!detail) return nullptr;
    detail->SetName(std::to_string(userRacerId));
    CommonView::SetRacer(detail, info, userRacerId, type);
    return detail;
}

// The canvas holds both results, and exactly one is switched on: the feeding result for true, the
// recovery from exhaustion for false.
void CreateEffectResult(bool isFed)
{
    constexpr CanvasTemplate kCanvas{"Prefabs/UI/Canvas - EffectResult", CanvasTemplate::InWorld};
    const auto result = kCanvas();
    if (!result) return;
    result->FindDescendant("ResultFeed")->SetActive(isFed);
    result->FindDescendant("ResultRecoveryExhaustion")->SetActive(!isFed);
}

// For what should never happen.
Handle<Button> OpenErrorWindow(const std::string& message, std::size_t longest, std::function<void()> afterwards)
{
    constexpr CanvasTemplate kCanvas{"Prefabs/UI/Canvas - ErrorWindow", CanvasTemplate::Apart};
    const auto window = kCanvas();
    LevelManager2::SetActiveEventSystem(true);  // a fade may have disabled touches, and only the answer ends it
    // The limit counts UTF-16 units, not bytes, so the cut cannot fall inside the UTF-8 bytes of a
    // Japanese character. Shorter messages stay whole.
    window->FindDescendant("ErrorMessage")->Get<Text>()->text = FromUtf16(ToUtf16(message).substr(0, longest));
    const auto button = window->FindDescendant("OkButton")->Get<Button>();
    // The window and the callback are captured by value, because the tap comes after this function
    // has returned.
    ExCustomTrigger::OnClick(button).Subscribe(window, [=] {
        window->Destroy();
        afterwards();
    });
    return button;
}

// Gives DebugManager::CreateErrorWindow a function that opens the error window and returns the
// button's host object instead of the button.
const Fills kError{DebugManager::CreateErrorWindow, [](const std::string& message) {
                       return CommonView::CreateErrorWindow(message)->Host();
                   }};
}

// ---- Copies

Handle<Object> CommonView::Instantiate(const std::string& path)
{
    // Unlike the three functions below, this does not go through LevelManager2, so no layer checks
    // the name. The error window, for one, destroys itself when its button is tapped.
    return Templates::Load(path)->Clone();
}

Handle<Object> CommonView::InstantiateRootObject(const std::string& path)
{
    return LevelManager2::Instance()->AddObjectRootObject(Templates::Load(path), NameOfPath(path));
}

Handle<Object> CommonView::InstantiateRootObjectDontDestroy(const std::string& path)
{
    return LevelManager2::Instance()->AddObjectRootObjectDontDestroy(Templates::Load(path), NameOfPath(path));
}

Handle<Object> CommonView::InstantiateStackObject(const std::string& path, bool lastCanvasEnbaled, bool canEqualObject)
{
    const auto layers = LevelManager2::Instance();
    return layers->AddObjectStackObject(Templates::Load(path), NameOfPath(path), lastCanvasEnbaled, canEqualObject);
}

void CommonView::SetRacer(Handle<Object> canvas, const char* panel, int racerId, RaceRacerTypeEnum raceRacerType)
{
    // The name holds both type and id, as a prefix followed by the number. A canvas without this
    // panel is left as it is.
    if (const auto info = canvas->FindDescendant(panel))
        info->SetName(ExRaceRacerTypeEnum::ObjectNamePrefix(raceRacerType) + std::to_string(racerId));
}

namespace {
// The footer stays visible only on screens that it opens itself.
bool HasFooter(const Handle<Object>& screen)
{
    // A screen without a back button counts as having no footer.
    const auto back = BackButtonPresenter::Of(screen);
    return back && back->IsBesideFooter();
}

Handle<Object> OpenAlone(const std::string& path)
{
    // Must be read before the new screen is pushed, or the new screen itself would be the last one
    // on the stack.
    const auto below = LevelManager2::Instance()->GetLastStackObject();
    const auto screen = CommonView::InstantiateStackObject(path, false, false);
    // Leaving before the footer and the root canvases are hidden keeps the current screen intact
    // when the new one is refused.
    if (!screen) return nullptr;
    LevelManager2::Instance()->SetActiveRootObjectCanvas(false);
    LevelManager2::SetActiveFooterUI(false);
    const auto back = BackButtonPresenter::Of(screen);
    // The footer has just been hidden, so the back button is told whether the screen below had
    // one. With nothing below, it gets false.
    if (back) back->EnableShowFooterUI(below && HasFooter(below));
    return screen;
}
}

Handle<Object> CanvasTemplate::operator()() const
{
    // The three stack places differ in what happens to the rest: OnStackAlone also hides the
    // footer and the root canvases, OnStackBeside passes true to keep the canvas below enabled,
    // and OnStack does neither. Apart leaves the switch for the return at the end.
    switch (place) {
    case OnStack: return Named(CommonView::InstantiateStackObject(path, false, false), name);
    case OnStackAlone: return Named(OpenAlone(path), name);
    case OnStackBeside: return Named(CommonView::InstantiateStackObject(path, true, false), name);
    case InWorld: return Named(CommonView::InstantiateRootObject(path), name);
    case AcrossWorlds: return Named(CommonView::InstantiateRootObjectDontDestroy(path), name);
    case Apart: break;
    }
    return Named(CommonView::Instantiate(path), name);
}

// The canvas is opened under its plain name first and then renamed: "register_" with the subject
// "3" becomes "register_3". A refused canvas stays null.
Handle<Object> CanvasTemplate::operator()(const std::string& subject) const { return Named((*this)(), name + subject); }

// ---- Messages and questions

Handle<AlertDialog> CommonView::CreateSystemWindow(const std::string& message, bool activeOkButton,
                                                   HorizontalAlign anchor)
{
    constexpr CanvasTemplate kCanvas{"Prefabs/UI/Canvas - SystemWindow", CanvasTemplate::Apart};
    // Needs no null check: a canvas that is opened Apart passes no layer that could refuse it, and
    // a missing template throws.
    const auto dialog = kCanvas()->GetFirstBelow<AlertDialog>();
    dialog->SetActiveOkButton(activeOkButton);
    dialog->SetSystemValue(message, anchor);
    return dialog;
}

Handle<Button> CommonView::CreateErrorWindow(const std::string& message)
{
    // The error may have come up behind a loading display or a fade. The answer clears both, and
    // the player goes on from the current screen, without the return to the title that the next
    // function makes.
    return OpenErrorWindow(message, 8000, [] {
        LoadingManager::Instance()->Hide(LoadingManager::HideType::Weak);
        FadeManager::Instance()->ExecuteFadeIn(0.2f);
    });
}

Handle<Button> CommonView::CreateErrorWindowReLoadTitle(const std::string& message)
{
    return OpenErrorWindow(message, 1000, [] { WorldLoader::Get().ExecuteReLoadTitle(); });
}

void CommonView::CreateToast(const std::string& msg) { Toast::Get().Show(msg); }

// ---- All about one slug

Handle<Object> CommonView::CreateBroodmareDetail(int userRacerId, RaceRacerTypeEnum raceRacerType)
{
    return CreateDetail("Prefabs/UI/Canvas - BroodmareDetail", "UserBroodmareInfo2", userRacerId, raceRacerType);
}

Handle<Object> CommonView::CreateFoalDetail(int userRacerId, RaceRacerTypeEnum raceRacerType)
{
    return CreateDetail("Prefabs/UI/Canvas - FoalDetail", "UserFoalInfo2", userRacerId, raceRacerType);
}

Handle<Object> CommonView::CreateRacerDetail(int userRacerId, RaceRacerTypeEnum raceRacerType,
                                             bool isEnableRetireButton)
{
    const auto detail = CreateDetail("Prefabs/UI/Canvas - RacerDetail", "UserSireInfo3", userRacerId, raceRacerType);
    // The button belongs to the template, so it is set either way instead of relying on its
    // initial state.
    if (detail) detail->FindDescendant("RetireButton")->SetActive(isEnableRetireButton);
    return detail;
}

Handle<Object> CommonView::CreateSireDetail(int userRacerId, RaceRacerTypeEnum raceRacerType)
{
    return CreateDetail("Prefabs/UI/Canvas - SireDetail", "UserSireInfo2", userRacerId, raceRacerType);
}

namespace {
constexpr CanvasTemplate kPedigree{"Prefabs/UI/Canvas - Pedigree", CanvasTemplate::OnStackAlone};
constexpr const char* kPedigreeHeader = "UserRacerInfoHeader";
}

void CommonView::CreatePedigree(int userRacerId, RaceRacerTypeEnum raceRacerType)
{
    if (const auto pedigree = kPedigree()) SetRacer(pedigree, kPedigreeHeader, userRacerId, raceRacerType);
}

void CommonView::CreatePedigree()
{
    const auto pedigree = kPedigree();
    // Without an id there is no racer to write into the header's name, so the header is hidden.
    if (pedigree) ExGameObject::SafeSetActive(pedigree->FindDescendant(kPedigreeHeader), false);
}

// ---- Others

void CommonView::CreateFeedEffectResult() { CreateEffectResult(true); }
void CommonView::CreateExhaustionEffectResult() { CreateEffectResult(false); }

Handle<Button> CommonView::CreateEnergyRecovery()
{
    const auto screen = CanvasTemplate{"Prefabs/UI/Canvas - EnergySelectBaseSireList", OnStackAlone}();
    // The screen's template must have a back button whose object also carries a Button. Null means
    // that the screen was refused.
    return screen ? BackButtonPresenter::Of(screen)->Host()->Get<Button>() : nullptr;
}

void CommonView::CreateOverSellFoalUI(const std::string& name, bool enableBackButtonPresenter)
{
    const auto screen = CanvasTemplate{"Prefabs/UI/Canvas - OverSellFoal", OnStackAlone}();
    if (!screen) return;
    // An empty name keeps the one from the template: CheckRoom's caller for foals passes "" and
    // true, and so changes neither the name nor the back button.
    if (!name.empty()) screen->SetName(name);
    if (!enableBackButtonPresenter) BackButtonPresenter::Of(screen)->SetEnabled(false);
}

void CommonView::CreateGeneralWebView(const std::string& url)
{
    // The canvas takes no arguments, so the address must be stored before it opens.
    // CreateNewsWebView uses the same variable, so each call replaces the address of the other.
    GlobalValue::_generalWebViewUrl = url;
    CanvasTemplate{"Prefabs/UI/Canvas - GeneralWebView", OnStackAlone}();
}

void CommonView::CreateNewsWebView(const std::string& url)
{
    GlobalValue::_generalWebViewUrl = url;
    CanvasTemplate{"Prefabs/UI/Canvas - NewsWebView", OnStackAlone}();
}

void CommonView::CreateDummyUI()
{
    const auto nothing = Object::MakeApart("Dummy");
    // Uses the same flags as OnStack, but with an object made here instead of a loaded template.
    LevelManager2::Instance()->AddObjectStackObject(nothing.get(), nothing->Name(), false, false);
}

Handle<Object> CommonView::GetEnoughActivePointBinder()
{
    const std::string name = "EnoughActivePointBinder";
    // An existing binder is reused, so repeated calls do not pile up objects with the same name.
    const auto binder = ExGameObject::SafeFind(name);
    return binder ? binder : Object::Make(name);
}

void CommonView::ShowSlugHud(bool isActive)
{
    for (const auto& plate : GameDataManager::Instance()->SlugHudList) ExGameObject::SafeSetActive(plate, isActive);
}

// ---- Battles

namespace {
Handle<Object> OpenWithoutHeader(const char* path)
{
    const auto screen = CanvasTemplate{path, CanvasTemplate::OnStackAlone}();
    // Done only after the screen has opened; if it is refused, the header remains for the screen
    // that is still there.
    if (screen) LevelManager2::SetActiveHeaderUI(false);
    return screen;
}
}

Handle<Object> CommonView::CreateBattleSelectSlug() { return OpenWithoutHeader("Prefabs/UI/Canvas - BattleSelectSlug"); }

void CommonView::CreateBattleEntryWindow()
{
    // Has to come before the new screen is pushed, or the clearing would take that screen as well.
    LevelManager2::Instance()->ClearStackRootObject();
    OpenWithoutHeader("Prefabs/UI/Canvas - BattleEntry");
}

void CommonView::CreateBattleWindow() { OpenWithoutHeader("Prefabs/UI/Canvas - BattleRaceCard"); }
