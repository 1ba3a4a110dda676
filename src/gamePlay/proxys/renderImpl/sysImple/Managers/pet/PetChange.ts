/*
 * Turns an exchange of pet pieces into a ware, so that the usual buying dialog can ask for the
 * number. tradeOf builds the ware and keeps its template in tpl, from which buy takes both ids for
 * the request.
 */
import type { Ware } from '#game';
import { BuyTip, Period, QueryTools, StrTools } from '#game';
import type { PetChangeTpl } from './PetChangeTpl';

const TITLE = 375; // 兑换

export interface PetTrade extends Ware {
  readonly tpl: PetChangeTpl;
}

/** An exchange as something to buy: pieces pay for pieces. */
export const tradeOf = (tpl: PetChangeTpl): PetTrade => ({
  tpl,
  bought: 0,
  limit: 0,
  period: Period.EVER,
  item: QueryTools.readItemTemplate({ dwBaseId: tpl.id, dwCount: tpl.count }),
  cost: { type: tpl.cost, value: tpl.costCount },
});

/** Asks how many pieces to exchange. */
export class PetChange extends BuyTip<PetTrade> {
  protected override renderInfo(): void {
    super.renderInfo();
    // Comes after super.renderInfo(), so that these words have the last say.
    this._ui.labTitle.text = this._ui.btnBuy.label = StrTools.getLocalText(TITLE);
  }

  protected override buy({ tpl }: PetTrade, targetnum: number): void {
    this.sendRpcNotice('13.75', { consume: tpl.cost, target: tpl.id, targetnum });
  }
}
