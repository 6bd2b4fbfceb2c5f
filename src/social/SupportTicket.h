#pragma once

#include <string>

#include "framework/enums/ContactFormTypeEnum.h"

// A letter in the format of the support desk.
struct SupportTicket {
    ContactFormTypeEnum type;
    std::string mailAddress, text;
    std::string ownerName, clientCode;

    std::string ToJson() const;
};
