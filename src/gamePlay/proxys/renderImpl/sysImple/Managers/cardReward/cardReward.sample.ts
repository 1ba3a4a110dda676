import { sample } from '#sample';

/** Results of "9.60". */
const Ret = {
  DONE: 0,
  MISSING: 1,
  NOT_DONE: 2,
  HAD: 3,
  CLOSED: 4,
} as const;
const DAILY = 1;
const WEEK = 7;
/** Parameters of each pass: the server's day on which it begins, and how many it runs. */
const passes = { 5: [444, 448], 6: [445, 449] } as const;

/** Tasks of the hero pass that runs. */
export default sample((player) => {
  const rows = player.table('mydb_yxzl_tbl');
  const counts = new Map<number, number>();
  const got = new Set<number>();
  /** The kind of pass that runs, and its day. */
  const running = (): { readonly type: number; readonly day: number } => {
    for (const [type, [begin, during]] of Object.entries(passes)) {
      const day = player.serverDay - player.setting(begin) + 1;
      if (day >= 1 && day <= player.setting(during)) return { type: Number(type), day };
    }
    return { type: 0, day: 0 };
  };
  /** Differs from week to week, and from pass to pass. */
  const weekNow = (): string => `${running().type}_${Math.ceil(running().day / WEEK)}`;
  let week = weekNow();
  const open = () => {
    const { day, type } = running();
    return rows.filter(
      (row) => row['战令类型|d'] === type && (row['任务分类|d'] !== DAILY || row['任务轮数|d'] === day),
    );
  };
  const tell = () =>
    player.send('9.61', {
      curday: running().day,
      infos: open().map((row) => {
        const index = row['序号|d'];
        return { index, val: counts.get(index) ?? 0, got: got.has(index) };
      }),
    });
  const claim = (index: number): number => {
    if (!running().type) return Ret.CLOSED;
    const row = open().find((each) => each['序号|d'] === index);
    if (!row) return Ret.MISSING;
    if (got.has(index)) return Ret.HAD;
    if ((counts.get(index) ?? 0) < row['关键值|d']) return Ret.NOT_DONE;
    got.add(index);
    player.gain(row['积分奖励|s']);
    tell();
    return Ret.DONE;
  };
  return {
    login: tell,
    dayEnds: () => {
      // Points of finished tasks are never lost.
      for (const row of rows) {
        const index = row['序号|d'];
        if (got.has(index) || (counts.get(index) ?? 0) < row['关键值|d']) continue;
        got.add(index);
        player.gain(row['积分奖励|s']);
      }
    },
    newDay: () => {
      // The server may sleep when a week begins.
      const isNewWeek = weekNow() !== week;
      week = weekNow();
      for (const row of rows)
        if (isNewWeek || row['任务分类|d'] === DAILY) {
          counts.delete(row['序号|d']);
          got.delete(row['序号|d']);
        }
      tell();
    },
    did: (what, count) => {
      const tasks = open().filter((row) => row['枚举值|s'] === what);
      for (const row of tasks) counts.set(row['序号|d'], (counts.get(row['序号|d']) ?? 0) + count);
      if (tasks.length) tell();
    },
    '9.60': ({ index }) => player.send('9.60', { index, errcode: claim(index) }),
  };
});
