import type { pbBuildingInfo } from '#netData';
import type { Row } from '#sample';
import { Chore, draw, numbers, Pets, sample, Yard } from '#sample';
import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';
import { BuildingType } from './BuildingType';
import { HelpCalls } from './HelpCalls';
import type { Standing } from './homeRules';
import { findChances, isIdle, isUnmet, Operate, outputPrivilege, shortened, withRates } from './homeRules';
import type { Rates } from './Shifts';
import { Shifts } from './Shifts';

/** Results of "2.206". */
const Ret = {
  DONE: 0,
  CLOSED: 1,
  TOO_FEW: 2,
  LAST: 3,
  BUSY: 4,
  NOT_BUILDING: 5,
  NOTHING: 6,
  NO_PLACE: 7,
  NO_WORKER: 8,
  NO_GUILD: 9,
  NO_CALLS: 10,
  ELSEWHERE: 11,
} as const;
/** Global parameter: seconds that end for free. */
const FREE = 1351; // 家园剩余多少秒内可以免费完成
/** Global parameter: seconds that a helper saves. */
const SAVES = 1352; // 同门帮一次忙缩短的秒数
/** Global parameter: calls a day. */
const CALLS = 1353; // 家园每日求助次数
const Worker = { PETS: 1, HEROES: 2 } as const;
const HOUR = 3600;
/** What has gathered when a building opens: the first visit brings something. */
const HEAD_START = 1800;
const OPENS = 41;
/** Of who begins at a higher level. */
const GIFT =
  '661020_800|661021_12|661022_6|661023_2|661140_9|661141_6|661142_3|661143_1|661144_1|661160_16|661161_900|701010_3000';

/** The buildings of the homeland: they gather things while the player is away. */
export default sample((player) => {
  const yard = Yard.of(player);
  const calls = HelpCalls.of(player);
  const cards = player.table('mydb_jiayuanjiasu_tbl');
  const stars = player.table('mydb_jiayuanshangzhen_tb');
  const eggs = player.table('mydb_jiayuanyishou_tbl').map((row) => row['异兽蛋id|d']);
  /** Seconds of an hour that has not passed for its finds. */
  const spare = new Map<number, number>();
  const shifts = new Shifts();
  const open = new Set<number>();

  const standing = (): Standing => ({
    level: player.level,
    day: player.serverDay,
    main: yard.at(BuildingType.MAIN)?.level,
  });
  const locksOf = (building: pbBuildingInfo) => numbers(yard.rowOf(building)?.['开放等级|s']);
  const tell = (): void => {
    player.send('2.207', { buildings: [...yard.buildings], applytimes: calls.asked, helpgain: calls.gained });
  };

  // --- Who works there
  const rateOf = (kind: number, star: number) =>
    stars.find((row) => row['上阵类型|d'] === kind && row['星级|d'] === star);
  const starOf = (kind: number, id: number): number => {
    if (kind === Worker.PETS) return Pets.of(player).owned.get(id)?.nstar ?? 0;
    const hero = player.heroes.get(id);
    return (hero && player.row('mydb_cardobj_tbl', player.lifted(hero).cardid)?.['星级|d']) ?? 0;
  };
  const placesOf = (building: pbBuildingInfo): number =>
    (yard.rowOf(building)?.['上阵格子数量|d'] ?? 0) + player.privilege(eTeQuanType.JIAYUAN_ZHUSHOU);
  /** Of those whose places are open: some are only for as long as the privilege lasts. */
  const ratesOf = (building: pbBuildingInfo): Rates => {
    const { buildid, heroid, petid } = building;
    const isOpen = ({ itemcount }: { itemcount: unknown }): boolean => Number(itemcount) < placesOf(building);
    const rows = [
      ...heroid.filter(isOpen).map(({ itemid }) => rateOf(Worker.HEROES, starOf(Worker.HEROES, itemid))),
      ...petid.filter(isOpen).map(({ itemid }) => rateOf(Worker.PETS, starOf(Worker.PETS, itemid))),
    ];
    const findsOf = (row: Row<'mydb_jiayuanshangzhen_tb'> | undefined): number =>
      numbers(row?.['单英雄建筑特殊效率|s']).find(([type]) => type === buildid)?.[1] ?? 0;
    return {
      output: rows.reduce((sum, row) => sum + (row?.['单英雄效率|d'] ?? 0), 0),
      finds: rows.reduce((sum, row) => sum + findsOf(row), 0),
    };
  };
  /** Somebody comes or goes. */
  const change = (building: pbBuildingInfo, list: 'petid' | 'heroid', workers: pbBuildingInfo['heroid']): void => {
    shifts.end(building.buildid, ratesOf(building), player.now);
    building[list] = workers;
  };
  const dismiss = (kind: number, id: number): void => {
    const list = kind === Worker.PETS ? 'petid' : 'heroid';
    for (const building of yard.buildings) {
      const others = building[list].filter(({ itemid }) => itemid !== id);
      if (others.length < building[list].length) change(building, list, others);
    }
  };

  // --- Levels
  /** False at the last one. */
  const rise = (building: pbBuildingInfo): boolean => {
    building.time = 0;
    if (!yard.rowOf(building, 1)) return false;
    building.level++;
    return true;
  };
  /** All features look what that has changed: once, however much was done together. */
  const built = (count: number): void => {
    if (count) player.did('home', count);
  };
  const finish = (): boolean => {
    const done = yard.buildings.filter(({ time }) => time && time <= player.now);
    built(done.filter(rise).length);
    return done.length > 0;
  };
  /** Buildings that the player has just reached begin to work. */
  const look = (): boolean => {
    const before = open.size;
    for (const building of yard.buildings) {
      if (isIdle(locksOf(building), standing())) building.start = player.now;
      else if (!open.has(building.buildid)) {
        open.add(building.buildid);
        building.start = player.now - HEAD_START;
      }
    }
    built(open.size - before);
    return open.size > before;
  };

  /** What a building has brought since somebody was last there. */
  const collect = (building: pbBuildingInfo): { items: string } | null => {
    const row = yard.rowOf(building)!;
    const [[item, amount] = []] = numbers(row['基础固定产出|s']);
    const most = row['资源存储时间上限|d'] + player.privilege(eTeQuanType.JIAYUAN_TIME_AWARD);
    const stored = Math.min(player.now - building.start, most);
    const minutes = Math.floor(stored / 60);
    if (!item || minutes < 1) return null;
    const { buildid, start } = building;
    const { finds, output } = shifts.take(buildid, ratesOf(building), start, start + stored);
    const raised = player.privilege(outputPrivilege(buildid)) + row['建筑等级加成效率|d'] + output;
    // What is less than a minute stays, unless the store was full.
    const stays = stored < most ? stored % 60 : 0;
    building.start = player.now - stays;
    const hours = (spare.get(buildid) ?? 0) + stored - stays;
    spare.set(buildid, hours % HOUR);
    const found = find(row, Math.floor(hours / HOUR), finds + player.privilege(outputPrivilege(buildid, true)));
    return { items: [`${item}_${withRates(amount * minutes, raised)}`, ...found].join('|') };
  };

  const answers: Record<number, (building: pbBuildingInfo, asked: Asked) => number | { items: string }> = {
    [Operate.LEVEL_UP]: (building) => {
      const next = yard.rowOf(building, 1);
      if (!next) return Ret.LAST;
      if (building.time) return Ret.BUSY;
      if (locksOf(building).some((lock) => isUnmet(lock, standing()))) return Ret.CLOSED;
      if (!player.pay(next['升级消耗|s'])) return Ret.TOO_FEW;
      building.time =
        player.now + shortened(next['升级需要时间|d'], player.privilege(eTeQuanType.JIAYUAN_BUILDING_TIME));
      return Ret.DONE;
    },
    [Operate.SPEED]: (building, { param3 }) => {
      if (!building.time) return Ret.NOT_BUILDING;
      if (!param3.length && building.time - player.now >= player.setting(FREE)) return Ret.TOO_FEW;
      let cost = '';
      let saved = 0;
      for (const { itemcount, itemid } of param3) {
        const card = cards.find((row) => row['ID|d'] === itemid);
        const count = Number(itemcount);
        if (!card || !Number.isSafeInteger(count) || count <= 0) return Ret.TOO_FEW;
        cost += `${cost && '|'}${card['道具ID|d']}_${count}`;
        saved += card['加速时间|d'] * count;
      }
      if (cost && !player.pay(cost)) return Ret.TOO_FEW;
      building.time = cost ? Math.max(player.now, building.time - saved) : player.now;
      return Ret.DONE;
    },
    [Operate.PLACE]: (building, { param1, param2, param4 }) => {
      const row = yard.rowOf(building);
      const kind = row?.['上阵类型|d'] ?? 0;
      const id = kind === Worker.PETS ? param2 : param1;
      if (!kind || !Number.isInteger(param4) || param4 < 0 || param4 >= placesOf(building)) return Ret.NO_PLACE;
      if (!rateOf(kind, starOf(kind, id))?.['是否可上阵|d']) return Ret.NO_WORKER;
      // At work for another feature.
      if (kind === Worker.HEROES && player.isHeld(id) && !holds(id)) return Ret.ELSEWHERE;
      dismiss(kind, id);
      const list = kind === Worker.PETS ? 'petid' : 'heroid';
      const others = building[list].filter(({ itemcount }) => Number(itemcount) !== param4);
      change(building, list, [...others, { itemid: id, itemcount: param4 }]);
      return Ret.DONE;
    },
    [Operate.REMOVE]: ({ heroid, petid }, { param1, param2 }) => {
      const [kind, id] = param1 ? [Worker.HEROES, param1] : [Worker.PETS, param2];
      if (!(kind === Worker.PETS ? petid : heroid).some(({ itemid }) => itemid === id)) return Ret.NO_WORKER;
      dismiss(kind, id);
      return Ret.DONE;
    },
    [Operate.COLLECT]: (building) => collect(building) ?? Ret.NOTHING,
    [Operate.ASK_GUILD]: (building) => {
      if (!building.time) return Ret.NOT_BUILDING;
      if (!calls.isMember) return Ret.NO_GUILD;
      if (calls.asked >= player.setting(CALLS) + player.privilege(eTeQuanType.JIAYUAN_TIMES)) return Ret.NO_CALLS;
      const { level } = building;
      const isOver = (): boolean => building.level !== level || !building.time;
      calls.ask(building, isOver, () => {
        building.time = Math.max(player.now, building.time - player.setting(SAVES));
        finish();
        tell();
      });
      return Ret.DONE;
    },
    [Operate.HELP_GUILD]: () => {
      const items = calls.helpAll();
      return items === null ? Ret.NOTHING : { items };
    },
  };

  /** One throw for each hour. Of eggs there are only as many as the nest has room for. */
  const find = (row: Row<'mydb_jiayuan_tbl'>, hours: number, rate: number): string[] => {
    const pool = findChances(numbers(row['特殊产出库|s']), rate);
    const sum = pool.reduce((all, [, , chance]) => all + chance, 0);
    if (!sum) return [];
    const chances = pool.map(([item, count, weight]) => ({ item, count, weight }));
    if (sum < 10_000) chances.push({ item: 0, count: 0, weight: 10_000 - sum });
    const held = eggs.reduce((all, egg) => all + player.count(egg), 0);
    const room = row['特殊产出限制|d'] + player.privilege(eTeQuanType.JIAYUAN_DANGHUN) - held;
    const throws = row['建筑类型|d'] === BuildingType.NEST ? Math.max(0, Math.min(hours, room)) : hours;
    const found = new Map<number, number>();
    for (let i = 0; i < throws; i++) {
      const { count, item } = draw(chances, Math.random());
      if (item) found.set(item, (found.get(item) ?? 0) + count);
    }
    return Array.from(found, ([item, count]) => `${item}_${count}`);
  };
  const holds = (id: number): boolean =>
    yard.buildings.some(({ heroid }) => heroid.some(({ itemid }) => itemid === id));

  return {
    opensWith: 215, // 家园
    begin: (level) => {
      if (level < OPENS) return;
      player.gain(GIFT);
      const main = Math.min(8, 1 + Math.floor((level - OPENS) / 4));
      let risen = 0;
      for (const building of yard.buildings) {
        if (isIdle(locksOf(building), standing())) continue;
        const most = building.buildid === BuildingType.MAIN ? main : main - 1;
        const isHeldBack = (): boolean => locksOf(building).some((lock) => isUnmet(lock, standing()));
        while (building.level < most && !isHeldBack() && rise(building)) risen++;
      }
      built(risen);
    },
    login: () => {
      finish();
      look();
      tell();
      calls.tell();
    },
    newDay: () => {
      calls.newDay();
      look();
      tell();
      calls.tell();
    },
    passes: () => {
      calls.passes();
      if (finish()) tell();
    },
    did: (what) => {
      if (what === 'roleLevel' && look()) tell();
    },
    heroGone: ({ cardonlyid }) => {
      if (!holds(cardonlyid)) return;
      dismiss(Worker.HEROES, cardonlyid);
      tell();
    },
    holds: (id) => holds(id) && 'home',
    assists: (chore, all) => {
      if (chore !== Chore.HOME) return undefined;
      const items: string[] = [];
      for (const building of yard.buildings) {
        if ((items.length && !all) || isIdle(locksOf(building), standing())) continue;
        const found = collect(building);
        if (found) items.push(found.items);
      }
      tell();
      return items.join('|') || undefined;
    },
    '2.206': (asked) => {
      const { building: type, operate } = asked;
      const building = yard.at(type);
      const answer = answers[operate];
      if (!building || !answer) return;
      const isOpen = operate === Operate.HELP_GUILD || !isIdle(locksOf(building), standing());
      const result = isOpen ? answer(building, asked) : Ret.CLOSED;
      if (typeof result === 'number') player.result('2.206', result, { parm1: operate, parm2: type });
      else player.result('2.206', Ret.DONE, { parm1: operate, parm2: type, items: player.gain(result.items) });
      finish();
      tell();
    },
  };
});

type Asked = {
  readonly param1: number;
  readonly param2: number;
  readonly param3: readonly { readonly itemid: number; readonly itemcount: unknown }[];
  readonly param4: number;
};
