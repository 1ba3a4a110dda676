import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { RDType } from '../../RDType';
import { SysRef } from '../../SysRef';
import type { BtnPosZiTpl } from '../funEntrance/BtnPosZiTpl';
import { getSubKey } from './getSubKey';

/** Shows while its function is closed, and says when it opens. */
const SHOWS_CLOSED = 1;

/** One tab of an icon frame. */
export class BottomViewSubInfoData {
  readonly subKey: string;
  readonly funId: number;
  /** Its red dot: the manager's, or one of its own. */
  redType: number;
  /** The manager's answer: until one is bound, there is nothing to show. */
  showOtherParm = false;
  /** Why the manager refuses. */
  otherTips: (() => string) | null = null;

  constructor(
    private readonly _row: BtnPosZiTpl,
    subParm: string,
  ) {
    this.funId = Number(_row.funId);
    this.subKey = getSubKey(this.funId, subParm);
    // Several icons have a tab for the same kind of activity.
    this.redType = RDType.genType(this.funId, Number(subParm) || 0, Number.parseInt(_row.id, 10) || 0);
  }

  get text(): string {
    return this._row.text;
  }

  get isLocked(): boolean {
    return !SysRef.funcopenManager.sysAvailable(this.funId);
  }

  /** When its function opens; '' when it is open. */
  get lockText(): string {
    return this.isLocked ? SysRef.funcopenManager.panelOpenDesc(this.funId) : '';
  }

  get btnVis(): boolean {
    return this.showOtherParm && (this._row.state === SHOWS_CLOSED || !this.isLocked);
  }

  /** With `showTip`, a message says why not. */
  getIsCanOpen(showTip: boolean): boolean {
    if (!SysRef.funcopenManager.panelCanOpen(this.funId, showTip)) return false;
    if (this.showOtherParm) return true;
    if (showTip) SendMsgTools.message(this.otherTips?.() || StrTools.getLocalText(2469 /* 活动尚未开启 */));
    return false;
  }
}
