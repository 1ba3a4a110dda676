/*
 * Fills a panel with the rate of each prize and a line about the sure one. The rates come from the
 * template table, while the line depends on the guarantCount last stored by the 28.179 handler.
 */
import {
  chancesIn,
  GamePlayTpl,
  ManagerBase,
  percentOf,
  QueryTools,
  sharesOf,
  sureWithin,
  TplTable,
  UIStage,
} from '#game';
import { xianshizi132UI } from '#views';
import { FruitMachineTpl } from './FruitMachineTpl';

const CYCLE = 851; // 听潮多少次必得大奖

/** What the mill gives, and how often. */
export class FruiMachineRewardManager extends ManagerBase<xianshizi132UI> {
  /** Draws since the great prize came. */
  private _since = 0;

  constructor() {
    super(xianshizi132UI);
  }

  protected override initManager(): void {
    UIStage.getMe().setFree(this);
    this.follow({ '28.29': this.closeMe, '28.179': ({ guarantCount }) => (this._since = guarantCount) });
  }

  protected override initPanel(): void {
    // The type is copied onto each chance, because flattening loses the row it came from.
    const chances = TplTable.getTbl(FruitMachineTpl)
      .getFlattenList()
      .flatMap(({ cost, type }) => chancesIn(cost).map((chance) => ({ ...chance, type })));
    this._ui.listRate.array = sharesOf(chances).map(({ count: dwCount, item: dwBaseId, share, type }) => ({
      ...QueryTools.readItemTemplate({ dwBaseId, dwCount }),
      rate: percentOf(share),
      type,
    }));
  }

  protected override afterOpen(): void {
    // An update that arrives while the panel is open shows at the next opening.
    this._ui.labSure.text = sureWithin('大奖', GamePlayTpl.queryValueByID(CYCLE), this._since);
  }
}
