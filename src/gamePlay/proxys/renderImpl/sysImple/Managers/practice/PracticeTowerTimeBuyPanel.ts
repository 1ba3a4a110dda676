import { BuyTry, SysRef } from '#game';
import { askTower, TowerAsk } from './TowerAsk';

/** Buys one more sweep of the trial tower, and then does what waited for it. */
export class PracticeTowerTimeBuyPanel extends BuyTry {
  private _flag = 0;
  private _index = 0;

  /** `type`: 0 a battle, 1 a sweep. `flag` says what goes on after the purchase: 0 nothing, 1 the battle, 2 the sweep. */
  showPnael(price: number, type = 0, flag = 0, index = 0): void {
    this._flag = flag;
    this._index = index;
    this.ask(price, type === 1);
  }

  protected override buy(): void {
    const { practiceTower } = SysRef;
    practiceTower.flag = this._flag;
    practiceTower.index = this._index;
    askTower(TowerAsk.BUY);
  }
}
