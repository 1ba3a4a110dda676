import { Box } from '#engine';
import type { IconGrid } from '#game';
import { GameAction, SysRef, UITools } from '#game';
import type { TaskLine } from './questRules';

const GAP = 12;

/** A task of the day. */
export class FindGodCell extends Box<TaskLine> {
  private _icon: IconGrid | null = null;

  protected override onAwake(): void {
    super.onAwake();
    this.nodes.gototask.on('click', this, () => GameAction.doAction(this.dataSource.tpl.clip));
    this.nodes.btnBuy.on('click', this, this._claim);
  }

  override set dataSource(line: TaskLine) {
    super.dataSource = line;
    if (!line) return;
    const { canget, current, isget, tpl } = line;
    this._icon = UITools.refreshIcon(this.nodes.imgFront.nodes.imgIcon, this._icon, tpl.rwd[0]);
    const condition = this.nodes.condition;
    const step = this.nodes.step;
    condition.text = tpl.desc;
    step.text = `${Math.min(current, tpl.key)}/${tpl.key}`;
    step.x = condition.x + condition.textWidth + GAP;
    this.nodes.btnBuy.visible = canget && !isget;
    this.nodes.got.visible = isget;
    this.nodes.gototask.visible = !canget && !isget && tpl.clip > 0;
    GameAction.showWay(this.nodes.gototask, tpl.clip);
    this.nodes.taskRD.visible = canget && !isget;
  }

  private _claim(): void {
    const { isget, tpl } = this.dataSource;
    if (isget) return;
    SysRef.sendRpcNotice('28.76', { nIndex: tpl.id });
    SysRef.findGodManager.askScoreData();
  }
}
