/*
 * Shows the tiers of total damage and claims those that were reached. The claimed tiers come from
 * outside, through `openPanel` or `refreshDamage`, and are kept, so that the panel can be drawn
 * again without asking. Damage and tiers are read from `NianMonsterTools` at each drawing.
 */
import type { PointerInput } from '#engine';
import { canClaim } from '#src/game/orv/render/sysTools/utils/claims';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { huodongboss2UI } from '#views';
import type { ActFrameManager } from '../activity/ActFrameManager';
import { ActivityImpl } from '../activity/ActivityImpl';
import { Ask } from './BeastEvent';
import { NianMonsterTools } from './NianMonsterTools';
import { targetOf, tierRows } from './tierRows';

/** `recWay`: all were claimed, or the panel has just opened. */
const ALL = 1;

/** What a player's damage to a beast brings, tier by tier. */
export class NianMonsterDamage extends ActivityImpl<huodongboss2UI> {
  private _claimed: readonly number[] = [];
  private _recWay = ALL;

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, huodongboss2UI);
  }

  get type(): number {
    return NianMonsterTools.Type.NIANMONSTER;
  }

  /** 2 after a single claim: then the list stays where it is. */
  get recWay(): number {
    return this._recWay;
  }
  /**
   * 0 or a missing value falls back to `ALL`, so the list scrolls.
   */
  set recWay(way: number) {
    this._recWay = way || ALL;
  }

  openPanel(claimed: readonly number[]): void {
    // Has to be stored before opening, because `afterOpen` draws from it.
    this._claimed = claimed;
    this.openMe();
  }

  protected override mouse_click({ target }: PointerInput): void {
    if (target === this._ui.btnReset) this.clickBtnReset();
  }

  /** Claims all that was reached. */
  protected clickBtnReset(): void {
    this.sendRpcNotice('16.82', { optype: Ask.DAMAGE });
    // After claiming everything, the list may move on to the next target.
    this.recWay = ALL;
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.refreshDamage(this._claimed);
  }

  protected override afterClose(): void {
    super.afterClose();
    this.recWay = ALL;
  }

  protected override renderPanel(): void {
    this._ui.labTitle.text = this.title;
    this.refreshDamage(this._claimed);
  }

  refreshDamage(claimed: readonly number[]): void {
    this._claimed = claimed;
    // While closed there is nothing to draw, but the claimed tiers are already stored for the next
    // opening.
    if (!this.isOpen) return;
    const { btnReset, labDamage, listDamage } = this._ui;
    const damage = NianMonsterTools.getAlldamage(this.type);
    const rows = tierRows(NianMonsterTools.queryHitTpls(this.type), damage, claimed, this.type);
    labDamage.text = StrTools.getCurrencyStr(damage);
    btnReset.disabled = !rows.some(canClaim);
    listDamage.array = rows;
    // Leaves one row visible above the target: for target 5 the list starts at 4, and for 0 it
    // stays at 0.
    if (this.recWay === ALL) listDamage.scrollTo(Math.max(0, targetOf(rows) - 1));
  }
}
