import type { CheckBox } from '#engine';
import { ManagerBase, StrTools, SysRef, UIStage } from '#game';
import type { Int64 } from '#netData';
import { tishi10UI } from '#views';

const INTRO = 1172; // 只买标着灵贝的货物。不想买的种类，取消勾选就好。
/** Bits of the filter. */
const Bit = { ITEMS: 0, GEAR: 1, RUNES: 2, STARS: 4 } as const;

/** Asks what is to be bought at once. The server remembers the answer, also when nothing is bought. */
export class MythGoodsFilter extends ManagerBase<tishi10UI> {
  private _filter = 0;
  private _onlySaves = true;
  private _goods: { readonly goods: readonly Int64[]; readonly cost: number } = { goods: [], cost: 0 };

  constructor() {
    super(tishi10UI);
  }

  override get holdsEdits(): boolean {
    return this.isOpen && (this._filter !== SysRef.mythShopManager.buyFilter || this._ui.cNoTip.selected);
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.labItem.color = '#87655e';
    _ui.labDesc.innerHTML = StrTools.formatHTMLById(INTRO);
    for (const [box, bit] of this._boxes) box.on('click', this, () => this._choose(box, bit));
    _ui.btnCancel.on('click', this, this.closeMe);
    _ui.btnConfirm.on('click', this, () => {
      this._onlySaves = false;
      this.closeMe();
    });
  }

  protected override afterOpen(): void {
    this._onlySaves = true;
    this._filter = SysRef.mythShopManager.buyFilter;
    this._ui.cNoTip.selected = false;
    for (const [box, bit] of this._boxes) box.selected = !(this._filter & (1 << bit));
    this._count();
  }

  protected override afterClose(): void {
    SysRef.mythShopManager.buyGoldGoods(this._onlySaves, this._goods, this._filter, this._ui.cNoTip.selected);
  }

  private get _boxes(): readonly (readonly [CheckBox, number])[] {
    const { cEquip, cItem, cRune, cStar4 } = this._ui;
    return [
      [cItem, Bit.ITEMS],
      [cEquip, Bit.GEAR],
      [cRune, Bit.RUNES],
      [cStar4, Bit.STARS],
    ];
  }

  /** A set bit leaves the kind out. */
  private _choose({ selected }: CheckBox, bit: number): void {
    this._filter = selected ? this._filter & ~(1 << bit) : this._filter | (1 << bit);
    this._count();
  }

  private _count(): void {
    this._goods = SysRef.mythShopManager.getFilteredGoods(this._filter);
    this._ui.labItem.text = StrTools.getCurrencyStr(this._goods.cost);
  }
}
