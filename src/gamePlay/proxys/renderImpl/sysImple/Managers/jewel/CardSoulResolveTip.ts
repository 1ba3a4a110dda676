import type { GridItem } from '#game';
import { ItemGetPanel, ItemTool, ManagerBase, QueryTools, Steps, UIStage } from '#game';
import { yinghunfenjieUI } from '#views';
import { SOULS, soulsOf } from './soulsOf';

/** Turns souls and pieces of heroes into what the shop of souls takes. */
export class CardSoulResolveTip extends ManagerBase<yinghunfenjieUI> {
  private _item: GridItem | null = null;
  private _steps: Steps | null = null;

  constructor() {
    super(yinghunfenjieUI);
  }

  protected override initManager(): void {
    this.follow({
      '2.6': ({ dwRet, items, szCmdID }) =>
        szCmdID === '3.93' && !dwRet && ItemGetPanel.showPanel(ItemTool.srv2Client(items)),
    });
  }

  open(item: GridItem): void {
    this._item = item;
    this.openMe();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    this._steps = new Steps(_ui, (count) => this._show(count), 1);
    _ui.btnCancel.on('click', this, this.closeMe);
    _ui.btnResolve.on('click', this, () => {
      const { _item: item } = this;
      if (item) this.sendRpcNotice('3.93', { itemid: item.dwBaseId, count: this._steps?.count ?? 1 });
      this.closeMe();
    });
  }

  protected override afterOpen(): void {
    const { _item: item } = this;
    if (item) this._steps?.reset(Math.max(1, item.dwCount));
  }

  private _show(count: number): void {
    const { _item: item, _ui } = this;
    if (!item) return;
    const { baseInfo } = QueryTools.readItemTemplate({ ...item });
    _ui.boxItem.dataSource = { dwBaseId: item.dwBaseId, dwCount: count };
    _ui.boxGain.dataSource = { dwBaseId: SOULS, dwCount: count * soulsOf(baseInfo.type, baseInfo.quality) };
  }
}
