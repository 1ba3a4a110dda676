import type { ActFrameManager } from '#game';
import { GoalTab, QueryTools } from '#game';
import { zixuanzhaohuan6UI } from '#views';

/** Footprints in the hills: what is done brings whistles. */
export class PetOptionalTask extends GoalTab<zixuanzhaohuan6UI> {
  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, zixuanzhaohuan6UI);
  }

  protected override renderPanel(): void {
    super.renderPanel();
    const { boxCount, itemCount } = this._ui;
    const item = Number(this.goals[0]?.tpl.rwd0.split('_')[0]);
    boxCount.visible = !!item;
    itemCount.text = item ? `${QueryTools.getItemCountByID(item)}` : '';
  }
}
