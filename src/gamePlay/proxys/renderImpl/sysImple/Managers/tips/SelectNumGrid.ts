import { IconGridNameCellL, ItemType, SendMsgTools, UtilTool } from '#game';
import type { Choice } from './SelectBoxTip';
import { SelectBoxTip } from './SelectBoxTip';
import { SelectTips1 } from './SelectTips1';

const TOO_MANY = 1386; // 最多选择&0&种道具

/** An option with its counter. */
export class SelectNumGrid extends IconGridNameCellL {
  /** Different options that one use takes. */
  static readonly MAX_SELECT = 10;

  override set dataSource(choice: Choice) {
    super.dataSource = choice;
    const icon = this._icon;
    // Only another box has more to tell.
    icon.mouseEnabled = icon.isFun = ItemType.isSelectItem(choice.item);
    icon.clickFunc(() => SelectTips1.getMe().open(choice.item));
    this.nodes.red.on('click', this, this._takeOne);
    this.nodes.add.on('click', this, this._addOne);
    this._show();
  }

  get SelectItem(): { readonly itemid: number; readonly itemcount: number } | null {
    const choice = this._choice;
    return choice && UtilTool.buildstBaseItemInfo(choice.index, choice.selectCount);
  }

  refreshButtons(): void {
    this.nodes.add.disabled = SelectBoxTip.getMe().Max === 0;
    this.nodes.red.disabled = !this._choice?.selectCount;
  }

  private get _choice(): Choice | null {
    return this.dataSource as Choice | null;
  }

  private _takeOne(): void {
    this._change(-1);
  }

  private _addOne(): void {
    this._change(1);
  }

  private _change(by: number): void {
    const choice = this._choice;
    if (!choice || choice.selectCount + by < 0) return;
    const panel = SelectBoxTip.getMe();
    const { MAX_SELECT } = SelectNumGrid;
    if (panel.hasSelect.length >= MAX_SELECT && !panel.hasSelect.includes(choice.index)) {
      SendMsgTools.messageLocalText(TOO_MANY, [MAX_SELECT]);
      return;
    }
    choice.selectCount += by;
    panel.Used += by;
    this._show();
  }

  private _show(): void {
    this.nodes.num.text = `${this._choice?.selectCount ?? 0}`;
    this.refreshButtons();
  }
}
