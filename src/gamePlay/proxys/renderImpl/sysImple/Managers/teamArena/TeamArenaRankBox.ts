/*
 * Fills one row of the ranking from a member that carries its place, and turns a click on the row
 * into a request about that player. shownMember supplies the name, power, points and look, and
 * tells robots from players; the points also pick the tier icon.
 */
import { Box } from '#engine';
import { FeatureTool, MyLogicData, StrTools, SysRef, setTexts, showPlace, Texts } from '#game';
import type { pbTeamRaceMemberInfo } from '#netData';
import { shownMember } from './shownMember';
import { TeamArenaLevelTpl } from './TeamArenaLevelTpl';
import { TeamQuery } from './teamRules';

type RankedMember = pbTeamRaceMemberInfo & {
  /** From 1. */
  readonly idx: number;
};

const texts = {
  power: Texts.POWER,
  points: 1376, // 积分 &0&
};

/** Somebody in the ranking of the team arena; a tap shows another player. */
export class TeamArenaRankBox extends Box<RankedMember> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._show);
  }

  override set dataSource(member: RankedMember) {
    super.dataSource = member;
    // Without a member the setter stops here and leaves the texts and pictures as they were.
    if (!member) return;
    const { idx } = member;
    const who = shownMember(member);
    const { getCurrencyStr, getLocalText } = StrTools;
    showPlace(this, idx);
    const labels = {
      labCP: getLocalText(texts.power, [getCurrencyStr(who.power)]),
      labPoint: getLocalText(texts.points, [who.points]),
    };
    setTexts(this.nodes, labels);
    this.nodes.labName.text = StrTools.asWritten(who.name);
    this.nodes.imgHead.skin = FeatureTool.getIcon(who.look);
    this.nodes.imgPointIcon.skin = `icon/${TeamArenaLevelTpl.at(who.points).icon}`;
    FeatureTool.setCosPortBorder(this.nodes.imgBorder, who.frame);
  }

  private _show(): void {
    const { onlyId: parm1, svrPlantId: parm2 } = this.dataSource;
    // Robots and the player's own row send nothing. The ids are compared as strings, so a number
    // and a string with the same digits count as equal.
    if (!shownMember(this.dataSource).isRobot && `${parm1}` !== `${MyLogicData.roleOnlyId}`)
      SysRef.sendRpcNotice('31.140', { eType: TeamQuery.VIEW, parm1, parm2 });
  }
}
