import { chexiaoUI } from '#views';
import { formatHTML } from '../../../../../../../game/orv/render/sysTools/utils/braceMarkup';
import type { ItemEntry } from '../../../../../../../game/resource/pattern/resource/templates/ItemEntry';
import { MyLogicData } from '../../../../../logicImpl/MyLogicData';
import { ManagerBase } from '../../../ManagerBase';
import { UIStage } from '../../../UIStage';

interface Returns {
  readonly title: string;
  /** What happens, as markup. */
  readonly words: string;
  readonly items: readonly ItemEntry[];
  /** Of the button. */
  readonly act: string;
  readonly cost?: ItemEntry;
}

const COLUMNS = 4;

/** Shows what comes back for something, and what that costs, before it is done. */
export class ReturnsPanel extends ManagerBase<chexiaoUI> {
  private _returns: Returns = { title: '', words: '', items: [], act: '' };
  private _go: () => void = () => {};

  constructor() {
    // Several ask in this way: each has a view of its own.
    super(chexiaoUI, null, null, false);
  }

  ask(returns: Returns, go: () => void): void {
    this._returns = returns;
    this._go = go;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getInstance().setFree(this);
    this._ui.btnCancel.on('click', this, this.closeMe);
    this._ui.btnOper.on('click', this, () => {
      const { cost } = this._returns;
      if (cost && MyLogicData.isNotEnough([cost], true)) return;
      this.closeMe();
      this._go();
    });
  }

  protected override afterOpen(): void {
    const { boxCost, btnOper, labDesc, labTitle, listItem } = this._ui;
    const { act, cost, items, title, words } = this._returns;
    labTitle.text = title;
    labDesc.innerHTML = formatHTML(words, '#242424', 22);
    btnOper.label = act;
    listItem.array = items;
    listItem.width = Math.min(items.length, COLUMNS) * listItem.cellWidth - listItem.spaceX;
    listItem.centerX = 0;
    boxCost.visible = cost !== undefined;
    if (cost) boxCost.setItem(cost);
  }
}
