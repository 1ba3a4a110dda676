/*
 * Shows the copies on offer, lets the player turn each on or off, and hands the choice to the
 * caller. openCopies must be used to open it, as it stores the list, the limit and the callback
 * that the rest reads. Only btnSure calls back; closing in another way drops the choice.
 */
import { ManagerBase, UIStage } from '#game';
import { wenzhangjuexing1UI } from '#views';
import type { Badge } from './Badge';

/** Chooses the copies that an awakening uses up. */
export class BadgeAwkBag extends ManagerBase<wenzhangjuexing1UI> {
  private _all: readonly Badge[] = [];
  private _chosen: readonly Badge[] = [];
  private _needed = 0;
  private _done: (copies: readonly Badge[]) => void = () => {};

  constructor() {
    super(wenzhangjuexing1UI);
  }

  openCopies(
    all: readonly Badge[],
    chosen: readonly Badge[],
    needed: number,
    done: (copies: readonly Badge[]) => void,
  ): void {
    Object.assign(this, { _all: all, _chosen: chosen, _needed: needed, _done: done });
    this.openMe();
  }

  protected override initPanel(): void {
    const { btnSure, listCopy } = this._ui;
    UIStage.getInstance().setFree(this);
    listCopy.on('select', this, this._turn);
    btnSure.on('click', this, () => {
      this._done(this._chosen);
      this.closeMe();
    });
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _turn(index: number): void {
    const badge = this._all[index];
    // An index without a badge, such as -1, changes nothing.
    if (!badge) return;
    // Compares objects, not ids, so what was chosen before must come from the same list. With 2
    // needed and 2 chosen, a third is ignored until one is turned off.
    if (this._chosen.includes(badge)) this._chosen = this._chosen.filter((each) => each !== badge);
    else if (this._chosen.length < this._needed) this._chosen = [...this._chosen, badge];
    this._render();
  }

  private _render(): void {
    const { labCount, labNone, listCopy } = this._ui;
    listCopy.selectedIndex = -1;
    listCopy.array = this._all.map((item) => ({ item, isChosen: this._chosen.includes(item) }));
    labCount.text = `${this._chosen.length}/${this._needed}`;
    labNone.visible = !this._all.length;
  }
}
