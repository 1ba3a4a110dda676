/*
 * Draws a constellation with its marks, name and stars, as far as the layout has nodes for them,
 * and explains it on a tap. `useType` travels with the data: it decides about the grey look and
 * the maximum mark, and goes on to the tips panel.
 */
import type { Sprite } from '#engine';
import { Box } from '#engine';
import { SysRef, setVisible, ViewSwitcher } from '#game';
import type { Constellation } from '../consTypes';
import { PetConsUseType } from '../consTypes';
import { PetConstellationTips } from '../PetConstellationTips';

const { GRAY_NOTCHANGE, LIBRARY, NOTGRAY_NOTCHANGE } = PetConsUseType;

/** A constellation: a tap explains it. */
export class PetConstellationBox extends Box<Constellation> {
  /**
   * Set to false, it makes a tap do nothing here.
   */
  isTips = true;

  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._explain);
  }

  /**
   * Overriding the setter alone would hide the inherited getter, and `_explain` would read
   * undefined.
   */
  override get dataSource(): Constellation | null {
    return super.dataSource;
  }
  override set dataSource(shown: Constellation | null) {
    super.dataSource = shown;
    if (!shown) return;
    const { currLv, icon, isActivated, isCanAct, lv, maxlv, name, quality, tip, useType } = shown;
    const isDark = !isActivated && !isCanAct;
    // `isAlive` isn't among the typed nodes, so it is added as optional.
    const parts: PetConstellationBox['nodes'] & { readonly isAlive?: Sprite } = this.nodes;
    // `effget` marks the maximum: the library compares the star on show, other uses compare the
    // player's own star.
    setVisible(parts, {
      imgMask: !isActivated,
      imgTipXingxiu: tip,
      boxXingxiuAct: isCanAct,
      imgLuck: isDark,
      isAlive: isActivated,
      effget: (useType === LIBRARY ? lv : currLv) === maxlv,
    });
    this.nodes.boxQuality.getComponent(ViewSwitcher)?.changeView(`${quality}`);
    this.nodes.ctn.resID = `${icon}.png`;
    const label = this.nodes.labXingxiuName;
    if (label) label.text = name;
    this._showStars(lv, maxlv);
    this.gray = isDark && useType === GRAY_NOTCHANGE;
  }

  private _showStars(lit: number, all: number): void {
    const stars = this.nodes.listStar;
    if (!stars) return;
    stars.onRender(this, (star, i) => {
      star.nodes.lit.visible = i < lit;
    });
    stars.array = Array.from({ length: all }, (_, i) => i);
  }

  private _explain(): void {
    if (!this.isTips || !this.dataSource) return;
    const { lv, sign, useType: shownAs } = this.dataSource;
    // A box from the list of all passes on NOTGRAY_NOTCHANGE, so the data is fetched anew with
    // that type.
    const useType = shownAs === GRAY_NOTCHANGE ? NOTGRAY_NOTCHANGE : shownAs;
    const constell = SysRef.petConstellationManager.getTplStrucData(sign, lv, useType);
    PetConstellationTips.getMe().openTips({ constell, useType });
  }
}
