import { Box } from '#engine';
import { GoalProgressComp } from '#src/script/GoalProgressComp';
import { ItemTool } from '../item/ItemTool';
import type { FloorTarget } from './FloorTargets';

/** A floor to reach. */
export class PracticeTowerRwdItem extends Box<FloorTarget> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGet.on('click', this, this._claim);
    this.nodes.btnGo.on('click', this, () => this.dataSource?.climb());
  }

  override set dataSource(target: FloorTarget) {
    super.dataSource = target;
    if (!target) return;
    const { desc, floor, hasGet, recommandFloor, rwd } = target;
    const canGet = !hasGet && floor >= recommandFloor;
    this.nodes.listRwd.array = ItemTool.splitAsItems(rwd).map((ctn) => ({ ctn }));
    this.nodes.labDesc.text = desc;
    const goal = { overflow: true };
    this.nodes.boxProgress.getComponent(GoalProgressComp).setProgress(floor, recommandFloor, goal);
    this.nodes.proLev.value = hasGet ? 1 : Math.min(1, floor / recommandFloor);
    this.nodes.imgTip.visible = this.nodes.btnGet.visible = canGet;
    this.nodes.btnGo.visible = !hasGet && !canGet;
    this.nodes.imgGot.visible = hasGet;
  }

  private _claim(): void {
    const target = this.dataSource;
    if (target && !target.hasGet && target.floor >= target.recommandFloor) target.claim();
  }
}
