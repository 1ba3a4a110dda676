/*
 * Draws one entry of the hall's list. What it shows follows from the entry alone, so the hall must
 * update its entries before it sets the list.
 */
import { Box } from '#engine';
import { StrTools } from '#game';
import { WeaponStoreBasicsTpl } from './WeaponStoreBasicsTpl';
import { WeaponStoreTools } from './WeaponStoreTools';
import type { WeaponEntry } from './weaponEntries';

/** A divine weapon in the list: its level, or how many of its pieces there are. */
export class WeaponStoreShenbingBox extends Box<WeaponEntry> {
  override set dataSource(entry: WeaponEntry) {
    super.dataSource = entry;
    const tpl = entry && WeaponStoreBasicsTpl.queryByID(entry.id);
    if (!tpl) return;
    this.nodes.bg.resID = WeaponStoreTools.getShenbingQualBg(entry.qual);
    this.nodes.ctn.resID = `${tpl.icon}.png`;
    // Grey means neither owned nor ready to be put together.
    const isMissing = !entry.lvl && !entry.alive;
    for (const node of [this.nodes.bg, this.nodes.ctn]) node.gray = isMissing;
    const [, needed = 0] = tpl.activeItem;
    const pieces = `${StrTools.getCurrencyStr(entry.pieces)}/${needed}`;
    // Three cases: an owned weapon shows its level, a ready one no text but the alive mark, any
    // other its pieces, such as 12/30.
    this.nodes.lvl.text = entry.lvl ? `${entry.lvl}` : entry.alive ? '' : pieces;
    this.nodes.alive.visible = entry.alive;
    this.nodes.hot.visible = entry.hot;
  }
}
