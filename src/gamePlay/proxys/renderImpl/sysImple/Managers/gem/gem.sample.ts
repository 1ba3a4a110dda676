import type { Answers } from '#sample';
import { asList, sample } from '#sample';
import { GemBench, Refusal } from './bench/GemBench';
import { GemMerger } from './bench/GemMerger';
import { GemSockets, OPENS } from './bench/GemSockets';
import { GemOper } from './GemOper';

/** What those have who begin beyond it. */
const FIRST = '120001_8|120102_2|120203_1|120301_5|120403_1|120601_4|120702_2|120901_7|121901_200|206087_40';

/** Gems in the sockets of gear: merged, recast, melted, refined and broken through. */
export default sample((player): Answers => {
  const sockets = new GemSockets(player);
  const bench = new GemBench(player, sockets);
  const merger = new GemMerger(player, sockets);
  const answer = (cmd: '3.89' | '3.173', outcome: string | number, parm1 = 0): void => {
    if (typeof outcome === 'number') player.result(cmd, outcome);
    else player.result(cmd, 0, { parm1, items: outcome ? player.gain(outcome) : asList('') });
  };
  return {
    opensWith: 39, // 宝石镶嵌
    needs: { '3.173': 83 }, // 宝石一键合成
    begin: (level) => {
      if (level >= OPENS) player.gain(FIRST);
    },
    dress: ({ cardonlyid }, level) => sockets.dress(cardonlyid, level),
    adds: ({ cardonlyid }) => sockets.strengthOf(cardonlyid),
    '3.89': ({ gems: ids, kind, opertype }) => {
      const outcomes: Readonly<Record<number, () => string | number>> = {
        [GemOper.MERGE]: () => bench.merge(ids),
        [GemOper.RECAST]: () => bench.recast(ids, kind),
        [GemOper.MELT]: () => bench.melt(ids),
        [GemOper.REFINE]: () => bench.grow(ids, false),
        [GemOper.BREAK]: () => bench.grow(ids, true),
      };
      answer('3.89', outcomes[opertype]?.() ?? Refusal.NOT_FOUND, opertype);
    },
    '3.90': ({ itemOnlyId, stoneId }) => player.result('3.90', sockets.inlay(stoneId, itemOnlyId)),
    '3.91': ({ itemOnlyId }) => player.result('3.91', sockets.takeOut(itemOnlyId)),
    '3.173': (body) => answer('3.173', merger.compose(body)),
  };
});
