import { Box } from '#engine';
import { StrTools } from '#game';
import type { BigPrize, FlipRound } from './flipRounds';

const LATER = 953; // 第&0&轮开启
const NOW = 954; // 第&0&轮大奖

/** A great prize in the choice. `idx` is its place among those of all rounds. */
export interface PrizeChoice extends BigPrize, Omit<FlipRound, 'bigRwds'> {
  readonly idx: number;
}

/** A round in the choice, with its great prizes. */
export class OptionFanPaiBox extends Box<FlipRound> {
  override set dataSource(round: FlipRound) {
    super.dataSource = round;
    if (!round) return;
    const { bigRwds, currLoop, loop, ...rest } = round;
    const text = loop > currLoop ? LATER : NOW;
    this.nodes.labLoop.text = StrTools.getLocalText(text, [StrTools.toChineseNumber(loop)]);
    this.nodes.listItem.array = bigRwds.map((prize, i) => ({
      ...prize,
      ...rest,
      currLoop,
      loop,
      idx: bigRwds.length * (loop - 1) + i,
    }));
  }
}
