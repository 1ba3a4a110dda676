/*
 * Shows an invitation and sends the player's answer. The buttons read dataSource when tapped, so a
 * row that has been given another member answers that one. Robots get the fixed text of ROBOTS as
 * their rank.
 */
import { Box } from '#engine';
import type { pbTeamRaceMemberInfo } from '#netData';
import { answerMember, showMember } from './TeamArenaHallTeamBox';
import { TeamQuery } from './teamRules';

const ROBOTS = '999';

/** Somebody who invites the player. */
export class TeamArenaHallInviteBox extends Box<pbTeamRaceMemberInfo> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnArgee.on('click', this, () => answerMember(TeamQuery.ACCEPT, this.dataSource));
    this.nodes.btnRefuse.on('click', this, () => answerMember(TeamQuery.REFUSE, this.dataSource));
  }

  override set dataSource(member: pbTeamRaceMemberInfo) {
    super.dataSource = member;
    if (member) showMember(this, member, ROBOTS);
  }
}
