/*
 * Draws a member of the team with points, tier and power, and offers the one button that breaks
 * the team up. Whether the box is the player's own decides the button's label, when it shows, what
 * is asked and which request goes out.
 */
import { Box } from '#engine';
import { cardOf, MessageBox, MyLogicData, StrTools, SysRef, Texts } from '#game';
import type { pbTeamRaceMemberInfo } from '#netData';
import { shownMember } from './shownMember';
import { TeamArenaLevelTpl } from './TeamArenaLevelTpl';
import { TeamQuery } from './teamRules';

/** A member of the player's team; `other` when there is a companion. */
type ShownMember = pbTeamRaceMemberInfo & { readonly other?: boolean };

const texts = {
  power: Texts.POWER,
  points: 1376, // 积分 &0&
  leave: 1377, // 退出队伍
  dismiss: 1378, // 请离队友
  askLeave: 1379,
  askDismiss: 1380,
  tier: 1381, // 段位：&0&
};

export class TeamArenaMemberBox extends Box<ShownMember> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnOption.on('click', this, this._ask);
  }

  override set dataSource(member: ShownMember) {
    // Must come first, because _isOwn reads dataSource to choose the button below.
    super.dataSource = member;
    if (!member) return;
    const who = shownMember(member);
    const { getCurrencyStr, getLocalText } = StrTools;
    const tier = TeamArenaLevelTpl.at(who.points);
    this.nodes.imgMyIcon.skin = cardOf(who);
    this.nodes.labMyName.text = who.name;
    this.nodes.labPoint.text = getLocalText(texts.points, [who.points]);
    this.nodes.labCp.text = getLocalText(texts.power, [getCurrencyStr(who.power)]);
    this.nodes.labRank.text = getLocalText(texts.tier, [tier.name]);
    this.nodes.imgPointIcon.skin = `icon/${tier.icon}`;
    const button = this.nodes.btnOption;
    button.label = getLocalText(this._isOwn ? texts.leave : texts.dismiss);
    // The player can leave only when there is a companion; the companion can be dismissed only
    // while the message gives no power for them.
    button.visible = this._isOwn ? !!member.other : !member.power;
  }

  private get _isOwn(): boolean {
    // Compared as text, so ids match even if one is a number and the other a string.
    return `${this.dataSource?.onlyId}` === `${MyLogicData.roleOnlyId}`;
  }

  private _ask(): void {
    const [text, eType] = this._isOwn ? [texts.askLeave, TeamQuery.LEAVE] : [texts.askDismiss, TeamQuery.DISMISS];
    // The request goes out only from the callback of the question.
    MessageBox.showMsg(StrTools.getLocalText(text), () => SysRef.sendRpcNotice('31.140', { eType }));
  }
}
