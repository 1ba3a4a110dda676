import { Box, Label, List, ProgressBar } from '#engine';
import { GoalProgressComp } from '#src/script/GoalProgressComp';
import { ItemTool } from '../item/ItemTool';
import type { FloorTarget } from './FloorTargets';

/** A floor to reach. */
export class PracticeTowerRwdItem extends Box<FloorTarget> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('btnGet')!.on('click', this, this._claim);
    this.getChildByName('btnGo')!.on('click', this, () => this.dataSource?.climb());
  }

  override set dataSource(target: FloorTarget) {
    super.dataSource = target;
    if (!target) return;
    const { desc, floor, hasGet, recommandFloor, rwd } = target;
    const canGet = !hasGet && floor >= recommandFloor;
    this.getChildByName('listRwd', List)!.array = ItemTool.splitAsItems(rwd).map((ctn) => ({ ctn }));
    this.getChildByName('labDesc', Label)!.text = desc;
    const goal = { overflow: true };
    this.getChildByName('boxProgress')!.getComponent(GoalProgressComp)!.setProgress(floor, recommandFloor, goal);
    this.getChildByName('proLev', ProgressBar)!.value = hasGet ? 1 : Math.min(1, floor / recommandFloor);
    this.getChildByName('imgTip')!.visible = this.getChildByName('btnGet')!.visible = canGet;
    this.getChildByName('btnGo')!.visible = !hasGet && !canGet;
    this.getChildByName('imgGot')!.visible = hasGet;
  }

  private _claim(): void {
    const target = this.dataSource;
    if (target && !target.hasGet && target.floor >= target.recommandFloor) target.claim();
  }
}
