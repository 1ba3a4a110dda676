import type { ItemEntry, PerkLook } from '#game';
import { PerkRow, SysRef } from '#game';
import { PeachCmd } from './PeachCmd';

interface TreeGift {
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
export class PeachRwdItem extends PerkRow<TreeGift> {
  protected override lookOf({ curLev, hasGet, reqLev, rwd }: TreeGift): PerkLook {
    return {
      text: `采到${reqLev}级的桃树`,
      progress: [curLev, reqLev],
      items: rwd,
      state: hasGet ? 'got' : curLev >= reqLev ? 'ready' : 'open',
    };
  }
  protected override claim({ curIndex }: TreeGift): void {
    SysRef.sendRpcNotice(PeachCmd.REQ_RWD, { index: curIndex });
  }
}
