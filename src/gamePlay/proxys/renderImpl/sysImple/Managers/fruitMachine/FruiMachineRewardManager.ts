import { GamePlayTpl, ManagerBase, QueryTools, StrTools, sureWithin, TplTable, UIStage } from '#game';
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
    this._ui.listRate.array = TplTable.getTbl(FruitMachineTpl)
      .getFlattenList()
      .flatMap(({ cost, type }) =>
        StrTools.splitAsPair(cost).map((entry) => {
          const [dwBaseId, dwCount, weight] = entry.map(Number);
          const rate = `${(weight / 100).toFixed(2)}%`;
          return { ...QueryTools.readItemTemplate({ dwBaseId, dwCount }), rate, type };
        }),
      );
  }

  protected override afterOpen(): void {
    this._ui.labSure.text = sureWithin('大奖', GamePlayTpl.queryValueByID(CYCLE), this._since);
  }
}
