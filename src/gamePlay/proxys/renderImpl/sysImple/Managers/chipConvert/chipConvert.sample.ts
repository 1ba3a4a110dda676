import { event, oneOf, postOf, sample } from '#sample';
import { ChipConvertOper } from './ChipConvertOper';

const LIMIT = 2;
const CONVERT = 97;
/** Results of "28.127". */
const Ret = {
  ER_SUCC: 0,
  ER_ITEM: 1, // too few items
  ER_EQIUP: 2, // a hero wears it
  ER_OPEN: 3, // not open
  ER_EXIST: 4, // gone
  ER_XILIAN: 5, // it is being refined
} as const;
/** Global parameter: the item that a plain exchange costs. */
const PRICE = 598; // 古玩普通转换用的道具
/** Global parameter: how many of it. */
const PRICES = 599; // 古玩普通转换用几个道具
/** Syncs that say what is given, and those that leave the choice to the player. */
const Sync = { TELLS: 1, KEEPS_CHOICE: 2 } as const;

interface Antique {
  readonly onlyid: number | string | bigint;
  readonly baseid: number;
  readonly level: number;
  readonly cardonlyid: number;
  readonly xilianbaseid: number;
}
/** What the antiques of a player offer to others, by the player's id. */
interface Antiques {
  find(onlyid: number): Antique | undefined;
  /** It becomes another one with the same level, or goes. */
  replace(onlyid: number, baseid: number | null): void;
  /** Nothing else may be done with this one. */
  held: number;
}

/** Gives an antique for another one that is as rare. */
export default sample((player) => {
  // Nobody can decide any more: what was held is free again, and the price comes back.
  const over = (): void => {
    const { price } = pending;
    if (settle(false)) return;
    tell(Sync.TELLS);
    postOf(player).sendBack(player, run.name, price);
  };
  const run = event(player, LIMIT, CONVERT, { over });
  const all = player.shared('antiques', () => new Map<string, Antiques>());
  const own = () => all.get(`${player.id}`);
  const nothing = { newgd: 0, ishigh: true, price: '' };
  let pending = nothing;
  const tell = (ver: number): void => {
    const { ishigh, newgd } = pending;
    player.send('28.128', { gdonlyid: newgd ? (own()?.held ?? 0) : 0, newgd, ishigh, ver });
  };

  const rowOf = (id: number) => player.row('mydb_gudongshuxing_tbl', id);
  const levelOf = (id: number, level: number) =>
    player.rowWith('mydb_gudongshengji_tbl', { '古董ID|d': id, '强化等级|d': level });
  /** As rare, and something else if there is anything. What keeps its level is worth as much then; finds have none yet. */
  const resultsFor = ({ baseid, level }: Antique, ishigh: boolean): number[] => {
    const row = rowOf(baseid);
    const worth = levelOf(baseid, level)?.['分解返还物品|s'];
    const alike = player
      .table('mydb_gudongshuxing_tbl')
      .filter(
        (each) =>
          each['品质|d'] === row?.['品质|d'] &&
          levelOf(each['古董ID|d'], level)?.['分解返还物品|s'] === (ishigh ? worth : undefined),
      );
    const others = alike.filter((each) => each['古董名称|s'] !== row?.['古董名称|s']);
    return (others.length ? others : alike).map((each) => each['古董ID|d']).filter((id) => id !== baseid);
  };

  const convert = (onlyid: number, ishigh: boolean): number => {
    const antiques = own();
    const antique = antiques?.find(onlyid);
    if (!run.isSeen) return Ret.ER_OPEN;
    if (!antiques || !antique) return Ret.ER_EXIST;
    if (antique.cardonlyid) return Ret.ER_EQIUP;
    if (antique.xilianbaseid || pending.newgd || (!ishigh && antique.level)) return Ret.ER_XILIAN;
    const results = resultsFor(antique, ishigh);
    const price = ishigh
      ? (rowOf(antique.baseid)?.['高级置换消耗|s'] ?? '')
      : `${player.setting(PRICE)}_${player.setting(PRICES)}`;
    if (!results.length || !player.pay(price)) return Ret.ER_ITEM;
    pending = { newgd: oneOf(results), ishigh, price };
    antiques.held = onlyid;
    return Ret.ER_SUCC;
  };

  const settle = (keeps: boolean): number => {
    const antiques = own();
    if (!pending.newgd || !antiques) return Ret.ER_EXIST;
    const { held } = antiques;
    antiques.held = 0;
    if (keeps && pending.ishigh) antiques.replace(held, pending.newgd);
    else if (keeps) {
      antiques.replace(held, null);
      player.gain(`${pending.newgd}_1`);
    }
    pending = nothing;
    return Ret.ER_SUCC;
  };

  return {
    opensWith: run,
    login: () => tell(pending.newgd ? Sync.TELLS : Sync.KEEPS_CHOICE),
    '28.127': ({ gdonlyid, ishigh, operate }) => {
      const answers: Readonly<Record<number, () => number>> = {
        [ChipConvertOper.OP_QUERY]: () => convert(gdonlyid, ishigh),
        [ChipConvertOper.OP_CONFIRM]: () => settle(true),
        [ChipConvertOper.OP_CANCEL]: () => settle(false),
      };
      const errcode = answers[operate]?.() ?? Ret.ER_EXIST;
      player.send('28.127', { gdonlyid, operate, ishigh, errcode });
      if (!errcode) tell(operate === ChipConvertOper.OP_CANCEL ? Sync.KEEPS_CHOICE : Sync.TELLS);
    },
  };
});
