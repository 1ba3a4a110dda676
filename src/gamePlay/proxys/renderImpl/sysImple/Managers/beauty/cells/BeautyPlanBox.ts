import { Box, Label } from '#engine';
import { EditorImg, StrTools, SysRef } from '#game';
import type { BeautyPlan } from '../BeautyFormat';
import { PLACES } from '../beautyRules';

const PLAN = 2493; // 方案&0&

interface Entry extends BeautyPlan {
  readonly index: number;
  /** The main line-up goes by it. */
  readonly used: boolean;
}

/** A plan whose places can be filled. */
export class BeautyPlanBox extends Box<Entry> {
  protected override onAwake(): void {
    super.onAwake();
    for (let i = 0; i < PLACES; i++)
      this._seat(i).on('click', this, () => SysRef.beautyFormat.choose(this.dataSource!.index, i));
  }

  override get dataSource(): Entry | null {
    return super.dataSource;
  }
  override set dataSource(plan: Entry | null) {
    super.dataSource = plan;
    if (!plan) return;
    this.nodes.labNum.text = StrTools.getLocalText(PLAN, [plan.index + 1]);
    this.nodes.labUsed.text = plan.used ? '主阵容' : '';
    for (let i = 0; i < PLACES; i++) {
      const tpl = SysRef.beautyManager.getTpl(plan.beautys[i] ?? 0);
      const seat = this._seat(i);
      seat.getChildByName('icon', EditorImg)!.resID = tpl?.qHead ?? '';
      seat.getChildByName('add')!.visible = !tpl;
      seat.getChildByName('labName', Label)!.text = tpl?.name ?? '';
    }
  }

  private _seat(index: number): Box {
    return this.getChildByName(`seat${index}`, Box)!;
  }
}
