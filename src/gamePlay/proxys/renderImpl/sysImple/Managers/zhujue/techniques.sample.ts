/*
 * Plays the server's part for techniques: it keeps the levels and invested points of a player and
 * answers requests to raise, reset and exchange. Request 30.11 picks one of three functions, each
 * of which returns 0 or a code from Result. After a success the new state goes out as 30.12 and
 * strength is worked out again, and then 30.11 carries the outcome. The hooks adds and eases read
 * the same levels, so whatever changes them must be followed by changed.
 */
import type { Answers, Row } from '#sample';
import { JADE, numbers, ROLE_EXPERIENCE, sample } from '#sample';
import { Technique } from './Technique';

/**
 * Reasons for a refusal. Success is 0 and has no entry, so no reason may be 0.
 */
const Result = {
  EC_MAX_LV: 1,
  EC_INVALID_OPERATE: 2,
  EC_EXCHANGE_MAX: 3,
  EC_NO_EXP: 4,
  EC_NoNeed_Reset: 5,
  EC_NO_RES: 6,
  EC_NO_CONFIG: 7,
  EC_GF_MAX_LV: 8,
  EC_UNLOCK: 9,
  EC_NO_ITEM: 10,
} as const;
const POINTS = 701175;
const PRICE = 1319; // 兑换一个功法点的修为
const RESET_PRICE = 1321; // 重置功法的鸣玉
const MOST = 1323; // 一次最多兑换几个功法点
/** The function that opens techniques. */
const FUNCTION = 141;
/** Points that each level brings from there on. */
const A_LEVEL = 2;

type Level = Row<'mydb_huashengongfa_tbl'>;

/** The main character invests points in techniques: they strengthen heroes by their jobs, and help outside battles. */
export default sample((player): Answers => {
  // Rows of each technique in table order. The level serves as index, so the row for level 0 has
  // to come first and none may be left out.
  const techniques = new Map<number, Level[]>();
  for (const row of player.table('mydb_huashengongfa_tbl'))
    techniques.set(row['ID|d'], [...(techniques.get(row['ID|d']) ?? []), row]);
  const levels = new Map<number, number>();
  let invested = 0;
  let given = 0;
  // The row of the present level for each technique raised so far. Keys come from raise, which
  // checks that the technique has rows.
  const now = (): Level[] => [...levels].map(([id, level]) => techniques.get(id)![level]);
  const opens = player.row('mydb_FunctionOpen_tbl', FUNCTION)!['开启等级|d'];

  const tell = (): void =>
    player.send('30.12', {
      gongfa: Array.from(levels, ([itemid, itemcount]) => ({ itemid, itemcount })),
      lvgetpoint: given,
      lvupcostpoint: invested,
    });
  const changed = (): void => {
    tell();
    player.allStrengthChanged();
  };
  /** Levels bring points. */
  const grant = (): void => {
    // At the opening level 2 * 1 = 2 points are due, three levels later 2 * 4 = 8. As given keeps
    // what was handed out, a further call at the same level brings nothing.
    const due = A_LEVEL * Math.max(0, player.level - opens + 1);
    if (due > given) player.gain(`${POINTS}_${due - given}`);
    given = Math.max(given, due);
  };

  const raise = (id: number): number => {
    const rows = techniques.get(id);
    const row = rows?.[levels.get(id) ?? 0];
    if (!rows || !row) return Result.EC_NO_CONFIG;
    if (!row['升级后等级|d']) return Result.EC_GF_MAX_LV;
    if (invested < row['解锁需要投入功法点|d']) return Result.EC_UNLOCK;
    const points = numbers(row['升级资源消耗|s']).reduce((sum, [, count]) => sum + count, 0);
    // Checked apart from the payment below, so that missing points and missing items get different
    // codes. The payment takes both in one call.
    if (player.count(POINTS) < points) return Result.EC_NO_RES;
    const items = row['升级道具消耗|s'];
    if (!player.pay([`${POINTS}_${points}`, items].filter(Boolean).join('|'))) return Result.EC_NO_ITEM;
    levels.set(id, row['升级后等级|d']);
    invested += points;
    return 0;
  };
  const reset = (): number => {
    if (!invested) return Result.EC_NoNeed_Reset;
    if (!player.pay(`${JADE}_${player.setting(RESET_PRICE)}`)) return Result.EC_NO_ITEM;
    // Must be read before the levels are cleared, since now works from them.
    const items = now().map((row) => row['重置道具返回|s']);
    const back = [`${POINTS}_${invested}`, ...items].filter(Boolean).join('|');
    levels.clear();
    invested = 0;
    player.award(back);
    return 0;
  };
  /** Only experience that leads nowhere else. */
  const exchange = (count: number): number => {
    // The highest level is taken from the last row, so the table has to be in ascending order.
    const top = player.table('mydb_exp_tbl').at(-1)!['等级|d'];
    if (!Number.isInteger(count) || count <= 0) return Result.EC_INVALID_OPERATE;
    if (player.level < top) return Result.EC_MAX_LV;
    if (count > player.setting(MOST)) return Result.EC_EXCHANGE_MAX;
    if (!player.pay(`${ROLE_EXPERIENCE}_${count * player.setting(PRICE)}`)) return Result.EC_NO_EXP;
    player.award(`${POINTS}_${count}`);
    return 0;
  };

  return {
    opensWith: FUNCTION,
    // With 100 points given, raising goes on until 50 or more are invested. A technique that
    // cannot be raised yields to the next one.
    begin: () => {
      grant();
      // Whoever has played so far has used some of them.
      for (const id of techniques.keys()) while (invested < given / 2 && raise(id) === 0);
    },
    login: () => {
      grant();
      tell();
    },
    did: (what) => {
      if (what !== 'roleLevel') return;
      grant();
      tell();
    },
    // A row counts if the hero's job is in its list; splitting first keeps job 1 from matching 10.
    adds: ({ cardid }) => {
      const job = player.row('mydb_cardobj_tbl', cardid)?.['职业|d'];
      const fits = now().filter((row) => row['战斗属性生效职业|s'].split('|').includes(`${job}`));
      return { attrs: fits.flatMap((row) => row['战斗属性|s'] || []).join('|') };
    },
    eases: (kind) =>
      now().reduce((sum, row) => {
        // Reads the first pair alone; a row without one adds 0.
        const [type, value = 0] = numbers(row['非战斗属性|s'])[0] ?? [];
        return sum + (type === kind ? value : 0);
      }, 0),
    '30.11': ({ baseid, exchangepoint, operate }) => {
      const acts: Readonly<Record<number, () => number>> = {
        [Technique.EXCHANGE]: () => exchange(exchangepoint),
        [Technique.RESET]: reset,
        [Technique.RAISE]: () => raise(baseid),
      };
      // The operator ?? keeps a 0 as success; with || it would turn into a refusal.
      const ret = acts[operate]?.() ?? Result.EC_INVALID_OPERATE;
      if (!ret) changed();
      player.send('30.11', { operate, ret, baseid, exchangepoint });
    },
  };
});
