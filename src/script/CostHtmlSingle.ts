import { RichText } from '#engine';
import { getCurrencyStr } from '../game/orv/render/sysTools/utils/numberWords';
import { RTTool } from '../game/orv/render/sysTools/utils/RTTool';

/** Whatever is left out, 0 or empty is as the scene has it. */
interface CostLook {
  readonly colorEnoughHave?: string;
  readonly colorNotEnoughHave?: string;
  readonly sizeEnoughHave?: number;
  readonly sizeNotEnoughHave?: number;
  readonly sizeEnoughNeed?: number;
  readonly sizeNotEnoughNeed?: number;
  /** One of `CostHtmlSingle.SHOW`. */
  readonly show?: number;
}

/** What something costs: "held/needed", in another colour when that is too little. */
export class CostHtmlSingle extends RichText {
  static readonly SHOW = { NONE: 0, HAVE: 1, NEED: 2, BOTH: 3 } as const;
  /** Of the held amount when it is enough and when it isn't; then the same of the needed one. */
  _size1 = 24;
  _size2 = 24;
  _size3 = 24;
  _size4 = 24;
  /** Of the held amount when it is enough, and when it isn't. */
  _color1 = '#e0e0e0';
  _color2 = '#D52A29';
  /** Of the needed amount. */
  _wordColor = '#ffffff';

  setCost(
    have: number,
    cost: number,
    color1 = this._color1,
    color2 = this._color2,
    show: number = CostHtmlSingle.SHOW.BOTH,
    size1 = this._size1,
    size2 = this._size2,
    size3 = this._size3,
    size4 = this._size4,
  ): void {
    const { HAVE, NEED, BOTH } = CostHtmlSingle.SHOW;
    const [color, haveSize, needSize] = have >= cost ? [color1, size1, size3] : [color2, size2, size4];
    // Alone it tells whether it is enough, and keeps that colour.
    if (show === NEED) this._wordColor = color;
    const held = RTTool.cStr(getCurrencyStr(have), color, haveSize);
    const need = RTTool.cStr(getCurrencyStr(cost), this._wordColor, needSize);
    if (show === BOTH) this.innerHTML = held + RTTool.cStr('/', this._wordColor, needSize) + need;
    if (show === NEED) this.innerHTML = need;
    if (show === HAVE) this.innerHTML = held;
  }

  showCost(have: number, cost: number, look: CostLook = {}): void {
    this.setCost(
      have,
      cost,
      look.colorEnoughHave || this._color1,
      look.colorNotEnoughHave || this._color2,
      look.show || CostHtmlSingle.SHOW.BOTH,
      look.sizeEnoughHave || this._size1,
      look.sizeNotEnoughHave || this._size2,
      look.sizeEnoughNeed || this._size3,
      look.sizeNotEnoughNeed || this._size4,
    );
  }

  protected override get wraps(): boolean {
    return false;
  }
}
