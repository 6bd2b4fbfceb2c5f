/*
 * Pairs each subject of a support message with the text shown to the player and the tag sent along
 * with it. Both getters read the same row, so text and tag can't drift apart.
 */
#include "framework/enums/ContactFormTypeEnum.h"

#include "engine/TableOf.h"

namespace {
struct Type { ContactFormTypeEnum key; const char* text; const char* tag; };
// PlaceHolder's text only asks the player to choose; it names no subject.
constexpr auto kTypes = TableOf<Type>({
    {ContactFormTypeEnum::PlaceHolder, "- 選択してください -", ""},
    {ContactFormTypeEnum::Payment, "課金について", "payment"},
    {ContactFormTypeEnum::Backup, "バックアップについて", "backup"},
    {ContactFormTypeEnum::Opinion, "ご意見・ご要望", "opinion"},
    {ContactFormTypeEnum::Other, "その他お問い合わせ", "other"},
});
}

std::string ExContactFormTypeEnum::GetText(ContactFormTypeEnum type) { return kTypes[type].text; }
std::string ExContactFormTypeEnum::GetTag(ContactFormTypeEnum type) { return kTypes[type].tag; }
