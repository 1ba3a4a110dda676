import { Box, Label } from '#engine';
import { EditorImg } from '#game';
import { WeaponStoreBasicsTpl } from './WeaponStoreBasicsTpl';
import { WeaponStoreTools } from './WeaponStoreTools';

export interface WishRow {
  readonly index: number;
  /** The weapon. */
  readonly rwd: string;
}

/** A weapon that can be wished for. */
export class WeaponStoreWishBox extends Box<WishRow> {
  override set dataSource(row: WishRow) {
    super.dataSource = row;
    const weapon = row && WeaponStoreBasicsTpl.queryByID(Number(row.rwd));
    if (!weapon) return;
    this.getChildByName('bg', EditorImg)!.resID = WeaponStoreTools.getShenbingQualBg(weapon.quality);
    this.getChildByName('ctn', EditorImg)!.resID = WeaponStoreTools.getShenbingIconByPieceId(weapon.pieceId);
    this.getChildByName('labName', Label)!.text = weapon.name;
  }
}
