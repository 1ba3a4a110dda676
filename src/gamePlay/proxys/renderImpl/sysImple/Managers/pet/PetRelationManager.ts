/*
 * Holds which bonds are active, tells how much they add to a pet and lists them on their page. The
 * server's 13.74 replaces the active set, from which the counting rows are drawn; rateOf and
 * powerOf read those rows when PetManager asks. Syncs, pet changes and money lead to _check, which
 * renews the hint, the open page and PetActPanel.
 */
import { timer } from '#engine';
import { ManagerBase, RDBinder, SysRef, TplTable, UIStage, UITools } from '#game';
import { zhanlingtujianUI } from '#views';
import { countingBonds } from './bondRules';
import { canPayBond, isReady } from './bondState';
import { PetActPanel } from './PetActPanel';
import { PetRelationTpl } from './PetRelationTpl';

const DOT = 416;

/** Bonds among pets, which strengthen all that belong to them. */
export class PetRelationManager extends ManagerBase<zhanlingtujianUI> {
  private _active: ReadonlySet<number> = new Set();
  /**
   * The active rows that countingBonds lets through. It is derived from _active, so both must be
   * renewed together.
   */
  private _counting: readonly PetRelationTpl[] = [];

  constructor() {
    super(zhanlingtujianUI);
  }

  protected override initManager(): void {
    const check = (): void => timer.callLater(this, this._check);
    this.follow({
      '13.74': ({ ids }) => this._sync(ids),
      '2.47': check,
      petRefresh: check,
      updateBagWealth: check,
    });
  }

  /** The rows of a bond, by star. */
  getTpl(id: number): readonly PetRelationTpl[] {
    return this._rows.filter((row) => row.id === id);
  }
  isAct(index: number): boolean {
    return this._active.has(index);
  }
  /** Its pets are there, the star before is active, and it can be paid. */
  canAct(index: number): boolean {
    const row = this._rows.find((each) => each.index === index);
    return !!row && !this.isAct(index) && !this.isAhead(row) && isReady(row) && canPayBond(row);
  }
  /** The star before it comes first. */
  isAhead({ index, star }: PetRelationTpl): boolean {
    // Relies on the stars of a bond having consecutive indices: star 3 at index 13 needs index 12
    // to be active. Star 1 has nothing before it.
    return star > 1 && !this.isAct(index - 1);
  }

  // --- What bonds add to a pet, in ten-thousandths
  rateOf(type: number, sign: number): number {
    return this._of(sign)
      .flatMap(({ rwd }) => rwd)
      .reduce((sum, rate) => sum + (rate.type === type ? rate.value : 0), 0);
  }
  powerOf(sign: number): number {
    return this._of(sign).reduce((sum, { cp }) => sum + cp, 0);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._render();
    const { listRelation } = this._ui;
    // The first bond with something to activate is brought into view; without one the index is -1.
    const ready = listRelation.array.findIndex(({ tip }) => tip);
    UITools.reveal(listRelation, ready);
  }

  private get _rows(): readonly PetRelationTpl[] {
    return TplTable.getTbl(PetRelationTpl).getAll();
  }

  private _of(sign: number): PetRelationTpl[] {
    // A row counts for each pet whose sign it lists, so one bond strengthens several pets.
    return this._counting.filter((row) => row.sign.includes(sign));
  }

  /** Of each bond the highest star that is active, else the first one. */
  private _render(): void {
    const ids = new Set(this._rows.map(({ id }) => id));
    this._ui.listRelation.array = Array.from(ids, (id) => {
      const rows = this.getTpl(id);
      // Taking the last active row as the highest star relies on the table listing a bond's stars
      // in rising order.
      const tpl = rows.findLast(({ index }) => this.isAct(index)) ?? rows[0];
      return { tpl, tip: rows.some(({ index }) => this.canAct(index)) };
    });
  }

  private _sync(ids: readonly number[]): void {
    this._active = new Set(ids);
    this._counting = countingBonds(this._rows.filter(({ index }) => this._active.has(index)));
    // Comes after _counting is renewed, since recounting the heroes may ask for the new rates and
    // powers.
    SysRef.pet.strengthChanged();
    this._check();
  }

  private _check(): void {
    const isOpen = SysRef.funcopenManager.sysAvailable(SysRef.pet.FUN_ID);
    RDBinder.invite(this, DOT, isOpen && this._rows.some(({ index }) => this.canAct(index)));
    if (this.isOpen) this._render();
    PetActPanel.getMe().refresh();
  }
}
