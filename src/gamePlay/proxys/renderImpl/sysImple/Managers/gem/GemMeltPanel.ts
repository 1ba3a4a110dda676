import type { ItemEntry } from '#game';
import { HTMLColor, ItemTpl, ManagerBase, StrTools, UIStage } from '#game';
import { baoshichongzhuUI } from '#views';

const [TITLE, MELT, GIVES] = [1588, 2130, 2131];
const MOST = 4;

/** Shows what melting gives back, before it is done. */
export class GemMeltPanel extends ManagerBase<baoshichongzhuUI> {
  private _items: readonly ItemEntry[] = [];
  private _callback: (() => void) | null = null;

  constructor() {
    // Recasting asks in the same words' place.
    super(baoshichongzhuUI, null, null, false);
  }

  showMe(items: readonly ItemEntry[], callback: () => void): void {
    this._items = items;
    this._callback = callback;
    this.openMe();
  }

  protected get words(): { readonly title: string; readonly act: string; readonly desc: string } {
    const { getLocalText } = StrTools;
    const names = this._items.map(({ dwBaseId, dwCount }) => `${ItemTpl.queryByID(dwBaseId)?.name}*${dwCount}`);
    return {
      title: getLocalText(TITLE),
      act: getLocalText(MELT),
      desc: `${getLocalText(MELT)}${getLocalText(GIVES)}${names.join('、')}`,
    };
  }

  protected override initPanel(): void {
    UIStage.getInstance().setFree(this);
    this._ui.btnCancel.on('click', this, this.closeMe);
    this._ui.btnOper.on('click', this, () => {
      const { _callback: go } = this;
      this.closeMe();
      go?.();
    });
  }

  protected override afterOpen(): void {
    const { btnOper, labDesc, labTitle, listItem } = this._ui;
    const { act, desc, title } = this.words;
    labTitle.text = title;
    btnOper.label = act;
    labDesc.innerHTML = StrTools.formatHTML(desc, HTMLColor.NORMAL_NEW_BROWN, 22);
    listItem.array = this._items;
    listItem.width = Math.min(this._items.length, MOST) * listItem.cellWidth - listItem.spaceX;
    listItem.centerX = 0;
  }

  protected override afterClose(): void {
    this._callback = null;
  }
}
