import { StrTools, SysRef, TipsBase } from '#game';
import type { stCertGetApplyPlayerRet, stInviteMsg } from '#netData';
import { guild7UI } from '#views';
import { closeToMembers } from './forOfficers';

const COUNT = 1528; // 申请人数：&0&/&1&
const MOST = 100;

/** Who wants to join the player's guild. */
export class ClanApplyListPanel extends TipsBase<guild7UI> {
  private _applicants: readonly stInviteMsg[] = [];

  constructor() {
    super(guild7UI);
  }

  protected override initManager(): void {
    this.follow({ '6.8': this.updateApplyList, '6.1': this.closeMe });
    this.followOpen({ clanupdated: () => closeToMembers(this) });
  }

  override beforeOpen(): boolean {
    this.sendRpcNotice('6.7', {});
    return true;
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnAgree.on('click', this, () => this._decide('6.9'));
    this._ui.btnRefuse.on('click', this, () => this._decide('6.34'));
  }

  protected override afterOpen(): void {
    this.renderInfo();
  }

  updateApplyList({ msg }: stCertGetApplyPlayerRet): void {
    this._applicants = msg.toSorted((a, b) => Number(a.dwHour) - Number(b.dwHour));
    if (this.uiLoader?.view && this.isOpen) this.renderInfo();
  }

  protected override renderInfo(): void {
    this._ui.listApply.array = this._applicants;
    this._ui.btnAgree.visible = this._ui.btnRefuse.visible = this._applicants.length > 0;
    this._ui.labAppNum.text = StrTools.getLocalText(COUNT, [this._applicants.length, MOST]);
  }

  private _decide(cmd: '6.9' | '6.34'): void {
    const { maxNum, nowNum } = SysRef.myClanData;
    // One more than there is room for: officers hear once that the guild is full.
    const most = cmd === '6.9' ? Math.max(0, maxNum - nowNum) + 1 : this._applicants.length;
    for (const { onlyid } of this._applicants.slice(0, most)) this.sendRpcNotice(cmd, { onlyid: String(onlyid) });
    this.closeMe();
  }
}
