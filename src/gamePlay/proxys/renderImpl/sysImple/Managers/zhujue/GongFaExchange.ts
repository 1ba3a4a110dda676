/*
 * Trades surplus experience for technique points through a slider with minus and plus buttons.
 * Every input goes through _choose, which keeps the count in range and redraws number and cost.
 * The button sends that count, and a successful reply closes the panel.
 */
import { CoinType, GamePlayTpl, leadToMissing, MyLogicData, TipsBase, WealthType } from '#game';
import { zhujuegongfa2UI } from '#views';
import { Technique } from './Technique';

const PRICE = 1319; // 兑换一个功法点的修为
const MOST = 1323; // 一次最多兑换几个功法点

/** Turns experience that leads to no further level into technique points. */
export class GongFaExchange extends TipsBase<zhujuegongfa2UI, object> {
  private _count = 1;

  constructor() {
    super(zhujuegongfa2UI);
  }

  protected override initManager(): void {
    super.initManager();
    // A ret of 0 means success and closes the panel; any other value leaves it open.
    this.followOpen({ '30.11': ({ ret }) => ret || this.closeMe() });
  }

  showMe(): void {
    this.open({});
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    _ui.sliderNum.on('change', this, () => this._choose(Math.round(_ui.sliderNum.value)));
    _ui.sBtn.on('click', this, () => this._choose(this._count - 1));
    _ui.aBtn.on('click', this, () => this._choose(this._count + 1));
    _ui.btnExchange.on('click', this, () => {
      leadToMissing([{ id: WealthType.CUR_EXP, count: this._price }]);
      this.sendRpcNotice('30.11', { operate: Technique.EXCHANGE, exchangepoint: this._count });
    });
  }

  protected override renderInfo(): void {
    const { _ui } = this;
    _ui.boxIcon.dataSource = { dwBaseId: CoinType.getCoinItem(WealthType.GONG_FA_DIAN), dwCount: 1 };
    const held = Math.floor(CoinType.getCoinNum(WealthType.CUR_EXP) / GamePlayTpl.queryValueByID(PRICE));
    // The upper end never falls below 1, even when nothing can be paid for. With a price of 100,
    // 750 held and a cap of 5, held is 7 and the slider ends at 5.
    _ui.sliderNum.max = Math.max(1, Math.min(held, GamePlayTpl.queryValueByID(MOST)));
    // Before the last level all of it goes into the next one.
    _ui.btnExchange.disabled = MyLogicData.data.wealth.maxExp > 0;
    // Must follow the new maximum, since _choose clamps the old count against it: a count of 5
    // becomes 2 if only 2 can still be paid for.
    this._choose(this._count);
  }

  private _choose(count: number): void {
    const { boxCost, labNum, sliderNum } = this._ui;
    this._count = Math.min(sliderNum.max, Math.max(1, count));
    sliderNum.value = this._count;
    labNum.text = `${this._count}点`;
    boxCost.setItem({ type: WealthType.CUR_EXP, value: this._price });
  }

  private get _price(): number {
    return this._count * GamePlayTpl.queryValueByID(PRICE);
  }
}
