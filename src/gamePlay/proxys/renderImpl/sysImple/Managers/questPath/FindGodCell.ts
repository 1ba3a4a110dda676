import { Box, Button, Label } from '#engine';
import type { IconGrid } from '#game';
import { GameAction, StrTools, SysRef, UITools } from '#game';
import type { TaskLine } from './questRules';

const CLAIMED = 364; // 已领取
const CLAIM = 365; // 领取
const GAP = 12;

/** A task of the day. */
export class FindGodCell extends Box<TaskLine> {
  private _icon: IconGrid | null = null;

  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('gototask')!.on('click', this, () => GameAction.doAction(this.dataSource!.tpl.clip));
    this.getChildByName('btnBuy')!.on('click', this, this._claim);
  }

  override set dataSource(line: TaskLine) {
    super.dataSource = line;
    if (!line) return;
    const { canget, current, isget, tpl } = line;
    this._icon = UITools.refreshIcon(
      this.getChildByName('imgFront')!.getChildByName('imgIcon')!,
      this._icon,
      tpl.rwd[0],
    );
    const condition = this.getChildByName('condition', Label)!;
    const step = this.getChildByName('step', Label)!;
    condition.text = tpl.desc;
    step.text = `${Math.min(current, tpl.key)}/${tpl.key}`;
    step.x = condition.x + condition.textWidth + GAP;
    const button = this.getChildByName('btnBuy', Button)!;
    button.visible = canget || isget;
    button.label = StrTools.getLocalText(isget ? CLAIMED : CLAIM);
    button.disabled = isget;
    this.getChildByName('gototask')!.visible = !canget && !isget && tpl.clip > 0;
    this.getChildByName('taskRD')!.visible = canget && !isget;
  }

  private _claim(): void {
    const { isget, tpl } = this.dataSource!;
    if (isget) return;
    SysRef.sendRpcNotice('28.76', { nIndex: tpl.id });
    SysRef.findGodManager.askScoreData();
  }
}
