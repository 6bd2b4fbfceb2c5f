/*
 * Wires two buttons of the title screen, one to delete the local data and one to step to the next
 * environment. The text shows the environment together with the build date.
 */
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "framework/AppDefine.h"
#include "framework/BasePresenter.h"
#include "framework/text/Format.h"
#include "framework/touch/ExCustomTrigger.h"
#include "net/LocalData.h"

namespace {
// Buttons that reset this device or change the server. Only compiled for developers.
class DebugTitlePresenter : public BasePresenter {
public:
    void OnStart() override
    {
        ExCustomTrigger::OnClick(ResetButton).Subscribe(this, [] { LocalData::DeleteAll(); });
        ExCustomTrigger::OnClick(EnvButton).Subscribe(this, [this] {
            AppDefine::NextEnvironment();
            // Written after the switch, so that it names the new environment. Before the first tap
            // the text is not touched.
            EnviromentText->text = Format("{0} {1}", {AppDefine::ENVIROMENT(), AppDefine::buildDate});
        });
    }

private:
    FIELD(Handle<Button>, ResetButton, EnvButton);
    FIELD(Handle<Text>, EnviromentText);
};
const ComponentType<DebugTitlePresenter> kType;
}
