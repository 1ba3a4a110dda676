/*
 * Lets the player mark things in a list and hands the marked ones to a callback on confirming.
 * `choose` stores the request and opens the panel; each tap replaces the chosen array and renders
 * everything anew.
 */
import { ManagerBase } from '#src/gamePlay/proxys/renderImpl/sysImple/ManagerBase';
import { UIStage } from '#src/gamePlay/proxys/renderImpl/sysImple/UIStage';
import { xuanwupinUI } from '#views';
import type { GridEntry } from '../../grid/GridItem';

interface Choice<T extends GridEntry> {
  readonly title: string;
  readonly all: readonly T[];
  readonly chosen?: readonly T[];
  /** At most so many; any number if not given. */
  readonly needed?: number;
  /** Said when there are none. */
  readonly none: string;
  /** Whether a thing can't be chosen; with `tip` it says why. */
  readonly isBusy?: (thing: T, tip: boolean) => boolean;
}

/** Lets the player choose what is used up. */
export class PickPanel extends ManagerBase<xuanwupinUI> {
  private _choice: Choice<GridEntry> = { title: '', all: [], none: '' };
  private _chosen: readonly GridEntry[] = [];
  /** Chosen before the player has touched anything. */
  private _begun = this._chosen;
  private _done: (chosen: readonly GridEntry[]) => void = () => {};

  constructor() {
    super(xuanwupinUI);
  }

  /**
   * Compares the arrays themselves, not their contents: taking a thing and putting it back still
   * counts as an edit.
   */
  override get holdsEdits(): boolean {
    return this._chosen !== this._begun;
  }

  choose<T extends GridEntry>(choice: Choice<T>, done: (chosen: readonly T[]) => void): void {
    this._choice = choice as unknown as Choice<GridEntry>;
    this._begun = this._chosen = choice.chosen ?? [];
    this._done = done as typeof this._done;
    this.openMe();
  }

  protected override initPanel(): void {
    const { btnSure, listPick } = this._ui;
    UIStage.getMe().setFree(this);
    listPick.on('select', this, this._turn);
    btnSure.on('click', this, () => {
      this.closeMe();
      // Passes on whatever is chosen, even if that is fewer than `needed`.
      this._done(this._chosen);
    });
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _turn(index: number): void {
    const { all, needed = Number.POSITIVE_INFINITY } = this._choice;
    const item = all[index];
    if (!item) return;
    // Putting back comes before the checks for busy things and the limit, so it works even when
    // the choice is full. With 2 of 2 chosen, a third thing isn't added. Things are matched by
    // identity, so `chosen` has to hold the same objects as `all`.
    if (this._chosen.includes(item)) this._chosen = this._chosen.filter((each) => each !== item);
    else if (!this._choice.isBusy?.(item, true) && this._chosen.length < needed) this._chosen = [...this._chosen, item];
    this._render();
  }

  private _render(): void {
    const { labCount, labNone, labTitle, listPick } = this._ui;
    const { all, isBusy, needed, none, title } = this._choice;
    labTitle.text = title;
    // Resets the selection so a second tap on the same cell is a change again. Should this report
    // -1, `_turn` finds no item and stops.
    listPick.selectedIndex = -1;
    listPick.array = all.map((item) => ({
      item,
      isChosen: this._chosen.includes(item),
      isBusy: isBusy?.(item, false),
    }));
    labCount.text = needed === undefined ? `${this._chosen.length}` : `${this._chosen.length}/${needed}`;
    labNone.text = all.length ? '' : none;
  }
}
