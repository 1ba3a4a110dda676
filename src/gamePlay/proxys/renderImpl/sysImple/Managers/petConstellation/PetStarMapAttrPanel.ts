/*
 * Lists the attributes a star map gives and the strength they are worth. The data comes ready from
 * the opener; drawing joins it with a zero for the base attributes, sums the strength, and then
 * splits base from other attributes.
 */
import type { AttrPair } from '#game';
import { AttrType, TipsBase } from '#game';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { yingxiongxinxi5UI } from '#views';

const WHOLE = 10_000;
const MOST_ROWS = 14;

interface Shown {
  readonly attr: readonly AttrPair[];
  /** How much of the pet's strength counts, and what constellations add to that, in ten-thousandths. */
  readonly petCp: number;
  readonly addCpCons: number;
}

/** All that a star map gives its pet. */
export class PetStarMapAttrPanel extends TipsBase<yingxiongxinxi5UI, Shown> {
  constructor() {
    super(yingxiongxinxi5UI);
  }

  protected override renderInfo(): void {
    const { _ui } = this;
    const { addCpCons, attr = [], petCp } = this._info;
    // Gives the base attributes a row even where the map adds nothing to them.
    const none = AttrType.BASE_ATTRS.map((type) => ({ type, value: 0 }));
    const all = AttrType.combineAttrs(none, attr);
    const power = all.reduce((sum, { type, value }) => sum + AttrType.toCP(type, value), 0);
    const isBase = ({ type }: AttrPair): boolean => AttrType.BASE_ATTRS.includes(type);
    _ui.boxIsCard.visible = _ui.boxConfer.visible = _ui.labShenbing.visible = false;
    // Scales the strength by both shares: 5000 with petCp 10000 and addCpCons 500 gives 5000 *
    // 10500 / 10000 = 5250.
    _ui.labCP.text = groupDigits((power * (petCp + addCpCons)) / WHOLE);
    _ui.listBaseAttr.array = AttrType.getRoundAttrs(all.filter(isBase));
    // Unlike the base attributes, one with value 0 is dropped here.
    const others = all.filter((each) => !isBase(each) && each.value);
    _ui.listAttr.array = AttrType.getRoundAttrs(AttrType.filterAttrName(others));
    _ui.boxOther.visible = others.length > 0;
    this.fit(_ui.listBaseAttr);
    this.fit(_ui.listAttr, MOST_ROWS);
  }
}
