import type { ItemRecord } from '#game';
import { QueryTools, StrTools, TplTable } from '#game';
import type { stBaseItemInfo, stSyncZixuanFanpai, stZixuanFanpaiClient } from '#netData';
import { OptionFanPaiTpl } from './OptionFanPaiTpl';

/** A great prize of a round, and how many of it there are. */
export interface BigPrize extends ItemRecord {
  readonly total: number;
}

/** A round as the choice shows it. */
export interface FlipRound {
  readonly loop: number;
  /** The one that is played. */
  readonly currLoop: number;
  readonly bigRwds: readonly BigPrize[];
  readonly bigprize: stBaseItemInfo | null;
  /** Those left: `index` says how many. */
  readonly existprize: readonly stZixuanFanpaiClient[];
}

export const flipRounds = ({
  bigprize,
  existprize,
  round,
}: Omit<stSyncZixuanFanpai, 'prizepool'>): readonly FlipRound[] =>
  TplTable.getTbl(OptionFanPaiTpl)
    .getFlattenList()
    .map(({ bigRwds, loop }) => ({
      loop,
      currLoop: round,
      bigprize,
      existprize: existprize.filter((left) => left.round === loop),
      bigRwds: StrTools.splitAsPair(bigRwds).map((prize) => {
        const [dwBaseId, dwCount, total = 1] = prize.map(Number);
        return { ...QueryTools.readItemTemplate({ dwBaseId, dwCount }), total };
      }),
    }));
