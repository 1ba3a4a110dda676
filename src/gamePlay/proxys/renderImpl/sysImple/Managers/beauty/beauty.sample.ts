import type { pbBeautyInfo, stBaseItemInfo } from '#netData';
import type { Person, Player, Row } from '#sample';
import { oneOf, personOf, playerWith, relationsOf, robotRow, sample } from '#sample';
import { BeautyOper, BeautyRet, FAVOURITE, Growth, levelOf, PLACES, PLAN_FAVOUR, PLANS } from './beautyRules';

type Spot = Row<'mydb_meirenjingdian_tbl'>;
type Asked = {
  readonly parm1: number;
  readonly parm2: number;
  readonly parm3: number;
  readonly targetonlyid: Player['id'];
  readonly items: readonly stBaseItemInfo[];
};

const ENERGY = 17;
const WHOLE = 10_000;
/** Seconds that a visit saves. */
const HELP = 600;
/** One in so many friends who are robots has somebody out today. */
const OUT = 2;
/** How many know the player who begins at a level, and how well. */
const beginnings = [
  [46, 2, 300],
  [60, 4, 1500],
] as const;
const FIRST = '661300_20|661302_20|661303_12|661306_4';

interface Outing {
  readonly spot: Spot;
  end: number;
  /** When something may happen next. */
  next: number;
  readonly adventures: number[];
}
interface Beauty {
  readonly row: Row<'mydb_meiren_tbl'>;
  readonly tasks: readonly Row<'mydb_chengjiu_tbl'>[];
  claimed: number;
  /** By `Growth`. */
  readonly exp: [number, number, number];
  outing: Outing | null;
}

/** Outings that friends can visit, by player. */
type Company = Map<Player, { readonly spot: () => number; readonly visited: () => void }>;

/** Tasks befriend beauties, gifts win their favour; then they go on outings and accompany line-ups. */
export default sample((player) => {
  const company = player.everywhere.shared<Company>('beautyOutings', () => new Map());
  const beauties = player.table('mydb_meiren_tbl').map(
    (row): Beauty => ({
      row,
      tasks: row['结交任务|s'].split('|').map((id) => player.row('mydb_chengjiu_tbl', Number(id))!),
      claimed: 0,
      exp: [0, 0, 0],
      outing: null,
    }),
  );
  const plans = Array.from({ length: PLANS }, () => Array<number>(PLACES).fill(0));
  const visited = new Set<string>();
  const growth = [Growth.FAVOUR, Growth.SKILL, Growth.BONUS].map((type) =>
    player
      .table('mydb_meirenyangcheng_tbl')
      .filter((row) => row['养成类型|d'] === type)
      .map((row) => ({ row, lev: row['等级|d'], reqExp: row['升级所需经验|d'] })),
  );
  const levOf = ({ exp }: Beauty, type: number): number => levelOf(growth[type], exp[type]);
  const stepOf = (beauty: Beauty, type: number) => growth[type].find(({ lev }) => lev === levOf(beauty, type))?.row;
  const find = (id: number) => beauties.find(({ row }) => row['美人id|d'] === id);
  const isFriend = ({ claimed, tasks }: Beauty): boolean => claimed === 2 ** tasks.length - 1;

  const infoOf = ({ claimed, exp, outing, row, tasks }: Beauty): pbBeautyInfo => ({
    id: row['美人id|d'],
    task: claimed,
    vals: tasks.map((task) => player.done(task['目标类型|s'])),
    datas: exp.map((itemcount, itemid) => ({ itemid, itemcount })),
    spot: outing?.spot['主键|d'] ?? 0,
    end: outing?.end ?? 0,
    advs: outing?.adventures ?? [],
  });
  const tell = (changed: readonly Beauty[], withPlans = false): void =>
    player.send('66.1', {
      infos: changed.map(infoOf),
      plans: withPlans ? plans.map((beautys) => ({ beautys })) : [],
    });
  const give = (items: string): void => player.send('28.43', { infos: player.gain(items) });

  /** Whatever has happened on an outing since the last look. */
  const follow = (beauty: Beauty): boolean => {
    const { outing, row } = beauty;
    if (!outing) return false;
    const { adventures, spot } = outing;
    const before = adventures.length;
    const events = spot['奇遇事件|s'].split('|').map(Number);
    const favourite = row['喜好景点|d'] === spot['景点枚举|d'] ? FAVOURITE : 1;
    for (; outing.next <= Math.min(player.now, outing.end); outing.next += spot['奇遇间隔|d'])
      if (Math.random() * WHOLE < spot['奇遇概率|d'] * favourite) adventures.push(pickNew(events, adventures));
    return adventures.length > before;
  };

  const claim = (beauty: Beauty, index: number): number => {
    const task = beauty.tasks[index];
    if (!task || (beauty.claimed >> index) & 1 || player.done(task['目标类型|s']) < task['完成次数|d'])
      return BeautyRet.UNKNOWN;
    beauty.claimed |= 1 << index;
    give(task['奖励|s']);
    return 0;
  };

  const present = (beauty: Beauty, items: readonly stBaseItemInfo[]): number => {
    const gifts = player.table('mydb_meirenliwu_tbl');
    const given = items.map(({ itemcount, itemid }) => ({
      count: Number(itemcount),
      gift: gifts.find((row) => row['道具id|d'] === itemid),
    }));
    if (!isFriend(beauty) || !given.length || given.some(({ count, gift }) => !gift || count < 1))
      return BeautyRet.UNKNOWN;
    if (!stepOf(beauty, Growth.FAVOUR)?.['升级所需经验|d']) return BeautyRet.TOP;
    if (!player.pay(given.map(({ count, gift }) => `${gift!['道具id|d']}_${count}`).join('|'))) return BeautyRet.LACKS;
    beauty.exp[Growth.FAVOUR] += given.reduce((sum, { count, gift }) => sum + count * gift!['增加好感经验|d'], 0);
    player.did('beautyGift');
    return 0;
  };

  const grow = (beauty: Beauty, type: number): number => {
    const step = type === Growth.SKILL || type === Growth.BONUS ? stepOf(beauty, type) : undefined;
    if (!step || !isFriend(beauty)) return BeautyRet.UNKNOWN;
    const next = growth[type].find(({ lev }) => lev === step['等级|d'] + 1)?.row;
    if (!next) return BeautyRet.TOP;
    if (levOf(beauty, Growth.FAVOUR) < next['要求好感等级|d']) return BeautyRet.FAVOUR;
    if (!player.pay(step['单次升级消耗|s'])) return BeautyRet.LACKS;
    beauty.exp[type] += step['单次升级经验|d'];
    return 0;
  };

  const setPlan = (plan: number, place: number, id: number): number => {
    const beauty = find(id);
    if (!plans[plan] || !(place in plans[plan]) || (id && !beauty)) return BeautyRet.UNKNOWN;
    if (beauty && levOf(beauty, Growth.FAVOUR) < player.setting(PLAN_FAVOUR)) return BeautyRet.FAVOUR;
    // Nobody stands in two places: the two change.
    const from = plans[plan].indexOf(id);
    if (id && from >= 0) plans[plan][from] = plans[plan][place];
    plans[plan][place] = id;
    return 0;
  };

  const sendOut = (beauty: Beauty, id: number): number => {
    const spot = player.row('mydb_meirenjingdian_tbl', id);
    if (!spot || !isFriend(beauty)) return BeautyRet.UNKNOWN;
    if (beauty.outing || beauties.some(({ outing }) => outing?.spot === spot)) return BeautyRet.BUSY;
    if (levOf(beauty, Growth.FAVOUR) < spot['开启条件|d']) return BeautyRet.CLOSED;
    if (!player.pay(`${ENERGY}_${spot['消耗精力|d']}`)) return BeautyRet.ENERGY;
    const { now } = player;
    beauty.outing = { spot, end: now + spot['任务时间|d'], next: now + spot['奇遇间隔|d'], adventures: [] };
    player.did('beautyOuting');
    return 0;
  };

  const welcome = (beauty: Beauty): number => {
    const { outing } = beauty;
    if (!outing || outing.end > player.now) return BeautyRet.UNKNOWN;
    follow(beauty);
    const found = outing.adventures.map((id) => player.row('mydb_meirenqiyu_tbl', id)!['奇遇奖励|s']);
    beauty.outing = null;
    give([outing.spot['游玩奖励|s'], ...found].join('|'));
    return 0;
  };

  /** Where somebody's beauty is; 0 is at home. */
  const spotOf = (friend: Person | Player): number => {
    const other = playerWith(player, friend.id);
    const row = robotRow(friend);
    if (!row) return other ? (company.get(other)?.spot() ?? 0) : 0;
    return (row + player.today) % OUT ? 0 : ((row + player.today) % player.table('mydb_meirenjingdian_tbl').length) + 1;
  };
  const tellVisits = (): void => {
    const friends = [...relationsOf(player).of(player).friends].flatMap((id) => personOf(player.everywhere, id) ?? []);
    const infos = friends.map((friend) => ({
      onlyid: friend.id,
      spot: spotOf(friend),
      visited: visited.has(`${friend.id}`),
    }));
    player.send('66.2', { infos: infos.filter(({ spot }) => spot) });
  };
  const visit = (id: Player['id']): number => {
    const friend = relationsOf(player).areFriends(player, id) ? personOf(player.everywhere, id) : undefined;
    const spot = friend && player.row('mydb_meirenjingdian_tbl', spotOf(friend));
    if (!friend || !spot) return BeautyRet.GONE;
    if (visited.has(`${friend.id}`)) return BeautyRet.VISITED;
    visited.add(`${friend.id}`);
    company.get(friend as Player)?.visited();
    give(spot['协助奖励|s']);
    tellVisits();
    return 0;
  };

  company.set(player, {
    spot: () => beauties.find(({ outing }) => outing && outing.end > player.now)?.outing?.spot['主键|d'] ?? 0,
    visited: () => {
      const beauty = beauties.find(({ outing }) => outing && outing.end > player.now);
      if (!beauty?.outing) return;
      beauty.outing.end -= HELP;
      beauty.outing.next -= HELP;
      tell([beauty]);
    },
  });

  const operations: Readonly<Record<number, (beauty: Beauty, asked: Asked) => number>> = {
    [BeautyOper.CLAIM]: (beauty, { parm2 }) => claim(beauty, parm2),
    [BeautyOper.GIVE]: (beauty, { items }) => present(beauty, items),
    [BeautyOper.GROW]: (beauty, { parm2 }) => grow(beauty, parm2),
    [BeautyOper.SEND]: (beauty, { parm2 }) => sendOut(beauty, parm2),
    [BeautyOper.WELCOME]: welcome,
  };

  return {
    opensWith: 110, // 佳人
    begin: (level) => {
      const [, count, favour] = beginnings.findLast(([from]) => level >= from) ?? [0, 0, 0];
      if (!count) return;
      for (const beauty of beauties.slice(0, count)) {
        beauty.claimed = 2 ** beauty.tasks.length - 1;
        beauty.exp[Growth.FAVOUR] = favour;
      }
      player.gain(FIRST);
    },
    login: () => {
      for (const beauty of beauties) follow(beauty);
      tell(beauties, true);
    },
    newDay: () => visited.clear(),
    passes: () => {
      const changed = beauties.filter(follow);
      if (changed.length) tell(changed);
    },
    did: (what) => {
      const waiting = beauties.filter(
        (beauty) => !isFriend(beauty) && beauty.tasks.some((task) => task['目标类型|s'] === what),
      );
      if (waiting.length) tell(waiting);
    },
    accompanies: (plan) =>
      plans[plan]?.map((id) => {
        const beauty = find(id);
        if (!beauty) return null;
        const level = Math.max(1, stepOf(beauty, Growth.SKILL)?.['技能等级|d'] ?? 1);
        return {
          id,
          skill: [beauty.row['携带技能|d'], level],
          more: stepOf(beauty, Growth.BONUS)?.['技能伤害加成|d'] ?? 0,
        };
      }),
    '2.136': (asked) => {
      const { parm1, parm2, parm3, targetonlyid, theoptype } = asked;
      if (theoptype === BeautyOper.LIST) return tellVisits();
      if (theoptype === BeautyOper.VISIT) return player.result('2.136', visit(targetonlyid));
      if (theoptype === BeautyOper.PLAN) {
        const code = setPlan(parm1, parm2, parm3);
        if (!code) tell([], true);
        return player.result('2.136', code);
      }
      const beauty = find(parm1);
      const code = (beauty && operations[theoptype]?.(beauty, asked)) ?? BeautyRet.UNKNOWN;
      if (!code) tell([beauty!]);
      player.result('2.136', code);
    },
  };
});

/** Any of them, as long as there are others not the same twice. */
function pickNew(events: readonly number[], before: readonly number[]): number {
  const fresh = events.filter((event) => !before.includes(event));
  const pool = fresh.length ? fresh : events;
  return oneOf(pool);
}
