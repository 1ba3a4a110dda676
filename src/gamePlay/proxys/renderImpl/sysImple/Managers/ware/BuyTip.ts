import { onReset, timer } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { QualityType } from '#src/gamePlay/proxys/logicImpl/types/QualityType';
import { daojugoumaiUI } from '#views';
import { UIStage } from '../../UIStage';
import { leadToMissing } from '../economy/leadToMissing';
import { Holdings } from '../item/Holdings';
import { TipsBase } from '../tips/TipsBase';
import type { Ware } from './Ware';
import { mostOf, noteOf } from './Ware';

/** Ms after a purchase in which taps are still meant for its button, not for the ware that lies below it. */
const ECHO = 500;

/** When anything was last bought. */
let boughtAt = Number.NEGATIVE_INFINITY;
onReset(() => {
  boughtAt = Number.NEGATIVE_INFINITY;
});

/** Asks how many of a ware the player wants. Each shop sends its own request. */
export abstract class BuyTip<W extends Ware = Ware> extends TipsBase<daojugoumaiUI, W> {
  private _count = 0;
  private _max = 0;

  constructor() {
    super(daojugoumaiUI);
  }

  protected override initManager(): void {
    super.initManager();
    // A new day has other limits and goods.
    this.follow({ '28.29': this.closeMe });
  }

  protected abstract buy(ware: W, count: number): void;

  get BuyNum(): number {
    return this._count;
  }

  set BuyNum(count: number) {
    const { _info, _max, _ui } = this;
    if (count > _max || (count < 1 && _max > 0)) return;
    const { type, value } = _info.cost;
    this._count = count;
    _ui.labCount.text = `${count}`;
    _ui.sliderNum.value = count;
    _ui.boxCost.setItem({ type, value: value * Math.max(1, count) });
  }

  override beforeOpen(): boolean {
    return timer.now - boughtAt > ECHO;
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.sliderNum.on('change', this, () => (this.BuyNum = _ui.sliderNum.value));
    _ui.btnAdd.on('click', this, () => this.BuyNum++);
    _ui.btnReduce.on('click', this, () => this.BuyNum--);
    _ui.btnMax.on('click', this, () => (this.BuyNum = this._max));
    _ui.btnCancel.on('click', this, this.closeMe);
    _ui.btnBuy.on('click', this, this._buy);
  }

  protected override renderInfo(): void {
    const { _info: ware, _ui } = this;
    const { baseInfo, dwBaseId } = ware.item;
    // The slider still stands where the last ware left it, and says so once its range changes.
    const wanted = Math.max(1, this._count);
    this._max = mostOf(ware);
    _ui.boxItem.dataSource = ware.item;
    _ui.labName.text = baseInfo.name;
    _ui.labName.color = QualityType.getDeepColor(baseInfo.quality);
    _ui.labHave.text = `已有 ${StrTools.getCurrencyStr(Holdings.countOf(dwBaseId))}`;
    _ui.labLimit.text = noteOf(ware);
    _ui.boxNum.visible = this._max > 1;
    _ui.boxCost.visible = ware.cost.value > 0;
    _ui.btnBuy.disabled = this._max === 0;
    _ui.btnBuy.label = ware.cost.value > 0 ? '购买' : '领取';
    _ui.sliderNum.min = Math.min(1, this._max);
    _ui.sliderNum.max = this._max;
    this.BuyNum = Math.min(wanted, this._max);
  }

  protected override afterClose(): void {
    super.afterClose();
    this._count = 0;
  }

  private _buy(): void {
    // The next tap finds it closed.
    if (this.isOpen && this._count) {
      const { type, value } = this._info.cost;
      leadToMissing([{ id: type, count: value * this._count }]);
      boughtAt = timer.now;
      this.buy(this._info, this._count);
    }
    this.closeMe();
  }
}
