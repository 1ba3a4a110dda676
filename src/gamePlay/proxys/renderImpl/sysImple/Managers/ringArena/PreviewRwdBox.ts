import { Box, Label, List } from '#engine';
import { EditorImg, ItemTool, SendMsgTools, SysRef } from '#game';
import { CSArenaCmd } from './CSArenaCmd';
import type { CSArenaDailyTpl } from './CSArenaDailyTpl';

const GOT = 364; // 已领取
const ITEM = 106;

/** A box of the day: a tap claims it, or shows what it holds. */
export class PreviewRwdBox extends Box<CSArenaDailyTpl> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('btn')!.on('click', this, this._tap);
  }

  override set dataSource(row: CSArenaDailyTpl) {
    super.dataSource = row;
    if (!row) return;
    this.getChildByName('num', Label)!.text = `${row.time}`;
    const preview = this.getChildByName('preview')!;
    const items = ItemTool.splitAsItems(row.rwds);
    const list = preview.getChildByName('rwds', List)!;
    list.array = items.map(({ dwBaseId, dwCount }) => ({ dwBaseId, dwCount: 1, value: dwCount }));
    list.width = items.length * ITEM;
    preview.width = list.width + 2 * list.x;
    this.showPreview = false;
  }

  /** Whether it can be claimed, and was. */
  setState(isDue: boolean, isClaimed: boolean): void {
    const [closed, open] = this.dataSource!.icon.split('|');
    this.getChildByName('tip')!.visible = isDue && !isClaimed;
    this.getChildByName('gotted')!.visible = isClaimed;
    this.getChildByName('btn', EditorImg)!.resID = isClaimed ? open : closed;
  }

  get showPreview(): boolean {
    return this.getChildByName('preview')!.visible;
  }
  set showPreview(shows: boolean) {
    const isPlain = !this.getChildByName('tip')!.visible && !this.getChildByName('gotted')!.visible;
    this.getChildByName('preview')!.visible = shows && isPlain;
  }

  private _tap(): void {
    if (this.getChildByName('tip')!.visible)
      SysRef.sendRpcNotice('31.3', { querytype: CSArenaCmd.TYPE_DAYBOX, parm1: this.dataSource!.id });
    else if (this.getChildByName('gotted')!.visible) SendMsgTools.messageLocalText(GOT);
    else SysRef.csArenaManager.togglePreview(this);
  }
}
