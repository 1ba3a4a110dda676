/*
 * Draws members of the hall and sends answers to them. showMember and answerMember serve the
 * invitation rows as well; the row class here adds the invite button. An answer closes the hall,
 * so the player is back at what lies behind it.
 */
import type { Holds, Label, Picture } from '#engine';
import { Box } from '#engine';
import { FeatureTool, StrTools, SysRef, setTexts, Texts } from '#game';
import type { pbTeamRaceMemberInfo } from '#netData';
import { shownMember } from './shownMember';
import { TeamArenaHallPanel } from './TeamArenaHallPanel';
import { TeamQuery } from './teamRules';

const texts = {
  power: Texts.POWER,
  points: 1367, // 积分 &0&
  unranked: Texts.UNRANKED,
};

type MemberRow = Holds<{
  readonly labName: Label;
  readonly labPoint: Label;
  readonly labCP: Label;
  readonly labRank: Label;
  readonly imgHead: Picture;
  readonly imgBorder: Picture;
}>;

/** Writes who somebody of the hall is. */
export function showMember({ nodes }: MemberRow, member: pbTeamRaceMemberInfo, rankOfRobots: string): void {
  // Name, points, power and looks come from shownMember, but the rank from the member itself. Rank
  // 3 reads 第3名 and rank 0 the unranked text; robots take the text the caller passes.
  const who = shownMember(member);
  const { getCurrencyStr, getLocalText } = StrTools;
  const labels = {
    labPoint: getLocalText(texts.points, [who.points]),
    labCP: getLocalText(texts.power, [getCurrencyStr(who.power)]),
    labRank: who.isRobot ? rankOfRobots : member.rank > 0 ? `第${member.rank}名` : getLocalText(texts.unranked),
  };
  setTexts(nodes, labels);
  nodes.labName.text = StrTools.asWritten(who.name);
  FeatureTool.setPortrait(nodes.imgHead, nodes.imgBorder, who.look, who.frame);
}

/** Answers somebody of the hall, which closes. */
export function answerMember(eType: number, { onlyId: parm1, svrPlantId: parm2 }: pbTeamRaceMemberInfo): void {
  // The two ids together name the member to the server; eType says what is answered.
  SysRef.sendRpcNotice('31.140', { eType, parm1, parm2 });
  TeamArenaHallPanel.getMe().closeMe();
}

/** Somebody whom the player may invite. */
export class TeamArenaHallTeamBox extends Box<pbTeamRaceMemberInfo> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnInvite.on('click', this, () => {
      // The name is left with the manager before the request goes out, so that its page can say
      // whose reply is awaited.
      SysRef.teamArenaManager.asked = StrTools.asWritten(shownMember(this.dataSource).name);
      answerMember(TeamQuery.INVITE, this.dataSource);
    });
  }

  override set dataSource(member: pbTeamRaceMemberInfo) {
    super.dataSource = member;
    if (member) showMember(this, member, StrTools.getLocalText(texts.unranked));
  }
}
