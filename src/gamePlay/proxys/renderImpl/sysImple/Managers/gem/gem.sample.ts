import type { Int64, pbGemCompose } from '#netData';
import type { Answers, Row } from '#sample';
import { asList, Coin, heraldOf, News, numbers, once, sample } from '#sample';
import { GemOper } from './GemOper';
import { cascade, NEEDED } from './gemPlan';

type Gem = Row<'mydb_baoshishuxing_tbl'>;

/** Why a gem stays as it is. */
const Refusal = {
  NOT_FOUND: 1,
  TOO_FEW: 2,
  TOO_DEAR: 3,
  HIGHEST: 4,
} as const;
/** Codes of "3.90" and "3.91". */
const InlayRefusal = { NO_GEM: 1, MISFIT: 2 } as const;
const OTHERS = 2;
/** All hear of a gem of this quality, once however often it moves. */
const RARE = 5;
/** A gem counts for events what it is made of. */
const pointsOf = (gem: Gem): number => NEEDED ** (gem['宝石等级|d'] - 1);
/** Level that opens gems. */
const OPENS = 38;
/** What those have who begin beyond it. */
const FIRST = '120001_8|120102_2|120203_1|120301_5|120403_1|120601_4|120702_2|120901_7|121901_200|206087_40';

/** The gems that their heroes wear are a level higher for each of these. */
const LEVELS_A_GEM = 16;
/** The highest that they wear. */
const TOP = 10;

/** Gems in the sockets of gear: merged, recast, melted, refined and broken through. */
export default sample((player): Answers => {
  const gems = player.table('mydb_baoshishuxing_tbl');
  const gemOf = (id: number | undefined) => (id ? player.row('mydb_baoshishuxing_tbl', id) : undefined);
  const skillsOf = (gem: Gem) => numbers(gem['技能|s']).map(([id, level]) => [id, level] as const);
  /** Gear whose gem has been changed. */
  const touched = new Set<string>();
  /** The most that the gems in it were worth at once: only more than that counts as points. */
  let most = 0;
  const worthIn = (itemOnlyId: Int64): number => {
    const gem = gemOf(player.item(itemOnlyId)?.gemstoneID);
    return gem ? pointsOf(gem) : 0;
  };
  const worthNow = (): number => [...touched].reduce((sum, id) => sum + worthIn(id), 0);
  const setGem = (itemOnlyId: Int64, gemstoneID: number): void => {
    if (!touched.has(`${itemOnlyId}`)) most += worthIn(itemOnlyId);
    touched.add(`${itemOnlyId}`);
    player.changeItem(itemOnlyId, { gemstoneID });
  };

  const inlay = (stoneId: number, itemOnlyId: Int64): number => {
    const gem = gemOf(stoneId);
    const gear = player.item(itemOnlyId);
    if (!gem || !gear || player.count(stoneId) < 1) return InlayRefusal.NO_GEM;
    const row = player.row('mydb_item_equip_tbl', gear.dwBaseID);
    if (!row?.['inlayGem|d'] || row['index|d'] !== gem['装备部位|d']) return InlayRefusal.MISFIT;
    player.pay(`${stoneId}_1`);
    if (gear.gemstoneID) player.gain(`${gear.gemstoneID}_1`);
    setGem(itemOnlyId, stoneId);
    player.did('gemInlay');
    const now = worthNow();
    if (now <= most) return 0;
    player.did('gemScore', now - most);
    most = now;
    if ((player.row('mydb_item_base_tbl_utf8', stoneId)?.['quality|d'] ?? 0) >= RARE)
      heraldOf(player).celebrate(player, News.GEM_INLAID, stoneId);
    return 0;
  };

  /** The gems of piles, each as often as it is named; undefined when there are fewer. */
  const taken = (ids: readonly Int64[]): Gem[] | undefined => {
    const enough = once(ids).every((id) => {
      const wanted = ids.filter((each) => `${each}` === `${id}`).length;
      return player.kindOf(id) && (player.item(id)?.dwCount ?? 0) >= wanted;
    });
    const rows = ids.flatMap((id) => gemOf(player.kindOf(id)) ?? []);
    return enough && ids.length && rows.length === ids.length ? rows : undefined;
  };
  const use = (ids: readonly Int64[]): void => {
    for (const id of ids) player.use(id, 1);
  };
  const among = (list: string, gem: Gem): boolean => list.split('|').includes(`${gem['宝石ID|d']}`);
  /** What a recast costs: as much as the next merger, or the last one. */
  const recastPrice = (gem: Gem): number =>
    numbers(gem['升级消耗资源|s'] || gemOf(gem['宝石ID|d'] - 1)?.['升级消耗资源|s'])[0]?.[1] ?? 0;

  const merge = (ids: readonly Int64[]): string | number => {
    const rows = taken(ids);
    if (!rows || rows.length !== NEEDED) return Refusal.TOO_FEW;
    const [first] = rows;
    const next = gemOf(Number(first['升级后宝石ID|s']));
    if (!next || !first['升级预览宝石ID|d']) return Refusal.HIGHEST;
    if (!rows.every((row) => among(first['升级消耗宝石|s'], row))) return Refusal.NOT_FOUND;
    if (!player.pay(first['升级消耗资源|s'])) return Refusal.TOO_DEAR;
    use(ids);
    player.did('craft');
    player.did('gemScore', pointsOf(next));
    return `${next['宝石ID|d']}_1`;
  };
  const recast = (ids: readonly Int64[], kind: number): string | number => {
    const rows = taken(ids);
    if (!rows) return Refusal.TOO_FEW;
    const results = rows.flatMap(
      (row) => numbers(row['重铸返还宝石|s']).find(([id]) => gemOf(id)?.['宝石图标|d'] === kind)?.[0] ?? [],
    );
    if (results.length !== rows.length) return Refusal.NOT_FOUND;
    if (!player.pay(`${Coin.GOLD}_${rows.reduce((sum, row) => sum + recastPrice(row), 0)}`)) return Refusal.TOO_DEAR;
    use(ids);
    return [...results.map((id) => `${id}_1`), ...rows.map((row) => row['重铸返还道具|s'])].filter(Boolean).join('|');
  };
  const melt = (ids: readonly Int64[]): string | number => {
    const rows = taken(ids);
    if (!rows) return Refusal.TOO_FEW;
    use(ids);
    return rows.map((row) => row['分解返还道具|s']).join('|');
  };
  /** Refines a gem or breaks it through, where it is: in the bag or in gear. */
  const grow = (ids: readonly Int64[], breaks: boolean): string | number => {
    const [id, ...others] = ids;
    const item = player.item(id ?? 0);
    const gem = gemOf(item?.gemstoneID || item?.dwBaseID);
    if (!item || !gem) return Refusal.NOT_FOUND;
    const next = gemOf(breaks ? Number(gem['升级后宝石ID|s']) : gem['神炼后宝石ID|d']);
    if (!next || (breaks && !gem['是否可突破|d'])) return Refusal.HIGHEST;
    const food = breaks ? taken(others) : [];
    if (!food || food.length !== (breaks ? OTHERS : 0) || !food.every((row) => among(gem['升级消耗宝石|s'], row)))
      return Refusal.TOO_FEW;
    if (!player.pay(breaks ? gem['进阶/进阶后突破材料|s'] : gem['神炼消耗道具|s'])) return Refusal.TOO_DEAR;
    if (breaks) use(others);
    if (item.gemstoneID) {
      player.changeItem(id, { gemstoneID: next['宝石ID|d'] });
      // Setting another one in later doesn't count it.
      most = Math.max(most, worthNow());
    } else player.use(id, 1);
    return item.gemstoneID ? '' : `${next['宝石ID|d']}_1`;
  };

  /** So many of these gems, the first ones first. */
  const useUp = (kinds: typeof gems, count: number): void => {
    let rest = count;
    for (const gem of kinds) {
      const used = Math.min(rest, player.count(gem['宝石ID|d']));
      if (used) player.pay(`${gem['宝石ID|d']}_${used}`, true);
      rest -= used;
    }
  };
  /** Combines all gems of the groups, and gives what the player has chosen of each level. */
  const compose = ({ infos }: pbGemCompose): string | number => {
    const plans = [...new Map(infos.map((info) => [info.gsType, info])).values()].map(({ gsType, tarInfo }) => {
      const own = gems.filter((gem) => gsType && gem['一键合成前端|d'] === gsType);
      const of = (lev: number) => own.filter((gem) => gem['宝石等级|d'] === lev);
      const steps = cascade((lev) => of(lev).reduce((sum, gem) => sum + player.count(gem['宝石ID|d']), 0));
      const priceAt = (lev: number): number => numbers(of(lev)[0]?.['升级消耗资源|s'])[0]?.[1] ?? 0;
      const chosen = tarInfo.filter(({ itemcount }) => Number(itemcount) > 0);
      const countAt = (lev: number): number =>
        of(lev).reduce((sum, gem) => {
          const picks = chosen.filter(({ itemid }) => itemid === gem['宝石ID|d']);
          return sum + picks.reduce((count, { itemcount }) => count + Number(itemcount), 0);
        }, 0);
      const fits =
        steps.some(({ made }) => made > 0) &&
        steps.every(({ lev, obtained }) => countAt(lev) === obtained) &&
        chosen.every(({ itemid }) => own.some((gem) => gem['宝石ID|d'] === itemid));
      const gold = steps.reduce((sum, { lev, made }) => sum + made * priceAt(lev - 1), 0);
      return { chosen, fits, gold, of, steps };
    });
    if (!plans.length) return Refusal.NOT_FOUND;
    if (!plans.every(({ fits }) => fits)) return Refusal.TOO_FEW;
    if (!player.pay(`${Coin.GOLD}_${plans.reduce((sum, { gold }) => sum + gold, 0)}`)) return Refusal.TOO_DEAR;
    for (const { of, steps } of plans) for (const { lev, used } of steps) useUp(of(lev), used);
    player.did(
      'craft',
      plans.reduce((sum, { steps }) => sum + steps.reduce((all, { made }) => all + made, 0), 0),
    );
    const made = plans.flatMap(({ chosen }) => chosen);
    const points = made.map(({ itemcount, itemid }) => pointsOf(gemOf(itemid)!) * Number(itemcount));
    player.did(
      'gemScore',
      points.reduce((sum, each) => sum + each, 0),
    );
    return made.map(({ itemcount, itemid }) => `${itemid}_${itemcount}`).join('|');
  };

  const answer = (cmd: '3.89' | '3.173', outcome: string | number, parm1 = 0): void => {
    if (typeof outcome === 'number') player.result(cmd, outcome);
    else player.result(cmd, 0, { parm1, items: outcome ? player.gain(outcome) : asList('') });
  };

  return {
    opensWith: 39, // 宝石镶嵌
    begin: (level) => {
      if (level >= OPENS) player.gain(FIRST);
    },
    dress: ({ cardonlyid }, level) => {
      if (level < OPENS) return;
      const usual = Math.min(TOP, 1 + Math.floor((level - OPENS) / LEVELS_A_GEM));
      for (const { dwBaseID, i64ItemID } of player.wornBy(cardonlyid)) {
        const gear = player.row('mydb_item_equip_tbl', dwBaseID);
        const fitting = gems.filter((gem) => gear?.['inlayGem|d'] && gem['装备部位|d'] === gear['index|d']);
        const isOwn = (gem: Gem): boolean => gem['宝石等级|d'] > usual && player.count(gem['宝石ID|d']) > 0;
        const free = fitting.filter((gem) => isOwn(gem) || gem['宝石等级|d'] === usual);
        const [gem] = free.sort((a, b) => b['宝石等级|d'] - a['宝石等级|d'] || b['评分|d'] - a['评分|d']);
        if (!gem) continue;
        if (isOwn(gem)) player.pay(`${gem['宝石ID|d']}_1`);
        player.changeItem(i64ItemID, { gemstoneID: gem['宝石ID|d'] });
      }
    },
    adds: ({ cardonlyid }) => {
      const worn = player.wornBy(cardonlyid).flatMap(({ dwBaseID, gemstoneID }) => {
        const row = player.row('mydb_item_equip_tbl', dwBaseID);
        return (row?.['inlayGem|d'] && gemOf(gemstoneID)) || [];
      });
      const attrs = worn.flatMap((gem) => [gem['属性|s'], gem['特殊属性|s'], gem['进阶属性|s']]);
      return { attrs: attrs.filter(Boolean).join('|'), skills: worn.flatMap(skillsOf) };
    },
    '3.89': ({ gems: ids, kind, opertype }) => {
      const outcomes: Readonly<Record<number, () => string | number>> = {
        [GemOper.MERGE]: () => merge(ids),
        [GemOper.RECAST]: () => recast(ids, kind),
        [GemOper.MELT]: () => melt(ids),
        [GemOper.REFINE]: () => grow(ids, false),
        [GemOper.BREAK]: () => grow(ids, true),
      };
      answer('3.89', outcomes[opertype]?.() ?? Refusal.NOT_FOUND, opertype);
    },
    '3.90': ({ itemOnlyId, stoneId }) => player.result('3.90', inlay(stoneId, itemOnlyId)),
    '3.91': ({ itemOnlyId }) => {
      const { gemstoneID = 0 } = player.item(itemOnlyId) ?? {};
      if (!gemOf(gemstoneID)) return player.result('3.91', InlayRefusal.NO_GEM);
      setGem(itemOnlyId, 0);
      player.gain(`${gemstoneID}_1`);
      player.result('3.91', 0);
    },
    '3.173': (body) => answer('3.173', compose(body)),
  };
});
