/*
 * Tells of one kind of piece and of the weapon made from it, and offers three ways on: find more,
 * put the weapon together, or break up what is left over. Weapon and counts are looked up by the
 * item's id in the armoury, so the count in the passed item isn't used.
 */
import type { Sprite } from '#engine';
import type { GridItem } from '#game';
import { GetWayTip, SysRef, TipsBase } from '#game';
import { cangbingtips3UI } from '#views';
import { WeaponStoreTools } from './WeaponStoreTools';
import { canActivate } from './weaponReadiness';

/** Tells of pieces, and how far their weapon is. */
export class WeaponStorePiecesTips extends TipsBase<cangbingtips3UI, GridItem> {
  constructor() {
    super(cangbingtips3UI);
  }

  openTips(item: GridItem, attachObj: Sprite | null = null, canOper = false): void {
    this.open(item, attachObj, canOper);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnAlive, btnGetWay, btnResolve } = this._ui;
    // The three handlers read _info when tapped, so they serve whichever item is shown then.
    btnGetWay.on('click', this, () => {
      this.closeMe();
      GetWayTip.getMe().openID(this._info.dwBaseId);
    });
    btnAlive.on('click', this, () => {
      const weapon = WeaponStoreTools.getShenbingInfoByPieceId(this._info.dwBaseId);
      if (weapon) SysRef.weaponStoreMan.activate(weapon.id);
      this.closeMe();
    });
    btnResolve.on('click', this, () => {
      const { dwBaseId: itemid } = this._info;
      // Breaks up the whole spare pile at once, counted anew at the tap.
      this.sendRpcNotice('3.197', { items: [{ itemid, itemcount: this._spare }] });
      this.closeMe();
    });
  }

  protected override renderInfo(): void {
    const { _info: item, _ui } = this;
    const { armoury } = SysRef.weaponStoreMan;
    const weapon = WeaponStoreTools.getShenbingInfoByPieceId(item.dwBaseId);
    const own = weapon && armoury.get(weapon.id);
    // The icon gets a count of 1, because labCount tells the real number.
    _ui.boxIcon.dataSource = { dwBaseId: item.dwBaseId, dwCount: 1 };
    _ui.labName.text = item.baseInfo?.name ?? '';
    _ui.labDesc.innerHTML = item.baseInfo?.desc ?? '';
    this.fit(_ui.labDesc);
    _ui.labStar.text = own ? `${own.star}` : '尚未合成';
    _ui.labAwake.text = own?.awake ? '已觉醒' : '未觉醒';
    // What the player has against what putting it together takes, such as 12/30. A piece without a
    // weapon shows 0 as needed.
    _ui.labCount.text = `${armoury.getPieces(item.dwBaseId)?.num ?? 0}/${weapon?.activeItem[1] ?? 0}`;
    _ui.btnAlive.visible = !!weapon && canActivate(armoury, weapon.id);
    // Shown only when _spare finds something, so a request for 0 pieces isn't offered.
    _ui.btnResolve.visible = this._spare > 0;
  }

  /** Pieces that the weapon can't use any more: it has all its stars and is awakened. */
  private get _spare(): number {
    const { armoury } = SysRef.weaponStoreMan;
    const weapon = WeaponStoreTools.getShenbingInfoByPieceId(this._info.dwBaseId);
    // All or nothing: 12 pieces of a complete weapon give 12, but 0 while a star or the awakening
    // is still to come.
    return weapon && armoury.isComplete(weapon.id) ? armoury.piecesOf(weapon.id) : 0;
  }
}
