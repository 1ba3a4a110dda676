/*
 * Draws a weapon from the little that ShownWeapon tells; picture and quality come from the table
 * by its id. Setting dataSource redraws everything, and a tap opens the tips if the weapon asks
 * for it. Whether it glows can depend on the player's own weapon, not just on what was passed in.
 */
import { Box } from '#engine';
import type { SkEffect } from '#game';
import { ResGetTools, SysRef } from '#game';
import { WeaponStoreBasicsTpl } from './WeaponStoreBasicsTpl';
import { WeaponStoreShenbingShowTips } from './WeaponStoreShenbingShowTips';
import { WeaponStoreTools } from './WeaponStoreTools';

export interface ShownWeapon {
  readonly id: number;
  /**
   * At 0 no level is written.
   */
  readonly lev: number;
  readonly star: number;
  readonly maxStar: number;
  /** As it will look when it is awakened. */
  readonly show?: boolean;
  /** A tap tells more. */
  readonly click?: boolean;
}

/** A divine weapon in the frame of its quality, with its level and stars. */
export class WeaponStoreIconBox extends Box<ShownWeapon> {
  /**
   * The running effect, kept so that the next weapon in this box can end it.
   */
  private _glow: SkEffect | null = null;

  protected override onAwake(): void {
    super.onAwake();
    this.nodes.imgBg.on('click', this, () => {
      const weapon = this.dataSource;
      if (weapon?.click) WeaponStoreShenbingShowTips.getMe().open(weapon);
    });
  }

  override get dataSource(): ShownWeapon | null {
    return super.dataSource;
  }
  override set dataSource(weapon: ShownWeapon | null) {
    super.dataSource = weapon;
    const tpl = weapon && WeaponStoreBasicsTpl.queryByID(weapon.id);
    if (!tpl) return;
    this.nodes.imgBg.resID = WeaponStoreTools.getShenbingQualBg(tpl.quality);
    this.nodes.ctn.resID = `${tpl.icon}.png`;
    this.nodes.lvl.text = weapon.lev ? `${weapon.lev}` : '';
    this._showStars(weapon);
    // Without this the glow of the former weapon would stay below the new one.
    this._glow?.dispose();
    // With show it is enough that the table has an awakening text; otherwise the player's own
    // weapon must be awake.
    const glows = weapon.show ? tpl.awakeDesc !== '' : !!SysRef.weaponStoreMan.getShenBingDic(weapon.id)?.awake;
    const effect = WeaponStoreTools.getAwakeEffByQuality(tpl.quality);
    this._glow = glows ? ResGetTools.playSkEffect(this.nodes.imgEff, effect, 'texiao', true) : null;
  }

  private _showStars({ maxStar, star }: ShownWeapon): void {
    const list = this.nodes.listStar;
    if (!list) return;
    list.repeatX = maxStar;
    // One gap less than there are stars: 5 stars with a cellWidth of 30 and a spaceX of 4 make
    // 146.
    list.width = maxStar * list.cellWidth - list.spaceX;
    list.onRender(this, ({ nodes }, k) => {
      // k counts from 0, so 3 stars light the cells 0 to 2 and leave the rest dark.
      nodes.star.visible = star >= k + 1;
      nodes.stard.visible = star < k + 1;
    });
    list.array = Array.from({ length: maxStar }, () => ({}));
  }
}
