/*
 * Lets the player pick one of the weapons shown for a box. Entries carry weapon ids, whereas the
 * wish itself is kept and sent as a piece id, so each selection is translated between the two.
 * Nothing reaches `weaponStoreMan` until the choice is confirmed; cancelling just closes the
 * panel.
 */
import { ManagerBase, SysRef, UIStage } from '#game';
import { cangbingxinyuanUI } from '#views';
import { WeaponStoreBasicsTpl } from './WeaponStoreBasicsTpl';
import { WeaponStoreTools } from './WeaponStoreTools';
import { WeaponStoreTreasureTpl } from './WeaponStoreTreasureTpl';

/** Chooses the weapon whose pieces a box shall hold more often. */
export class WeaponStoreWishPanel extends ManagerBase<cangbingxinyuanUI> {
  private _selBox = 1;
  /** A piece of it. */
  private _selWishItem = 0;

  constructor() {
    super(cangbingxinyuanUI);
  }

  openPanel(selBox: number, selWishItem: number): void {
    this._selBox = selBox;
    this._selWishItem = selWishItem;
    this.openMe();
  }

  updateIconSkin(wishitem: number): void {
    // Stored before the list is touched: if setting `selectedIndex` raises `select`, the handler
    // finds the same piece and doesn't call back. Without a matching weapon the index becomes -1
    // and the pictures are emptied.
    this._selWishItem = wishitem;
    const { _ui } = this;
    const weapon = WeaponStoreTools.getShenbingInfoByPieceId(wishitem);
    _ui.listItem.selectedIndex = _ui.listItem.array.findIndex(({ rwd }) => Number(rwd) === weapon?.id);
    _ui.imgBg.resID = weapon ? WeaponStoreTools.getShenbingQualBg(weapon.quality) : '';
    _ui.imgIcon.resID = weapon ? `${weapon.icon}.png` : '';
    _ui.labName.text = weapon?.name ?? '';
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.btnSure.on('click', this, () => {
      SysRef.weaponStoreMan.updateWishItem(this._selBox, this._selWishItem);
      this.closeMe();
    });
    _ui.btnCancel.on('click', this, this.closeMe);
    _ui.listItem.on('select', this, (index: number) => {
      const weapon = WeaponStoreBasicsTpl.queryByID(Number(_ui.listItem.array[index]?.rwd));
      if (weapon && weapon.pieceId !== this._selWishItem) this.updateIconSkin(weapon.pieceId);
    });
  }

  protected override afterOpen(): void {
    const qualityOf = (id: string): number => WeaponStoreBasicsTpl.queryByID(Number(id))?.quality ?? 0;
    const { rwdShow = [] } = WeaponStoreTreasureTpl.all[this._selBox - 1] ?? {};
    // Best quality first, then the lower id. `index` is given before sorting, so it remains the
    // place in `rwdShow`.
    this._ui.listItem.array = rwdShow
      .map((id, index) => ({ index, rwd: `${id}` }))
      .sort((a, b) => qualityOf(b.rwd) - qualityOf(a.rwd) || Number(a.rwd) - Number(b.rwd));
    this.updateIconSkin(this._selWishItem);
  }
}
