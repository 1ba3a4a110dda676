/*
 * Shows a pile of pieces in the list, with the picture and quality of the weapon they belong to,
 * and a mark when that weapon can be put together. A tap turns the pile into an item and opens its
 * tips.
 */
import { Box } from '#engine';
import { ItemTpl, QueryTools, StrTools, SysRef } from '#game';
import type { stBaseItemInfo } from '#netData';
import { WeaponStorePiecesTips } from './WeaponStorePiecesTips';
import { WeaponStoreTools } from './WeaponStoreTools';
import { canActivate } from './weaponReadiness';

/** Pieces of one weapon. */
export class WeaponStorePiecesBox extends Box<stBaseItemInfo> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => {
      const { itemcount, itemid } = this.dataSource;
      const piece = QueryTools.readItemTemplate({ dwBaseId: itemid, dwCount: Number(itemcount) });
      WeaponStorePiecesTips.getMe().open(piece);
    });
  }

  /**
   * The type leaves out null, but the setter still checks for it, and a box without pieces has
   * nothing to tap.
   */
  override get dataSource(): stBaseItemInfo {
    return super.dataSource!;
  }
  override set dataSource(piece: stBaseItemInfo) {
    super.dataSource = piece;
    if (!piece) return;
    const weapon = WeaponStoreTools.getShenbingInfoByPieceId(piece.itemid);
    // Pieces that belong to no weapon take the quality of the item itself, and 0 if that is
    // unknown too.
    const quality = weapon?.quality ?? ItemTpl.queryByID(piece.itemid)?.quality ?? 0;
    this.nodes.bg.resID = WeaponStoreTools.getShenbingQualBg(quality);
    this.nodes.ctn.resID = WeaponStoreTools.getShenbingIconByPieceId(piece.itemid);
    this.nodes.num.text = StrTools.getCurrencyStr(Number(piece.itemcount));
    this.nodes.hot.visible = !!weapon && canActivate(SysRef.weaponStoreMan.armoury, weapon.id);
  }
}
