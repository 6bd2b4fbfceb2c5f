#pragma once

#include <string>

// By its nine characters an owner is found as a friend. They are easier to read out in groups: "123 - 456 - 789".
std::string InvitationIdText(const std::string& invitationId);
