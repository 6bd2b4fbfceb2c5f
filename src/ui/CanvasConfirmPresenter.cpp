/*
 * Sets up who speaks and which panels are active, and types the comment in a routine that a newer
 * comment replaces.
 */
#include "ui/CanvasConfirmPresenter.h"

#include "store/master/MasterJockeyModel.h"
#include "ui/CommentaryManager.h"
#include "ui/TypeComment.h"

namespace {
const ComponentType<CanvasConfirmPresenter> kType;

std::string SpeakerOf(ConfirmWindowTypeEnum type)
{
    constexpr int kFarmer = 1, kTrainer = 2;
    // A jockey's name comes from the one selected for the race; types other than Jockey and Farm
    // get the trainer's.
    if (type == ConfirmWindowTypeEnum::Jockey)
        return MasterJockeyModel::Get()->FindSelectedRaceJockey()->NameTextToString();
    return CommentaryManager::Instance()->GetCommentatorName(type == ConfirmWindowTypeEnum::Farm ? kFarmer : kTrainer);
}
}

void CanvasConfirmPresenter::SetUp(ConfirmWindowTypeEnum commentType, bool activeAlphaBlockPanel, bool activeAlertDialog)
{
    TypeValue->text = SpeakerOf(commentType);
    AlphaBlockPanel->SetActive(activeAlphaBlockPanel);
    // The opposite of the line above, so that one of the two panels is active at a time.
    BlockPanel->SetActive(!activeAlphaBlockPanel);
    alertDialog->Host()->SetActive(activeAlertDialog);
}

void CanvasConfirmPresenter::SetCommentValue(const std::string& comment, bool activeNextCommentArrow)
{
    // Stopped before the text is cleared, or the old routine could go on writing into the new
    // comment.
    _typing.Stop();
    CommentValue->text.clear();
    if (comment.empty()) return;
    _typing = Start([=, this]() -> Routine {
        co_await TypeComment(CommentValue, comment);
        NextCommentArrow->SetActive(activeNextCommentArrow);
    });
}
