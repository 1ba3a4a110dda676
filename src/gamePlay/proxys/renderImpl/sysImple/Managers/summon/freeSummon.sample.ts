import type { stBaseItemInfo } from '#netData';
import type { Chance } from '#sample';
import { draw, postOf, sample } from '#sample';
import { HUNDRED } from './hundredPools';

/** The function that opens each set, and its first pool: one an element. */
const SETS = [
  [70, 44],
  [129, 102],
  [130, 106],
  [131, 110],
] as const;
const ELEMENTS = 4;
/** Days on which the hundred draws can be kept. */
const CHOICE = 7;
const DAY = 86_400;
/** The pool whose odds count, among the heroes of the element. */
const ADVANCE = 3;
const STAGE = 374; // 通过第几关后可以保留免费十鸣的结果（提示在说明里）
/** Refusals of "3.134". */
const Draw = { CLOSED: 1, USED: 2 } as const;
/** Refusals of "3.136". */
const Choice = { NOTHING: 1, HAD: 2, NO_PLACE: 3, TOO_EARLY: 4 } as const;

/** Ten free draws of each element, of which the player keeps one. */
export default sample((player) => {
  const odds = player.table('mydb_zhjiangliyulan_tbl').filter((row) => row['抽卡类型|d'] === ADVANCE);
  const createdOn = player.today;
  const drawn = new Map<number, Pick<stBaseItemInfo, 'itemid' | 'itemcount'>[]>();
  /** First pools of the sets of which one result was kept. */
  const kept = new Set<number>();

  const open = () =>
    SETS.filter(([func]) => player.level >= (player.row('mydb_FunctionOpen_tbl', func)?.['开启等级|d'] ?? 0)).map(
      ([, first]) => first,
    );
  /** From 0 on. */
  const roleDay = () => Math.floor((player.beginOf(player.today) - player.beginOf(createdOn)) / DAY);
  /** Whoever has kept heroes by their element gets no hundred draws, and the other way round. */
  const setOf = (type: number) => {
    const day = HUNDRED.indexOf(type);
    if (day >= 0)
      return day <= roleDay() && roleDay() < CHOICE && !open().some((first) => kept.has(first))
        ? HUNDRED[0]
        : undefined;
    if (kept.has(HUNDRED[0])) return undefined;
    return open().find((first) => type >= first && type < first + ELEMENTS);
  };
  const tell = () => {
    const sets = open();
    const infos = sets.flatMap((first) =>
      Array.from({ length: ELEMENTS }, (_, i) => first + i).map((thetype) => ({
        thetype,
        candraw: !kept.has(first) && !drawn.has(thetype),
        items: kept.has(first) ? [] : (drawn.get(thetype) ?? []),
      })),
    );
    const days = HUNDRED.map((thetype) => ({
      thetype,
      candraw: !kept.size && !drawn.has(thetype),
      items: kept.size ? [] : (drawn.get(thetype) ?? []),
    }));
    const got = kept.has(HUNDRED[0]) || (sets.length > 0 && sets.every((first) => kept.has(first)));
    player.send('3.132', { infos: [...infos, ...(roleDay() < CHOICE ? days : [])], got });
  };
  const chancesOf = (camp?: number): Chance[] =>
    odds
      .filter((row) => camp === undefined || row['阵营|d'] === camp)
      .map((row) => ({ item: row['道具ID|d'], count: row['道具数量|d'], weight: row['概率|d'] }));
  /** The rarer its heroes, the more a day is worth. */
  const worthOf = (type: number): number =>
    drawn
      .get(type)!
      .reduce((sum, { itemid }) => sum + 1 / odds.find((row) => row['道具ID|d'] === itemid)!['概率|d'], 0);
  /** Whoever has heard the bells and chosen no day in time gets the best one. */
  const mailBest = (): void => {
    const [best] = HUNDRED.filter((type) => drawn.has(type)).sort((a, b) => worthOf(b) - worthOf(a));
    if (!best || kept.size || roleDay() < CHOICE) return;
    kept.add(HUNDRED[0]);
    postOf(player).send(player, {
      title: '百鸣礼',
      text: '七天过去，你没有选定留下哪一天。钟楼替你留了最好的一天，随信送到。',
      items: drawn
        .get(best)!
        .map(({ itemcount, itemid }) => `${itemid}_${itemcount}`)
        .join('|'),
    });
  };

  return {
    login: tell,
    newDay: () => {
      mailBest();
      tell();
    },
    // The next set may have opened.
    did: (what) => what === 'roleLevel' && tell(),
    '3.133': ({ thetype }) => {
      const first = setOf(thetype);
      if (first === undefined) return player.send('3.134', { thecode: Draw.CLOSED });
      if (kept.has(first) || drawn.has(thetype)) return player.send('3.134', { thecode: Draw.USED });
      const isDay = first === HUNDRED[0];
      const chances = chancesOf(isDay ? undefined : thetype - first);
      const items = Array.from({ length: isDay ? 20 : 10 }, () => draw(chances, Math.random()));
      drawn.set(
        thetype,
        items.map(({ count, item }) => ({ itemid: item, itemcount: count })),
      );
      tell();
      player.send('3.134', { thecode: 0, items: drawn.get(thetype) });
    },
    '3.135': ({ thetype }) => {
      const first = setOf(thetype);
      const items = drawn.get(thetype);
      if (first === undefined || !items) return player.send('3.136', { thecode: Choice.NOTHING });
      if (kept.has(first)) return player.send('3.136', { thecode: Choice.HAD });
      // The stage that comes next counts.
      if (first !== HUNDRED[0] && player.done('stagePass') + 1 < player.setting(STAGE))
        return player.send('3.136', { thecode: Choice.TOO_EARLY });
      if (player.heroPlaces.size - player.heroes.size < items.length)
        return player.send('3.136', { thecode: Choice.NO_PLACE });
      kept.add(first);
      player.gain(items.map(({ itemcount, itemid }) => `${itemid}_${itemcount}`).join('|'));
      tell();
      player.send('3.136', { thecode: 0, items });
    },
  };
});
