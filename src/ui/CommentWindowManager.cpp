/*
 * SetUp chooses the looks and keeps the comment, and OnStart types it; later comments replace it
 * through SetCommentValue.
 */
#include "ui/CommentWindowManager.h"

#include "framework/touch/ExCustomTrigger.h"
#include "ui/CommentaryManager.h"
#include "ui/TypeComment.h"

namespace {
const ComponentType<CommentWindowManager> kType;
}

void CommentWindowManager::OnStart()
{
    ExCustomTrigger::OnClick(AlphaBlockPanel).Subscribe(this, [this] { Host()->Destroy(); });
    SetCommentValue(_comment);
}

void CommentWindowManager::SetUp(bool alphaBlockPanel, Type commentType, const std::string& commentValue,
                                 bool activeAlertDialog)
{
    constexpr int kFarmer = 1, kTrainer = 2;
    // Any type but Farm shows the trainer.
    const bool isFarmer = commentType == Type::Farm;
    CommentImage->sprite = isFarmer ? FarmMaster : TrainingMaster;
    CommentTypeValue->text = CommentaryManager::Instance()->GetCommentatorName(isFarmer ? kFarmer : kTrainer);
    _comment = commentValue;

    BlockPanel->SetActive(false);
    NextCommentArrow->SetActive(false);
    AlphaBlockPanel->Host()->SetActive(alphaBlockPanel);
    alertDialog->Host()->SetActive(activeAlertDialog);
}

void CommentWindowManager::SetCommentValue(const std::string& value)
{
    // Ends the previous typing first, so that two routines do not write into the same text.
    _typing.Stop();
    CommentValue->text.clear();
    // Kept so that a comment set before OnStart is the one typed there, and not the older one from
    // SetUp.
    _comment = value;
    _typing = Start(TypeComment(CommentValue, value));
}
