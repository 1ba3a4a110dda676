/*
 * Draws one reward box of the day and decides what a tap on it does. Binding a row fills the
 * number and the closed preview; `setState` then sets the marks for due and claimed, and `_tap`
 * reads its case back from those marks instead of keeping flags of its own. The row must be bound
 * before `setState`, which takes both icons from it.
 */
import { Box } from '#engine';
import { ItemTool, SendMsgTools, SysRef, Texts } from '#game';
import { CSArenaCmd } from './CSArenaCmd';
import type { CSArenaDailyTpl } from './CSArenaDailyTpl';

const ITEM = 106;

/** A box of the day: a tap claims it, or shows what it holds. */
export class PreviewRwdBox extends Box<CSArenaDailyTpl> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btn.on('click', this, this._tap);
  }

  override set dataSource(row: CSArenaDailyTpl) {
    super.dataSource = row;
    if (!row) return;
    this.nodes.num.text = `${row.time}`;
    const preview = this.nodes.preview;
    const items = ItemTool.splitAsItems(row.rwds);
    const list = preview.nodes.rwds;
    list.array = items.map(({ dwBaseId, dwCount }) => ({ dwBaseId, dwCount: 1, value: dwCount }));
    // Three items make a list of 318; with `list.x` at 10 the preview becomes 338, with the same
    // margin on both sides.
    list.width = items.length * ITEM;
    preview.width = list.width + 2 * list.x;
    this.showPreview = false;
  }

  /** Whether it can be claimed, and was. */
  setState(isDue: boolean, isClaimed: boolean): void {
    const [closed, open] = this.dataSource.icon.split('|');
    this.nodes.tip.visible = isDue && !isClaimed;
    this.nodes.gotted.visible = isClaimed;
    this.nodes.btn.resID = isClaimed ? open : closed;
  }

  get showPreview(): boolean {
    return this.nodes.preview.visible;
  }
  set showPreview(shows: boolean) {
    // A box that is due or claimed refuses to show its preview, whoever asks; hiding works in any
    // state.
    const isPlain = !this.nodes.tip.visible && !this.nodes.gotted.visible;
    this.nodes.preview.visible = shows && isPlain;
  }

  private _tap(): void {
    if (this.nodes.tip.visible)
      SysRef.sendRpcNotice('31.3', { querytype: CSArenaCmd.TYPE_DAYBOX, parm1: this.dataSource.id });
    else if (this.nodes.gotted.visible) SendMsgTools.messageLocalText(Texts.CLAIMED);
    else SysRef.csArenaManager.togglePreview(this);
  }
}
