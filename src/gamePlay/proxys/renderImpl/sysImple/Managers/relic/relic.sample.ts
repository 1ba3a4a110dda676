import type { pbGodWeaponInfo } from '#netData';
import type { Answers } from '#sample';
import { sample } from '#sample';
import { RelicGrowth } from './RelicGrowth';
import { ACTIVE, Grade, RELICS, strongestOf } from './relicRules';

const CLAIM = { LOCKED: 1, UNFINISHED: 2, CLAIMED: 3 } as const;
const RESULT = { INACTIVE: 1, TOO_FEW: 2, TOP: 3, TOO_LOW: 4 } as const;
const UNCHANGED = 2;
const FUSED_ELSEWHERE = 3;
/** How many relics ring for somebody who begins at a level, and how high they are. */
const beginnings = [
  [30, 1, 5],
  [50, 2, 15],
] as const;
const FIRST = '664200_200|664201_60|664202_60';
const fresh = { lev: 1, exp: 0, skilllev: 1, jllev: 0, sylev: 0, fusionindex: 0, star: 0 };

/** Relics are activated one after the other, and strengthen all heroes. One of them comes into battles. */
export default sample((player): Answers => {
  const relics = new Map<number, pbGodWeaponInfo>();
  const growth = new RelicGrowth(player, relics);
  const tasks = player.table('mydb_shenqi_tbl').map((row) => row['激活任务|s'].split('|').map(Number));
  const goalOf = (id: number) => player.row('mydb_chengjiu_tbl', id)!;

  const tell = (...changed: readonly pbGodWeaponInfo[]): void => player.send('3.27', { infos: changed });
  const tellGoals = (what?: string): void => {
    const infos = tasks.flatMap((ids, i) =>
      ids.flatMap((nIndex, bit) => {
        const type = goalOf(nIndex)['目标类型|s'];
        if (what && what !== type) return [];
        return { nIndex, nVal: player.done(type), nLog: ((relics.get(i + 1)?.task ?? 0) >> bit) & 1 };
      }),
    );
    if (infos.length) player.send('9.45', { infos });
  };
  /** What all heroes have of them: it is asked for each, again and again. */
  let attrs = '';
  const strengthen = (): void => {
    attrs = growth.attrs;
    player.allStrengthChanged();
    player.did('relicUp');
  };
  const isActive = (index: number): boolean => relics.get(index)?.task === ACTIVE;

  const claim = (index: number, taskindex: number): number => {
    const goal = goalOf(tasks[index - 1]?.[taskindex]);
    const relic = relics.get(index) ?? { ...fresh, index, task: 0, lev: 0 };
    if (!goal || (index > 1 && !isActive(index - 1))) return CLAIM.LOCKED;
    if ((relic.task >> taskindex) & 1) return CLAIM.CLAIMED;
    if (player.done(goal['目标类型|s']) < goal['完成次数|d']) return CLAIM.UNFINISHED;
    relic.task |= 1 << taskindex;
    relics.set(index, relic.task === ACTIVE ? { ...fresh, index, task: ACTIVE } : relic);
    player.award(goal['奖励|s']);
    tellGoals();
    if (relic.task === ACTIVE) strengthen();
    return 0;
  };

  /** Puts another relic into this one, or takes it out with 0. */
  const fuse = (relic: pbGodWeaponInfo, other: number): number => {
    if (other && (other === relic.index || !isActive(other))) return RESULT.INACTIVE;
    if (relic.lev < growth.fusionLevel) return UNCHANGED;
    if (other && [...relics.values()].some(({ fusionindex, index }) => fusionindex === other && index !== relic.index))
      return FUSED_ELSEWHERE;
    relic.fusionindex = other;
    return 0;
  };

  const reborn = (relic: pbGodWeaponInfo): number => {
    const given = growth.spentOn(relic);
    if (!given && !relic.fusionindex) return UNCHANGED;
    Object.assign(relic, fresh);
    player.award(given);
    return 0;
  };

  const answers = {
    [Grade.LEVEL]: (index: number, relic?: pbGodWeaponInfo) => {
      const thecode = relic ? growth.level(relic) : RESULT.INACTIVE;
      player.send('3.53', { thecode, index, lev: relic?.lev, exp: relic?.exp });
      return thecode;
    },
    [Grade.SKILL]: (index: number, relic?: pbGodWeaponInfo) => {
      const thecode = relic ? growth.skill(relic) : RESULT.INACTIVE;
      player.send('3.54', { thecode, index, skilllev: relic?.skilllev, jllev: relic?.jllev });
      return thecode;
    },
    [Grade.REFINE]: (index: number, relic?: pbGodWeaponInfo) => {
      const thecode = relic ? growth.refine(relic) : RESULT.INACTIVE;
      player.send('3.54', { thecode, index, skilllev: relic?.skilllev, jllev: relic?.jllev });
      return thecode;
    },
    [Grade.EMBLEM]: (index: number, relic?: pbGodWeaponInfo) => {
      const thecode = relic ? growth.emblem(relic) : RESULT.INACTIVE;
      player.send('3.58', { thecode, index, sylev: relic?.sylev });
      return thecode;
    },
    [Grade.REBORN]: (index: number, relic?: pbGodWeaponInfo) => {
      const thecode = relic ? reborn(relic) : RESULT.INACTIVE;
      player.send('3.59', { thecode, index });
      return thecode;
    },
    [Grade.FUSION]: (index: number, relic?: pbGodWeaponInfo, other = 0) => {
      const thecode = relic ? fuse(relic, other) : RESULT.INACTIVE;
      player.send('3.154', { thecode, index, fusionindex: relic?.fusionindex });
      return thecode;
    },
  };

  return {
    opensWith: 33, // 修行
    begin: (level) => {
      const [, count, lev] = beginnings.findLast(([from]) => level >= from) ?? [0, 0, 0];
      if (!count) return;
      for (const index of RELICS.slice(0, count)) relics.set(index, { ...fresh, index, task: ACTIVE, lev });
      player.gain(FIRST);
      strengthen();
    },
    login: () => {
      tell(...relics.values());
      tellGoals();
    },
    did: tellGoals,
    rises: tellGoals,
    adds: () => ({ attrs }),
    calls: (chosen = strongestOf([...relics.values()])) => {
      const relic = relics.get(chosen);
      return relic?.task === ACTIVE ? growth.artsOf(relic) : [];
    },
    '3.50': ({ index, taskindex }) => {
      const thecode = claim(index, taskindex);
      player.send('3.51', { thecode, index, task: relics.get(index)?.task });
    },
    '3.52': ({ gradetype, index, parm1 }) => {
      // The main character's arts grow by the same request.
      if (!RELICS.includes(index as 1)) return;
      const answer = answers[gradetype as keyof typeof answers];
      if (answer?.(index, isActive(index) ? relics.get(index) : undefined, parm1) === 0) strengthen();
    },
  };
});
