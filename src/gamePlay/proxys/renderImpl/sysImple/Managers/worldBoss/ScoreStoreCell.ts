/*
 * Shows one good of a shelf with its price and how many were bought, and opens the purchase tip on
 * a tap. A limit of 0 means no limit: the counter is hidden and the cell never turns grey.
 */
import { CoinIcon, EventWareTip, IconGridNameCellL, SendMsgTools, StrTools, Texts } from '#game';
import type { ScoreGood } from './storeLayers';

const ALL = '#bc3131';
const SOME = '#242424';

/** Something on a shelf for points. */
export class ScoreStoreCell extends IconGridNameCellL {
  /**
   * Kept for _tap, which runs long after the setter.
   */
  private _good: ScoreGood | null = null;

  protected override onAwake(): void {
    super.onAwake();
    this._icon.canOperate = false;
    this.on('click', this, this._tap);
  }

  override set dataSource(good: ScoreGood) {
    super.dataSource = good;
    this._good = good ?? null;
    if (!good) return;
    const { limit, moneyType, price, srvData, tpl } = good;
    const bought = srvData.nGottedNum;
    this.nodes.wealthType.getComponent(CoinIcon).showID(moneyType);
    this.nodes.money.text = StrTools.getCurrencyStr(price);
    this.nodes.imgCount.visible = tpl.param2 === 1;
    const count = this.nodes.limit;
    count.visible = this.nodes.ldesc.visible = limit > 0;
    // The number shown stops at the limit, so 7 bought of 5 reads 5/5.
    count.text = `${Math.min(bought, limit)}/${limit}`;
    count.color = bought === limit ? ALL : SOME;
    this.gray = limit > 0 && bought >= limit;
  }

  private _tap(): void {
    const good = this._good;
    // Goods on a closed shelf, and empty cells, don't react to a tap.
    if (!good?.isUnLock) return;
    if (good.limit && good.srvData.nGottedNum >= good.limit) SendMsgTools.messageLocalText(Texts.SOLD_OUT);
    else EventWareTip.getMe().open(good);
  }
}
