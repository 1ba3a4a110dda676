import type { ActFrameManager } from '#game';
import { GoalTab, QueryTools } from '#game';
import { shijieshouling1UI } from '#views';

/** What there is to do before and after the boss. */
export class WorldBossTaskAct extends GoalTab<shijieshouling1UI> {
  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, shijieshouling1UI);
  }

  protected override renderPanel(): void {
    super.renderPanel();
    const { boxCount, itemCount } = this._ui;
    const item = Number(this.goals[0]?.tpl.rwd0.split('_')[0]);
    boxCount.visible = !!item;
    itemCount.text = item ? `${QueryTools.getItemCountByID(item)}` : '';
  }
}
