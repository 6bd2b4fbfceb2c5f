#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/InputField.h"
#include "framework/BasePresenter.h"

// What opens as long as the game has no title: a book of names, made of the parts that all its screens share.
class FirstScreen : public BasePresenter {
public:
    void OnStart() override;

private:
    void Write();
    void AddCard(const std::string& name);
    Routine Erase(Handle<Object> card, std::string name);

    FIELD(Handle<InputField>, NameInput);
    FIELD(Handle<Button>, WriteButton, BackButton);
    FIELD(Handle<Object>, NameCard);
};

class FirstNameCard : public Component {
public:
    FIELD(Handle<Text>, NameText);
    FIELD(Handle<Image>, Face);
    FIELD(Handle<Button>, EraseButton);
};

// A question over everything else; the back key says no.
class FirstQuestion : public BasePresenter {
public:
    static RoutineOf<bool> Ask(std::string question);

private:
    FIELD(Handle<Object>, Paper);
    FIELD(Handle<Text>, QuestionText);
    FIELD(Handle<Button>, YesButton, NoButton);
};
