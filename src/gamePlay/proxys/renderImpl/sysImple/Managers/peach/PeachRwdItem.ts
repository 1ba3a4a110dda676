import { Box } from '#engine';
import type { ItemEntry } from '#game';
import { GoalProgressComp, StrTools, SysRef, Texts } from '#game';
import { PeachCmd } from './PeachCmd';

export interface TreeGift {
  readonly index: number;
  readonly rwd: readonly ItemEntry[];
  /** The level of its tree, and that of the highest one reached. */
  readonly reqLev: number;
  readonly curLev: number;
  /** The next gift to claim: they come in their order. */
  readonly curIndex: number;
  readonly hasGet: boolean;
}

/** A tree to reach, with its gift. */
export class PeachRwdItem extends Box<TreeGift> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGet.on('click', this, () =>
      SysRef.sendRpcNotice(PeachCmd.REQ_RWD, { index: this.dataSource.curIndex }),
    );
  }

  override set dataSource(gift: TreeGift) {
    super.dataSource = gift;
    if (!gift) return;
    const { curLev, hasGet, reqLev, rwd } = gift;
    const isReached = curLev >= reqLev;
    this.nodes.labReqDesc.text = StrTools.getLocalText(Texts.OPENS_AT_LEVEL, [reqLev]);
    this.nodes.listItems.array = rwd.map((ctn) => ({ ctn }));
    this.nodes.prog.value = Math.min(1, curLev / reqLev);
    this.nodes.boxProgress.getComponent(GoalProgressComp).setProgress(curLev, reqLev, { overflow: true });
    this.nodes.imgGot.visible = isReached && hasGet;
    this.nodes.btnGet.visible = isReached && !hasGet;
    this.nodes.btnGoto.visible = !isReached;
  }
}
