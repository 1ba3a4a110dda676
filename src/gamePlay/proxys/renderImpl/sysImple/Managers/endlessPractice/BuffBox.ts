/*
 * Shows one blessing of the offer and passes a tap on it to BuffPanel, which sends the choice and
 * remembers it, so that closing the panel doesn't choose again.
 */
import { Box, host } from '#engine';
import { StatusTpl, StrTools } from '#game';
import type { stBaseItemInfo } from '#netData';
import { BuffPanel } from './BuffPanel';

/** A blessing to choose. */
export class BuffBox extends Box<stBaseItemInfo> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnChoose.on('click', this, () => BuffPanel.getMe().chooseBuff(this.dataSource.itemid));
  }

  override set dataSource(buff: stBaseItemInfo) {
    super.dataSource = buff;
    if (!buff) return;
    // The item count serves as the level of the blessing here. Without a row for that id and
    // level, an alert names both and the labels stay as they were.
    const row = StatusTpl.queryByIDNLevel(buff.itemid, Number(buff.itemcount));
    if (!row) {
      host.alert(`status表获取失败啦，id --> ${buff.itemid}lev --> ${buff.itemcount}`);
      return;
    }
    this.nodes.labName.text = row.name;
    this.nodes.imgBuff.resID = `${row.bigIcon}.png`;
    this.nodes.htmlDesc.innerHTML = StrTools.formatHTML(row.desc, '#242424', 22);
  }
}
