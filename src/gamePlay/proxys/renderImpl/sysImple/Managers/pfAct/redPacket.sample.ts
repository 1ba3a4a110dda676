import { sample } from '#sample';

const Operation = { CLAIM: 0, WITHDRAW: 1 } as const;
const Ret = { DONE: 0, GOT: 2, MISSING: 3, UNDONE: 4, TOO_LITTLE: 5 } as const;
/** Fen that a packet must hold before it is paid out. */
const LEAST = 300;

/** Tasks of the New Year put money into a red packet. */
export default sample((player) => {
  const rows = player.table('mydb_shouqhongbao_tbl');
  const got = new Set<number>();
  /** Tasks by the time of their claim, and withdrawals. */
  const earned: { readonly itemid: number; readonly itemcount: number }[] = [];
  const paidOut: { readonly itemid: number; readonly itemcount: number }[] = [];
  let rmb = 0;
  const countOf = (row: (typeof rows)[number]): number => player.done(row['计数|s']);
  const tell = (): void =>
    player.send('28.141', {
      rmb,
      isopen: true,
      tasknum: got.size,
      rmblog: earned,
      rmbtxlog: paidOut,
      rmball: paidOut.reduce((sum, { itemcount }) => sum + itemcount, 0),
      task: rows.map((row) => ({
        val1: row['序号|d'],
        val2: Number(got.has(row['序号|d'])),
        val3: countOf(row),
      })),
    });
  const claim = (id: number): number => {
    const row = rows.find((each) => each['序号|d'] === id);
    if (!row) return Ret.MISSING;
    if (got.has(id)) return Ret.GOT;
    if (countOf(row) < row['额外参数|d']) return Ret.UNDONE;
    got.add(id);
    rmb += row['任务返钱|d'];
    earned.unshift({ itemid: player.now, itemcount: id });
    player.send('28.43', { infos: player.gain(row['任务奖励|s']) });
    return Ret.DONE;
  };
  const withdraw = (): number => {
    if (rmb < LEAST) return Ret.TOO_LITTLE;
    paidOut.unshift({ itemid: player.now, itemcount: rmb });
    rmb = 0;
    // The host pays by this order.
    player.send('28.143', { orderinfo: new TextEncoder().encode(`${player.id}_${player.now}`) });
    return Ret.DONE;
  };
  return {
    login: tell,
    newDay: tell,
    did: (what) => {
      if (rows.some((row) => row['计数|s'] === what)) tell();
    },
    '28.142': ({ index, optype }) => {
      let errcode: number = Ret.MISSING;
      if (optype === Operation.CLAIM) errcode = claim(index);
      if (optype === Operation.WITHDRAW) errcode = withdraw();
      tell();
      player.send('28.142', { index, optype, errcode });
    },
  };
});
