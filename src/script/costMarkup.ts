import { getCurrencyStr } from '../game/orv/render/sysTools/utils/numberWords';
import { RTTool } from '../game/orv/render/sysTools/utils/RTTool';

/** Which amounts a cost shows. */
export const CostShow = {
  NONE: 0,
  HAVE: 1,
  NEED: 2,
  BOTH: 3,
} as const;

/** How one cost looks. Whatever is left out, 0 or empty is as the scene has it. */
export interface CostLook {
  readonly colorEnoughHave?: string;
  readonly colorNotEnoughHave?: string;
  readonly sizeEnoughHave?: number;
  readonly sizeNotEnoughHave?: number;
  readonly sizeEnoughNeed?: number;
  readonly sizeNotEnoughNeed?: number;
  /** One of `CostShow`. */
  readonly show?: number;
}

/** What shows costs, as its scene has it. */
interface CostWidget {
  /** Of the held amount when it is enough, and when it isn't. */
  readonly _color1: string;
  readonly _color2: string;
  /** Of the needed amount. */
  _wordColor: string;
  /** Of the held amount when it is enough and when it isn't; then the same of the needed one. */
  readonly _size1?: number;
  readonly _size2?: number;
  readonly _size3?: number;
  readonly _size4?: number;
}

const SIZE = 24;

/** "held/needed", in another colour when that is too little. */
export function costMarkup(
  widget: CostWidget,
  have: number,
  cost: number,
  look: CostLook = {},
  isEnough = have >= cost,
): string {
  const { HAVE, NEED, BOTH } = CostShow;
  const show = look.show || BOTH;
  const color = isEnough ? look.colorEnoughHave || widget._color1 : look.colorNotEnoughHave || widget._color2;
  const haveSize = isEnough ? look.sizeEnoughHave || widget._size1 : look.sizeNotEnoughHave || widget._size2;
  const needSize = isEnough ? look.sizeEnoughNeed || widget._size3 : look.sizeNotEnoughNeed || widget._size4;
  // Alone it tells whether it is enough, and keeps that colour.
  if (show === NEED) widget._wordColor = color;
  const held = RTTool.cStr(getCurrencyStr(have), color, haveSize || SIZE);
  const needed = (before: string): string =>
    RTTool.cStr(before + getCurrencyStr(cost), widget._wordColor, needSize || SIZE);
  if (show === HAVE) return held;
  return show === NEED ? needed('') : held + needed('/');
}
