/*
 * Groups an invitation id for display; shorter ids come back unchanged, and characters after the
 * ninth are dropped.
 */
#include "data/InvitationId.h"

#include "framework/text/Format.h"

std::string InvitationIdText(const std::string& invitationId)
{
    if (invitationId.size() < 9) return invitationId;
    return Format("{0} - {1} - {2}", {invitationId.substr(0, 3), invitationId.substr(3, 3), invitationId.substr(6, 3)});
}
