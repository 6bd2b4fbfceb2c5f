#pragma once

#include <string>

#include "framework/ContactFormTypeEnum.h"

// A letter as the support desk wants it.
struct SupportTicket {
    ContactFormTypeEnum type;
    std::string mailAddress, text;
    std::string ownerName, clientCode;

    std::string ToJson() const;
};
