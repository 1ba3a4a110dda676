/*
 * Lists the rewards for holding the seat, one row per template entry, each titled with its time.
 * The rows come from the template table alone, without asking the server.
 */
import { ItemTool, ManagerBase, namedTier, TimerServer, TplTable, UIStage } from '#game';
import { xianshizi131UI } from '#views';
import { FruitMachineTargetTpl } from './FruitMachineTargetTpl';

/** Ms. */
const SECOND = 1000;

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
    const rows = TplTable.getTbl(FruitMachineTargetTpl).getFlattenList();
    // The time is in seconds and the formatter takes milliseconds. One leading zero is cut, so 01
    // becomes 1.
    this._ui.listRwd.array = rows.map(({ cost, time }) =>
      namedTier(TimerServer.getDownStrBySec(time * SECOND).replace(/^0/, ''), ItemTool.splitAsItems(cost)),
    );
  }
}
