import { asList, Events, LotteryTasks, sample, TaskClaim, toBytes } from '#sample';

const Operation = { OP_TASK: 0, OP_RMB: 1 } as const;
const Ret = { ER_SUCC: 0, ER_OPEN: 1, ER_GET: 2, ER_NONE: 3, ER_DONE: 4, ER_TARGET: 5 } as const;
const claimRet: Readonly<Record<number, number>> = {
  [TaskClaim.DONE]: Ret.ER_SUCC,
  [TaskClaim.HAD]: Ret.ER_GET,
  [TaskClaim.UNKNOWN]: Ret.ER_NONE,
  [TaskClaim.TOO_EARLY]: Ret.ER_DONE,
};
/** Fen that a packet must hold before it is paid out. */
const LEAST = 300;
/** The last nights of the year, by their window and its first tab. */
const NEW_YEAR = [49, 113] as const;
const NAME = '新春红包';

/** Tasks of the New Year put money into a red packet. */
export default sample((player) => {
  const year = Events.of(player).get(...NEW_YEAR);
  const rows = player.table('mydb_shouqhongbao_tbl');
  /** Tasks by the time of their claim, and withdrawals. */
  const earned: { readonly itemid: number; readonly itemcount: number }[] = [];
  const paidOut: { readonly itemid: number; readonly itemcount: number }[] = [];
  /** Stays until it is paid out, also to the next New Year. */
  let rmb = 0;
  /** When the New Year began that is counted; 0 between them. */
  let begun = year.begintime;
  /** Only some hosts have the packet: others must not hear of it by mail. */
  let isUsed = false;
  const run = {
    get id() {
      return year.id;
    },
    get begintime() {
      return year.begintime;
    },
    get isKnown() {
      return isUsed;
    },
    get isEnding() {
      return isUsed && year.isEnding;
    },
    name: NAME,
  };
  const tasks = new LotteryTasks(
    player,
    run,
    rows.map((row) => ({
      id: row['序号|d'],
      kind: row['计数|s'],
      need: row['额外参数|d'],
      reward: row['任务奖励|s'],
    })),
  );
  const fill = (id: number): void => {
    rmb += rows.find((row) => row['序号|d'] === id)?.['任务返钱|d'] ?? 0;
    earned.unshift({ itemid: player.now, itemcount: id });
  };
  /** Each New Year begins with nothing done. */
  const turn = (): void => {
    if (begun === year.begintime) return;
    begun = year.begintime;
    if (isUsed) for (const { id } of tasks.due) fill(id);
    tasks.over();
    isUsed = false;
  };
  const tell = (): void =>
    player.send('28.141', {
      rmb,
      isopen: !!year.id || rmb >= LEAST,
      tasknum: tasks.claimed,
      rmblog: earned,
      rmbtxlog: paidOut,
      rmball: paidOut.reduce((sum, { itemcount }) => sum + itemcount, 0),
      task: tasks.state,
    });
  const claim = (id: number): number => {
    if (!year.id) return Ret.ER_OPEN;
    const code = tasks.claim(id);
    if (code === TaskClaim.DONE) {
      isUsed = true;
      fill(id);
      player.send('28.43', { infos: asList(tasks.rewardOf(id)) });
    }
    return claimRet[code];
  };
  const withdraw = (): number => {
    if (rmb < LEAST) return Ret.ER_TARGET;
    paidOut.unshift({ itemid: player.now, itemcount: rmb });
    rmb = 0;
    // The host pays by this order.
    player.send('28.143', { orderinfo: toBytes(`${player.id}_${player.now}`) });
    return Ret.ER_SUCC;
  };
  return {
    login: tell,
    newDay: () => {
      turn();
      tell();
    },
    did: (what, count) => {
      turn();
      if (tasks.did(what, count)) tell();
    },
    '28.142': ({ index, optype }) => {
      let errcode: number = Ret.ER_NONE;
      if (optype === Operation.OP_TASK) errcode = claim(index);
      if (optype === Operation.OP_RMB) errcode = withdraw();
      tell();
      player.send('28.142', { index, optype, errcode });
    },
  };
});
