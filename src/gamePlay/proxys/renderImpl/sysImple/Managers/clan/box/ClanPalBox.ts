/*
 * Shows one guild member and leads to what can be done with them. A tap on the row asks for that
 * player's details, and a tap on its button opens the options of the member panel. Both handlers
 * read `dataSource` when tapped, so they follow whatever member the row holds by then.
 */
import type { Label, PointerInput } from '#engine';
import { Box } from '#engine';
import { FeatureTool, MyLogicData, StrTools, SysRef, TimerServer } from '#game';
import type { simpleClanMember } from '#netData';
import { ClanJobType } from '../ClanJobType';
import { ClanMemberPanel } from '../ClanMemberPanel';

const MINUTE = 60;
const HOUR = 3600;
const DAY = 86400;
const TOTAL = 1687; // 累计捐献：&0&
const TODAY = 1688; // 今日捐献：&0&
const JOB = 1689; // 职位：&0&
const ACTIVITY = 1690; // 活跃等级：&0&
const ONLINE = 1691; // 在线
const AGO = 1692; // 前在线
const JUST_NOW = 1693; // 刚刚在线
/** Formats of how long ago somebody was there. */
const DAYS = 714; // [day]天
const HOURS = 2536; // [h]小时
const MINUTES = 2320; // [m]分钟

/** Since when somebody is away, so many seconds ago. */
export function awayFor(seconds: number): string {
  const { getLocalText } = StrTools;
  if (seconds <= MINUTE) return getLocalText(JUST_NOW);
  // The largest unit that fits wins: 3599 seconds are told in minutes, 3600 in hours. The
  // formatter is given milliseconds, hence the factor of 1000.
  const format = seconds >= DAY ? DAYS : seconds >= HOUR ? HOURS : MINUTES;
  return `${TimerServer.formatByMiniSec(getLocalText(format), seconds * 1000, true)}${getLocalText(AGO)}`;
}

/** A member of the player's guild. */
export class ClanPalBox extends Box<simpleClanMember> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnOper.on('click', this, (event: PointerInput) => {
      // Without this the tap would also reach the row's own handler and request the player's
      // details.
      event.stopPropagation();
      ClanMemberPanel.getMe().showOpt(this, this.dataSource);
    });
    this.on('click', this, (event: PointerInput) => {
      // The player's own row returns before stopping the event, so that tap goes on to whatever
      // holds the row.
      if (this._isMine) return;
      event.stopPropagation();
      SysRef.othersManager.reqTargetInfo(this.dataSource.onlyId);
    });
  }

  override set dataSource(member: simpleClanMember) {
    super.dataSource = member;
    if (!member) return;
    const { actLev, conValTotal, conValue, cretlevel, cretName, headframeId, headId, offline, online, power } = member;
    const { getLocalText } = StrTools;
    FeatureTool.setPortrait(this.nodes.imgIcon, this.nodes.imgBorder, headId, headframeId);
    const name = this._write(this.nodes.labName, StrTools.asWritten(cretName));
    this._write(this.nodes.labLev, `${cretlevel}`);
    this._write(this.nodes.labContr, getLocalText(TOTAL, [StrTools.getCurrencyStr(Number(conValTotal))]));
    this._write(this.nodes.labCurContr, getLocalText(TODAY, [StrTools.getCurrencyStr(Number(conValue))]));
    this._write(this.nodes.job, getLocalText(JOB, [ClanJobType.getJobName(power)]));
    this._write(this.nodes.labActiveLev, getLocalText(ACTIVITY, [actLev]));
    const state = name.nodes.labState;
    // `offline` is a moment in server seconds, not a duration, so it is subtracted from the
    // present.
    state.text = online ? getLocalText(ONLINE) : `（${awayFor(MyLogicData.data.srvSysSec - offline)}）`;
    state.color = online ? '#2cb48b' : '#878787';
    // Measured after the name is written, so that the state stands 8 to the right of its new
    // width.
    state.x = name.shownWidth + 8;
    // Only members of lower power can be managed; equals get no button.
    this.nodes.btnOper.visible = !this._isMine && power < SysRef.myClanData.ClanPower;
  }

  private get _isMine(): boolean {
    return this.dataSource.cretName === MyLogicData.name;
  }

  /**
   * Hands the label back so that the caller can go on to its child nodes.
   */
  private _write<L extends Label>(label: L, text: string): L {
    label.text = text;
    return label;
  }
}
