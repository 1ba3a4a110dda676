/*
 * Draws one plan as a card with a number and three places, and turns a click on a place into a
 * choose call with the plan's index and that place.
 */
import { Box } from '#engine';
import { StrTools, SysRef } from '#game';
import type { BeautyPlan } from '../BeautyFormat';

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
    // The index is read at the click, so a box that has been given another plan since still names
    // the right one.
    for (const [i, seat] of this._seats.entries())
      seat.on('click', this, () => SysRef.beautyFormat.choose(this.dataSource!.index, i));
  }

  override get dataSource(): Entry | null {
    return super.dataSource;
  }
  override set dataSource(plan: Entry | null) {
    super.dataSource = plan;
    if (!plan) return;
    this.nodes.labNum.text = StrTools.getLocalText(PLAN, [plan.index + 1]);
    this.nodes.labUsed.text = plan.used ? '主阵容' : '';
    for (const [i, seat] of this._seats.entries()) {
      const tpl = SysRef.beautyManager.getTpl(plan.beautys[i] ?? 0);
      seat.nodes.icon.resID = tpl?.qHead ?? '';
      // No template means an empty place: the plus sign takes over from icon and name.
      seat.nodes.add.visible = !tpl;
      seat.nodes.labName.text = tpl?.name ?? '';
    }
  }

  private get _seats() {
    const { seat0, seat1, seat2 } = this.nodes;
    return [seat0, seat1, seat2];
  }
}
