import { Box, hostPage, Label, RichText } from '#engine';
import { EditorImg, StatusTpl, StrTools } from '#game';
import type { stBaseItemInfo } from '#netData';
import { BuffPanel } from './BuffPanel';

/** A blessing to choose. */
export class BuffBox extends Box<stBaseItemInfo> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('btnChoose')!.on('click', this, () => BuffPanel.getMe().chooseBuff(this.dataSource!.itemid));
  }

  override set dataSource(buff: stBaseItemInfo) {
    super.dataSource = buff;
    if (!buff) return;
    const row = StatusTpl.queryByIDNLevel(buff.itemid, Number(buff.itemcount));
    if (!row) {
      hostPage.alert(`status表获取失败啦，id --> ${buff.itemid}lev --> ${buff.itemcount}`);
      return;
    }
    this.getChildByName('labName', Label)!.text = row.name;
    this.getChildByName('imgBuff', EditorImg)!.resID = `${row.bigIcon}.png`;
    this.getChildByName('htmlDesc', RichText)!.innerHTML = StrTools.formatHTML(row.desc, '#242424', 22);
  }
}
