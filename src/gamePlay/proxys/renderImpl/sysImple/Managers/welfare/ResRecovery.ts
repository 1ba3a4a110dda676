/*
 * Lets the player take back yesterday's missed rewards, free or for currency. The server's list is
 * the only state: rows for either mode are built from it, and they feed both the dots and the
 * list. A claim only sends a request; the panel changes when the next list arrives.
 */
import { IntroPanel, ManagerBase, MyLogicData, RDBinder, RDType, SysRef } from '#game';
import type { pbMissedInfo } from '#netData';
import { ziyuanzhaohuiUI } from '#views';
import type { Recovery } from './ResRecoveryBox';
import { canRecover } from './ResRecoveryBox';
import { ResRecoveryTpl } from './ResRecoveryTpl';

const RULES = 64644000; // 1. 昨天没有做完的事，今天可以找回奖励。 2. 免费找回一半，花鸣玉找回全部。…
/** Modes, as tabs and rows number them. */
const Mode = { FREE: 0, PAID: 1 } as const;

/** Gives back rewards that were missed yesterday: half of them free, or all for premium currency. */
export class ResRecovery extends ManagerBase<ziyuanzhaohuiUI> {
  private _infos: readonly pbMissedInfo[] = [];

  constructor() {
    super(ziyuanzhaohuiUI);
  }

  protected override initManager(): void {
    this.follow({
      '50.33': ({ infos }) => {
        // Must be read before the list is replaced, or the change that makes the tab come or go
        // would go unnoticed.
        const before = this.haveRecovery();
        this._infos = infos;
        this._checkTip();
        // Whoever takes the last one back stays here until they go.
        if (before !== this.haveRecovery() && !this.isOpen) SysRef.welfareManager.freshTabAndView();
      },
      updateBagWealth: this._checkTip,
    });
    this.followOpen({ '50.33': this._render, updateBagWealth: this._render });
  }

  haveRecovery(): boolean {
    // With 3 missed and 2 taken back one is left; 3 of 3 leaves nothing.
    return this._infos.some(({ num, total }) => total > num);
  }

  sendZIYUANZHAOHUI(type: number, isyb: boolean): void {
    SysRef.sendRpcNotice('50.32', { type, isyb });
  }

  protected override initPanel(): void {
    const { btnIntro, imgFreeTip, imgYbTip, tabRecoveryType } = this._ui;
    RDBinder.bindRD(imgFreeTip, RDType.RECOVERY_FREE);
    RDBinder.bindRD(imgYbTip, RDType.RECOVERY_YB);
    tabRecoveryType.on('select', this, this._render);
    btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _rows(type: number): Recovery[] {
    return this._infos.flatMap(({ item, num, total, type: kind }) => {
      // A kind without a table row is skipped, so each row has a name and a price.
      const tpl = ResRecoveryTpl.queryByType(kind);
      return tpl ? [{ tpl, type, nTotal: total, nNum: num, item }] : [];
    });
  }

  private _checkTip(): void {
    const isFree = this._rows(Mode.FREE).some(canRecover);
    RDBinder.sendTip(this, RDType.RECOVERY_FREE, isFree);
    // Depends on the wealth held, which is why changes to the bag's wealth run this check again.
    RDBinder.invite(this, RDType.RECOVERY_YB, MyLogicData.totalYB() > 0 && this._rows(Mode.PAID).some(canRecover));
    // The dot for the whole page follows the free mode alone; a paid recovery does not light it.
    RDBinder.sendTip(this, RDType.RECOVERY, isFree);
  }

  private _render(): void {
    // The tab's index is used directly as the mode, so the order of the tabs must match Mode.
    this._ui.listItem.array = this._rows(this._ui.tabRecoveryType.selectedIndex);
  }
}
