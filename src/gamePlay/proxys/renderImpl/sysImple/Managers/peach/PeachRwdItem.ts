import { Box, Label, List, ProgressBar } from '#engine';
import type { ItemEntry } from '#game';
import { GoalProgressComp, StrTools, SysRef } from '#game';
import { PeachCmd } from './PeachCmd';

const REACH = 1003; // 达到&0&级开放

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
    this.getChildByName('btnGet')!.on('click', this, () =>
      SysRef.sendRpcNotice(PeachCmd.REQ_RWD, { index: this.dataSource!.curIndex }),
    );
  }

  override set dataSource(gift: TreeGift) {
    super.dataSource = gift;
    if (!gift) return;
    const { curLev, hasGet, reqLev, rwd } = gift;
    const isReached = curLev >= reqLev;
    this.getChildByName('labReqDesc', Label)!.text = StrTools.getLocalText(REACH, [reqLev]);
    this.getChildByName('listItems', List)!.array = rwd.map((ctn) => ({ ctn }));
    this.getChildByName('prog', ProgressBar)!.value = Math.min(1, curLev / reqLev);
    this.getChildByName('boxProgress')!.getComponent(GoalProgressComp)!.setProgress(curLev, reqLev, { overflow: true });
    this.getChildByName('imgGot')!.visible = isReached && hasGet;
    this.getChildByName('btnGet')!.visible = isReached && !hasGet;
    this.getChildByName('btnGoto')!.visible = !isReached;
  }
}
