/*
 * Draws one entry of the wish list: the weapon's id arrives as text in `rwd` and is looked up for
 * its background, icon and name.
 */
import { Box } from '#engine';
import { WeaponStoreBasicsTpl } from './WeaponStoreBasicsTpl';
import { WeaponStoreTools } from './WeaponStoreTools';

interface WishRow {
  readonly index: number;
  /** The weapon. */
  readonly rwd: string;
}

/** A weapon that can be wished for. */
export class WeaponStoreWishBox extends Box<WishRow> {
  override set dataSource(row: WishRow) {
    super.dataSource = row;
    // An empty row or an unknown weapon leaves the earlier pictures and name in place.
    const weapon = row && WeaponStoreBasicsTpl.queryByID(Number(row.rwd));
    if (!weapon) return;
    this.nodes.bg.resID = WeaponStoreTools.getShenbingQualBg(weapon.quality);
    this.nodes.ctn.resID = WeaponStoreTools.getShenbingIconByPieceId(weapon.pieceId);
    this.nodes.labName.text = weapon.name;
  }
}
