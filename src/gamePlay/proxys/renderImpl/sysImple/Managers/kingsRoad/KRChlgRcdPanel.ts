/*
 * Asks for one of two logs of fights, by the chosen tab, and lists the answer with the newest
 * first. Opening the panel and changing the tab both lead to _ask; the answer comes as '31.78' and
 * goes to _show.
 */
import { ManagerBase, StrTools, SysRef, UIStage } from '#game';
import { chaofanduanwei7UI } from '#views';
import type { LadderFight } from './customizers';
import { emUItype } from './krRules';

const MY_TIER = 1486; // 我的段位：
/** Of a fight that nobody has kept. */
const LOST = -1;

/** Fights on the ladder: one's own, and those of the best. */
export class KRChlgRcdPanel extends ManagerBase<chaofanduanwei7UI> {
  constructor() {
    super(chaofanduanwei7UI);
  }

  protected override initManager(): void {
    this.followOpen({ '31.78': ({ info }) => this._show(info) });
  }

  get fights(): readonly LadderFight[] {
    return this._ui.listRcd.array;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { tabRcdType } = this._ui;
    // Chosen before the listener is attached; the first question comes from afterOpen.
    tabRcdType.selectedIndex = 0;
    tabRcdType.on('select', this, this._ask);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.labMyLev.text = `${StrTools.getLocalText(MY_TIER)}${SysRef.krManager.levTpl?.name ?? ''}`;
    this._ask();
  }

  private _ask(): void {
    if (!this.isOpen) return;
    SysRef.krManager.sendOper(this._ui.tabRcdType.selectedIndex ? emUItype.UI_BATTLE_M_LOG : emUItype.UI_BATTLE_P_LOG);
  }

  private _show(info: readonly LadderFight[]): void {
    // filter makes a new array, so the sorting leaves the received one in its order. Times of 100
    // and 300 end up as 300, 100.
    this._ui.listRcd.array = info.filter(({ fightId }) => Number(fightId) !== LOST).sort((a, b) => b.dwTime - a.dwTime);
  }
}
