import { Box } from '#engine';
import type { GridEntry, ItemEntry } from '#game';
import { SysRef } from '#game';
import { EggAsk } from './eggBoard';
import type { GoldEggNewTpl } from './GoldEggNewTpl';

interface RoundValue {
  readonly tpl: Pick<GoldEggNewTpl, 'round' | 'roundPrize'>;
  readonly awardInfo: readonly ItemEntry[];
  readonly isRec: boolean;
  readonly isRdTip: boolean;
  /** Of the rounds that lead to it, 0 to 1. */
  readonly part: number;
}

/** Where the first prize stands, alone or beside another one. */
const ALONE = 63;
const BESIDE = 28;

/** The prizes for a round, with the way to them. */
export class GoldEggNewRoundBox extends Box<RoundValue> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () =>
      SysRef.sendRpcNotice('28.221', { operate: EggAsk.ROUND, pos: this.dataSource.tpl.round }),
    );
  }

  override set dataSource(value: RoundValue) {
    super.dataSource = value;
    if (!value) return;
    const { awardInfo, isRdTip, isRec, part, tpl } = value;
    const { prize0, prize1 } = this.nodes;
    for (const [i, icon] of [prize0, prize1].entries()) {
      icon.visible = i < awardInfo.length;
      if (awardInfo[i]) icon.dataSource = awardInfo[i] as GridEntry;
      // A tap on what can be claimed is for the whole cell.
      icon.canOperate = !isRdTip;
      icon.gray = isRec;
    }
    prize0.x = awardInfo.length > 1 ? BESIDE : ALONE;
    this.nodes.labCnt.text = `${tpl.round}`;
    this.nodes.imgTipRwd.visible = isRdTip;
    this.nodes.boxSelect.visible = isRec;
    this.nodes.proBar.value = part;
  }
}
