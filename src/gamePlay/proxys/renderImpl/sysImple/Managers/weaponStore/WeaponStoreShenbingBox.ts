import { Box, Label } from '#engine';
import { EditorImg, StrTools } from '#game';
import { WeaponStoreBasicsTpl } from './WeaponStoreBasicsTpl';
import { WeaponStoreTools } from './WeaponStoreTools';
import type { WeaponEntry } from './weaponEntries';

/** A divine weapon in the list: its level, or how many of its pieces there are. */
export class WeaponStoreShenbingBox extends Box<WeaponEntry> {
  override set dataSource(entry: WeaponEntry) {
    super.dataSource = entry;
    const tpl = entry && WeaponStoreBasicsTpl.queryByID(entry.id);
    if (!tpl) return;
    this.getChildByName('bg', EditorImg)!.resID = WeaponStoreTools.getShenbingQualBg(entry.qual);
    this.getChildByName('ctn', EditorImg)!.resID = `${tpl.icon}.png`;
    const isMissing = !entry.lvl && !entry.alive;
    for (const name of ['bg', 'ctn']) this.getChildByName(name)!.gray = isMissing;
    const [, needed = 0] = tpl.activeItem;
    const pieces = `${StrTools.getCurrencyStr(entry.pieces)}/${needed}`;
    this.getChildByName('lvl', Label)!.text = entry.lvl ? `${entry.lvl}` : entry.alive ? '' : pieces;
    this.getChildByName('alive')!.visible = entry.alive;
    this.getChildByName('hot')!.visible = entry.hot;
  }
}
