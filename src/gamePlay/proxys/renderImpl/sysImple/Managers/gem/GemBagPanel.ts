import { ManagerBase, UIStage } from '#game';
import { baoshibeibaoUI } from '#views';
import type { GemPicker } from './GemBagBox';
import type { GemEntry } from './GemEntry';

/** Lists gems, of which the player chooses those that break another one through. */
export class GemBagPanel extends ManagerBase<baoshibeibaoUI> {
  private _gems: readonly GemEntry[] = [];
  private _done: ((chosen: readonly GemEntry[]) => void) | null = null;
  private _picker: GemPicker | null = null;

  constructor() {
    super(baoshibeibaoUI);
  }

  /** The picker keeps what is chosen. */
  showMe(gems: readonly GemEntry[], done: (chosen: readonly GemEntry[]) => void, picker: GemPicker): void {
    this._gems = gems;
    this._picker = picker;
    this._done = done;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnClose1.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    const { _picker: picker } = this;
    if (!picker) return;
    const piles = new Map<number, GemEntry[]>();
    for (const gem of this._gems) {
      const pile = piles.get(gem.tpl.id);
      if (pile) pile.push(gem);
      else piles.set(gem.tpl.id, [gem]);
    }
    this._ui.listGem.array = [...piles.values()].map((pile) => ({ pile, picker }));
  }

  protected override afterClose(): void {
    const done = this._done;
    this._done = null;
    done?.(this._gems.filter((gem) => this._picker?.isInUpArr(gem)));
  }
}
