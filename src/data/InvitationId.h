#pragma once

#include <string>

// The nine characters of an invitation id in groups: "123 - 456 - 789".
std::string InvitationIdText(const std::string& invitationId);
