import { ManagerBase, QueryTools, StrTools, TplTable, UIStage } from '#game';
import { xianshizi132UI } from '#views';
import { FruitMachineTpl } from './FruitMachineTpl';

/** What the mill gives, and how often. */
export class FruiMachineRewardManager extends ManagerBase<xianshizi132UI> {
  constructor() {
    super(xianshizi132UI);
  }

  protected override initManager(): void {
    UIStage.getMe().setFree(this);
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
}
