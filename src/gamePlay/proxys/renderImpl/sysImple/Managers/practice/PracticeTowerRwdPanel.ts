/*
 * Shows the floor targets of the trial tower, with rows from the table and progress from the tower
 * state handed in. A claim only sends a request; the rows are drawn anew when refreshPanel gets a
 * state.
 */
import { FloorTargets, TplTable } from '#game';
import type { TowerState } from './PracticeTowerManager';
import { PracticeTowerRwdTpl } from './PracticeTowerRwdTpl';
import { askTower, TowerAsk } from './TowerAsk';

/** The targets of the trial tower. */
export class PracticeTowerRwdPanel extends FloorTargets {
  /**
   * Zeros let `reached` be read before a state has been handed in.
   */
  private _tower: Pick<TowerState, 'index' | 'topfloor'> = { index: 0, topfloor: 0 };

  showPanel(tower: TowerState): void {
    this._tower = tower;
    this.openMe();
  }

  refreshPanel(tower: TowerState): void {
    this._tower = tower;
    this.renderRows();
  }

  protected override get rows(): readonly PracticeTowerRwdTpl[] {
    return TplTable.getTbl(PracticeTowerRwdTpl).getFlattenList();
  }
  protected override get reached() {
    return { floor: this._tower.topfloor, index: this._tower.index };
  }
  protected override claim(index: number): void {
    askTower(TowerAsk.TARGET, index);
  }
}
