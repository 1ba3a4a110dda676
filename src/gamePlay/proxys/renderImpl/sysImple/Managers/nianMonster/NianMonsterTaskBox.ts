import { Box } from '#engine';
import type { TaskRow } from '#game';
import { GoalProgressComp, ItemTool, isDue, NianMonsterTools, StrTools, UITools } from '#game';

const INK = '#493333';
const SIZE = 24;
const GAP = 12;

/** A task: claims its reward, or leads to where it is done. */
export class NianMonsterTaskBox extends Box<TaskRow> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.done.on('click', this, () => {
      const row = this.dataSource;
      if (row) NianMonsterTools.onBtnGet(row.type, row);
    });
  }

  override set dataSource(row: TaskRow) {
    super.dataSource = row;
    if (!row) return;
    const { condition, hasGet, tpl } = row;
    const done = this.nodes.done;
    // Who logs in has come already.
    done.visible = !hasGet && (isDue(row) || tpl.type !== 'login');
    UITools.showViewSwitcherByName(done, isDue(row) ? 'sbtn_redHas' : 'sbtn_blue');
    this.nodes.getImg.visible = hasGet;
    this.nodes.rwd.array = ItemTool.splitAsItems(tpl.rwd);
    const desc = this.nodes.desc;
    desc.innerHTML = StrTools.formatHTML(tpl.desc, INK, SIZE);
    const progress = this.nodes.boxProgress;
    progress.getComponent(GoalProgressComp).setProgress(condition, tpl.condition);
    progress.x = desc.x + desc.textWidth + GAP;
  }
}
