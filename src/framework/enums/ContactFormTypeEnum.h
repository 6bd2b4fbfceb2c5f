#pragma once

#include <string>

// What a message to the support desk is about.
enum class ContactFormTypeEnum { PlaceHolder, Payment, Backup, Opinion, Other };

namespace ExContactFormTypeEnum {
std::string GetText(ContactFormTypeEnum type);
std::string GetTag(ContactFormTypeEnum type);  // by which the desk sorts its tickets
}
