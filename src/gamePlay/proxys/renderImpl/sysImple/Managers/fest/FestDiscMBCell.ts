import type { Button } from '#engine';
import { Box } from '#engine';
import type { ActivitySubTpl } from '#game';
import { ItemTool, StrTools, SysRef, Texts } from '#game';

interface DiscGoal {
  readonly tpl: ActivitySubTpl;
  /** Throws so far. */
  readonly count: number;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

/** So many throws, and what they bring. */
export class FestDiscMBCell extends Box<DiscGoal> {
  protected override onAwake(): void {
    super.onAwake();
    this._btnGet.on('click', this, () => {
      const { mainID, subID } = this.dataSource.tpl;
      SysRef.sendRpcNotice('28.12', { mainid: mainID, subid: subID });
    });
  }

  override set dataSource(goal: DiscGoal) {
    super.dataSource = goal;
    if (!goal) return;
    const { canGet, count, hasGet, tpl } = goal;
    this.nodes.labName.text = tpl.desc;
    this.nodes.labPro.text = `${count}/${tpl.param1}`;
    this.nodes.listItems.array = ItemTool.splitAsItems(tpl.rwd0);
    this._btnGet.label = StrTools.getLocalText(hasGet && !canGet ? Texts.CLAIMED : Texts.CLAIM);
    this._btnGet.disabled = !canGet;
    this._btnGet.getChildByName('imgTipRwd')!.visible = canGet;
  }

  private get _btnGet(): Button {
    return this.nodes.btnGet;
  }
}
