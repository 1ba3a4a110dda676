import { ManagerBase, TplTable } from '#game';
import type { pbGoldOffers } from '#netData';
import { dianjinUI } from '#views';
import { GoldTpl } from './GoldTpl';

/** Sells gold, a few times a day. */
export class GoldManager extends ManagerBase<dianjinUI> {
  /** The row bought last, from 0 on. */
  index = 0;
  private _offers: pbGoldOffers['offers'] = [];

  constructor() {
    super(dianjinUI);
  }

  protected override initManager(): void {
    this.follow({ '50.2': ({ offers }) => (this._offers = offers) });
    this.followOpen({ '50.2': this._render, updateBagWealth: this._render });
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    this._ui.listGold.array = TplTable.getTbl(GoldTpl)
      .getFlattenList()
      .map((tpl) => {
        const { gold = 0, left = 0 } = this._offers.find(({ type }) => type === tpl.type) ?? {};
        return { tpl, time: left, gold: Number(gold) };
      });
  }
}
