import { Box } from '#engine';
import { codeSkin, ItemTool, StrTools, SysRef, Texts } from '#game';
import type { ZhuwangTaskTpl } from './ZhuwangTaskTpl';
import { ZhuwangAsk } from './zhuwangRules';

export interface DailyGoal {
  readonly tpl: ZhuwangTaskTpl;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

/** A goal of the day: it is claimed here, or leads to the next fight. */
export class ZhuwangTaskBox extends Box<DailyGoal> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnOper.on('click', this, () => {
      const { canGet, tpl } = this.dataSource;
      if (canGet) SysRef.zhuwang.ask(ZhuwangAsk.TASK, tpl.index);
      else SysRef.zhuwang.seek();
    });
  }

  override set dataSource(goal: DailyGoal) {
    super.dataSource = goal;
    if (!goal) return;
    const { canGet, hasGet, tpl } = goal;
    const { dailyWin, playtimes } = SysRef.zhuwang.Player;
    const count = Math.min(tpl.taskType ? dailyWin : playtimes, tpl.taskCondition);
    this.nodes.labPoint.text = `${count}/${tpl.taskCondition}`;
    this.nodes.labDesc.text = '';
    this.nodes.htmlDesc.innerHTML = StrTools.formatHTML(tpl.taskStr);
    this.nodes.listItem.array = ItemTool.splitAsItems(tpl.taskRwd);
    const button = this.nodes.btnOper;
    button.skin = codeSkin(canGet ? 'sbtn_red.png' : 'sbtn_blue.png');
    button.disabled = hasGet;
    button.label = StrTools.getLocalText(hasGet ? Texts.CLAIMED : canGet ? Texts.CLAIM : Texts.GO);
  }
}
