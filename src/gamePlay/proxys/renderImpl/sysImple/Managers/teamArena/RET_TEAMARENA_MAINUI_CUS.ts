/*
 * Puts the server's mark into the names of the player and the companion. An absent member stays
 * absent, and the message is copied, not changed. The match and ranking customizers share marked.
 */
import type { ICmdCustomizer } from '#game';
import { StrTools } from '#game';
import type { pbTeamRaceMemberInfo, pbTeamRaceReturnMainUIData } from '#netData';

/** With the mark of their server. */
export const marked = (member: pbTeamRaceMemberInfo): pbTeamRaceMemberInfo => ({
  ...member,
  szName: StrTools.nameWithZone(member.szName, member.onlyId),
});

export class RET_TEAMARENA_MAINUI_CUS implements ICmdCustomizer {
  customizeBody(info: pbTeamRaceReturnMainUIData): pbTeamRaceReturnMainUIData {
    const { myInfo, otherInfo } = info;
    return { ...info, myInfo: myInfo && marked(myInfo), otherInfo: otherInfo && marked(otherInfo) };
  }
}
