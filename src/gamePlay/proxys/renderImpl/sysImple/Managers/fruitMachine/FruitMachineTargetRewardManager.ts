import { ManagerBase, TplTable, UIStage } from '#game';
import { xianshizi131UI } from '#views';
import { FruitMachineTargetTpl } from './FruitMachineTargetTpl';

/** What the seat at the sluice gives, by how long somebody held it. */
export class FruitMachineTargetRewardManager extends ManagerBase<xianshizi131UI> {
  constructor() {
    super(xianshizi131UI);
  }

  protected override initManager(): void {
    UIStage.getMe().setFree(this);
    this.follow({ '28.29': this.closeMe });
  }

  protected override initPanel(): void {
    this._ui.listRwd.array = TplTable.getTbl(FruitMachineTargetTpl).getFlattenList();
  }
}
