/*
 * Shows the constellations a player can put into a box of a pet's star map. The one now in the box
 * stands on top and the others follow in a list; a button leads to the constellation page. The
 * tips close when the server accepts the change.
 */
import { SysRef, TipsBase } from '#game';
import { xingxiu1UI } from '#views';
import type { Constellation, ShownConstellation } from './consTypes';
import { PetConstellationTpl } from './tpl/PetConstellationTpl';
import type { PetGeZiTpl } from './tpl/PetGeZiTpl';

/** A constellation that can stand in a box. */
export interface ConsChange {
  readonly tpl: Constellation;
  /** What stands there now. */
  readonly constell: Constellation | null;
  /** Pets that wear it. */
  readonly currWear: number;
  readonly box?: PetGeZiTpl;
}

const GAP = 12;

/** Chooses the constellation of a box. */
export class PetConstellationChange extends TipsBase<xingxiu1UI, ShownConstellation> {
  constructor() {
    super(xingxiu1UI);
  }

  protected override initManager(): void {
    super.initManager();
    // A `ret` other than 0 is a refusal and leaves the tips open for another choice.
    this.followOpen({ '13.71': ({ ret }) => !ret && this.closeMe() });
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnLight.on('click', this, () => {
      this.closeMe();
      SysRef.petConstellationManager.openMe();
    });
  }

  protected override renderInfo(): void {
    const { box, constell } = this._info;
    const { petConstellationManager: cons, petStarMapManager: map } = SysRef;
    const all = cons.pettalentinfo.flatMap(({ lv, talentid }): ConsChange[] => {
      const row = PetConstellationTpl.getlistByLvSign(lv, talentid);
      // Skips a constellation without a row at its star, or of a quality the box does not take.
      // The same lookup decides whether getTplStrucData returns null, so the assertion below
      // holds.
      if (!row || (box && !box.wearType.includes(row.quality))) return [];
      const tpl = cons.getTplStrucData(talentid, lv)!;
      return [{ tpl, constell, currWear: cons.getWearNumBySignId(talentid), box }];
    });
    // Undefined when the box is empty or its constellation did not pass the filter above; the top
    // place is then hidden.
    const current = all.find(({ tpl }) => tpl.sign === constell?.sign);
    // Without a box this list stays empty. Constellations the pet already wears are left out; the
    // rest go by quality, then star, both from high to low, then by sign.
    const others = all
      .filter((each) => each !== current && box && !map.isWearConstell(each.tpl.sign, box.petSign))
      .sort((a, b) => b.tpl.quality - a.tpl.quality || b.tpl.currLv - a.tpl.currLv || a.tpl.sign - b.tpl.sign);
    const { boxCurrXingxiu, imgNil, listChange } = this._ui;
    // With a top place 150 high, `taken` is 162: the list starts 162 lower, and the empty notice
    // moves down by half of that, 81, to stay in the middle of the space left.
    const taken = current ? boxCurrXingxiu.height + GAP : 0;
    boxCurrXingxiu.visible = !!current;
    if (current) boxCurrXingxiu.dataSource = current;
    listChange.top = boxCurrXingxiu.y + taken;
    listChange.array = others;
    imgNil.visible = !others.length;
    imgNil.centerY = taken / 2;
    imgNil.text = current ? '没有别的星宿可换' : '没有放得下的星宿';
  }
}
