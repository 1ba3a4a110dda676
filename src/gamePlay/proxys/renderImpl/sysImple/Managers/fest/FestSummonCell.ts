import type { Button } from '#engine';
import { Box, Label } from '#engine';
import type { ActivitySubTpl } from '#game';
import { ItemTool, StrTools, SysRef, Texts, UITools } from '#game';

/** So many rings of the bell, and what they bring. */
export interface SummonGoal {
  readonly tpl: ActivitySubTpl;
  /** Whose goal it is. */
  readonly man: { readonly smNum: number; rwdGot(subID: number): boolean };
}

export class FestSummonCell extends Box<SummonGoal> {
  protected override onAwake(): void {
    super.onAwake();
    this._btnGet.on('click', this, () => {
      const { mainID, subID } = this.dataSource.tpl;
      SysRef.sendRpcNotice('28.12', { mainid: mainID, subid: subID });
    });
  }

  override set dataSource(goal: SummonGoal) {
    super.dataSource = goal;
    if (!goal) return;
    const { man, tpl } = goal;
    const isReached = man.smNum >= tpl.param1;
    const isClaimed = man.rwdGot(tpl.subID);
    this.nodes.listItem.array = ItemTool.splitAsItems(tpl.rwd0);
    UITools.getFirstChildByName(this, 'labReqTitle', Label)!.text = tpl.bgRes;
    UITools.getFirstChildByName(this, 'labReqNum', Label)!.text = `${man.smNum}/${tpl.param1}`;
    this._btnGet.label = StrTools.getLocalText(isClaimed ? Texts.CLAIMED : isReached ? Texts.CLAIM : Texts.NOT_REACHED);
    this._btnGet.disabled = isClaimed || !isReached;
    this._btnGet.getChildByName('imgTip')!.visible = isReached && !isClaimed;
  }

  private get _btnGet(): Button {
    return this.nodes.btnGet;
  }
}
