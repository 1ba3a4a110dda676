import { timer } from '#engine';
import { formatHTML } from '#src/game/orv/render/sysTools/utils/braceMarkup';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { countOf } from '#src/gamePlay/proxys/logicImpl/itemCounts';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { ManagerBase } from '#src/gamePlay/proxys/renderImpl/sysImple/ManagerBase';
import { UIStage } from '#src/gamePlay/proxys/renderImpl/sysImple/UIStage';
import { chexiaoUI } from '#views';
import { ItemGetPanel } from '../../item/ItemGetPanel';

interface Returns {
  readonly title: string;
  /** What happens, as markup. */
  readonly words: string;
  readonly items: readonly ItemEntry[];
  /** Of the button. */
  readonly act: string;
  readonly cost?: ItemEntry;
  /** The caller itself shows what has come back. */
  readonly isTold?: boolean;
}

/** Ms within which the server answers. */
const PATIENCE = 5000;

/** Shows what comes back for something, and what that costs, before it is done, and once more when it is there. */
export class ReturnsPanel extends ManagerBase<chexiaoUI> {
  private _returns: Returns = { title: '', words: '', items: [], act: '' };
  private _go: () => void = () => {};
  /** What is on its way, with how many of each there will be. */
  private _due: ReadonlyMap<ItemEntry, number> = new Map();

  constructor() {
    // Several ask in this way: each has a view of its own.
    super(chexiaoUI);
  }

  ask(returns: Returns, go: () => void): void {
    this._returns = returns;
    this._go = go;
    this.openMe();
  }

  protected override initManager(): void {
    this.follow({ itemCmdUpdateBagItem: this._arrived, updateBagWealth: this._arrived });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnCancel.on('click', this, this.closeMe);
    this._ui.btnOper.on('click', this, () => {
      const { cost, isTold, items } = this._returns;
      if (cost && MyLogicData.isNotEnough([cost], true)) return;
      this.closeMe();
      if (!isTold) this._await(items);
      this._go();
    });
  }

  private _await(items: readonly ItemEntry[]): void {
    this._due = new Map(items.map((item) => [item, countOf(item.dwBaseId) + item.dwCount]));
    timer.once(PATIENCE, this, () => (this._due = new Map()));
  }

  private _arrived(): void {
    const { _due: due } = this;
    // Heroes and the like lie elsewhere: the first that is there stands for all.
    if (![...due].some(([{ dwBaseId }, count]) => countOf(dwBaseId) >= count)) return;
    this._due = new Map();
    ItemGetPanel.showPanel([...due.keys()]);
  }

  protected override afterOpen(): void {
    const { boxCost, btnOper, labDesc, labTitle, listItem } = this._ui;
    const { act, cost, items, title, words } = this._returns;
    labTitle.text = title;
    labDesc.innerHTML = formatHTML(words, '#242424', 22);
    btnOper.label = act;
    listItem.array = items;
    boxCost.visible = cost !== undefined;
    if (cost) boxCost.setItem(cost);
  }
}
