import type { PerkLook, TaskRow } from '#game';
import { canClaim, NianMonsterTools, PerkRow } from '#game';

/** A task: claims its reward, or leads to where it is done. */
export class NianMonsterTaskBox extends PerkRow<TaskRow> {
  protected override lookOf(row: TaskRow): PerkLook {
    const { condition, hasGet, tpl } = row;
    return {
      text: tpl.desc,
      progress: [condition, tpl.condition],
      items: tpl.rwd,
      state: hasGet ? 'got' : canClaim(row) ? 'ready' : 'open',
      action: tpl.skipId,
      // Who logs in has come already.
      hasNoWay: tpl.type === 'login',
    };
  }
  protected override claim(row: TaskRow): void {
    NianMonsterTools.onBtnGet(row.type, row);
  }
  protected override go(row: TaskRow): void {
    NianMonsterTools.onBtnGet(row.type, row);
  }
}
