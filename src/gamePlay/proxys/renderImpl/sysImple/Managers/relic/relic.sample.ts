import type { pbGodWeaponInfo } from '#netData';
import type { Answers } from '#sample';
import { sample } from '#sample';
import { RelicTasks } from './deeds/RelicTasks';
import { FRESH_RELIC, RelicGrowth } from './RelicGrowth';
import { ACTIVE, Grade, RELICS } from './relicRules';

const INACTIVE = 1;
/** How many relics ring for somebody who begins at a level, and how high they are. */
const beginnings = [
  [30, 1, 5],
  [50, 2, 15],
] as const;
const FIRST = '664200_200|664201_60|664202_60';

/** Relics are activated one after the other, and strengthen all heroes. One of them comes into battles. */
export default sample((player): Answers => {
  const relics = new Map<number, pbGodWeaponInfo>();
  const growth = new RelicGrowth(player, relics);
  const tasks = new RelicTasks(player, relics);
  /** What all heroes have of them: it is asked for each, again and again. */
  let attrs = '';
  let loudest = 0;
  const strengthen = (): void => {
    attrs = growth.attrs;
    loudest = growth.loudest;
    player.allStrengthChanged();
    player.did('relicUp');
  };
  const activeOne = (index: number): pbGodWeaponInfo | undefined => {
    const relic = relics.get(index);
    return relic?.task === ACTIVE ? relic : undefined;
  };

  const grow = (grade: number, relic: pbGodWeaponInfo, other: number): number => {
    if (grade === Grade.LEVEL) return growth.level(relic);
    if (grade === Grade.SKILL) return growth.skill(relic);
    if (grade === Grade.REFINE) return growth.refine(relic);
    if (grade === Grade.EMBLEM) return growth.emblem(relic);
    return grade === Grade.REBORN ? growth.reborn(relic) : growth.fuse(relic, other);
  };
  const answer = (grade: number, thecode: number, index: number, relic?: pbGodWeaponInfo): void => {
    if (grade === Grade.LEVEL) player.send('3.53', { thecode, index, lev: relic?.lev, exp: relic?.exp });
    else if (grade === Grade.SKILL || grade === Grade.REFINE)
      player.send('3.54', { thecode, index, skilllev: relic?.skilllev, jllev: relic?.jllev });
    else if (grade === Grade.EMBLEM) player.send('3.58', { thecode, index, sylev: relic?.sylev });
    else if (grade === Grade.REBORN) player.send('3.59', { thecode, index });
    else player.send('3.154', { thecode, index, fusionindex: relic?.fusionindex });
  };

  return {
    opensWith: 33, // 修行
    begin: (level) => {
      const [, count, lev] = beginnings.findLast(([from]) => level >= from) ?? [0, 0, 0];
      if (!count) return;
      for (const index of RELICS.slice(0, count)) relics.set(index, { ...FRESH_RELIC, index, task: ACTIVE, lev });
      player.gain(FIRST);
      strengthen();
    },
    login: () => {
      player.send('3.27', { infos: [...relics.values()] });
      tasks.tell();
    },
    did: (what) => tasks.tell(what),
    rises: (what) => tasks.tell(what),
    adds: () => ({ attrs }),
    calls: (chosen = loudest) => {
      const relic = activeOne(chosen);
      return relic ? growth.artsOf(relic) : [];
    },
    '3.50': ({ index, taskindex }) => {
      const thecode = tasks.claim(index, taskindex);
      if (!thecode && activeOne(index)) strengthen();
      player.send('3.51', { thecode, index, task: relics.get(index)?.task });
    },
    '3.52': ({ gradetype, index, parm1 }) => {
      // The main character's arts grow by the same request.
      if (!RELICS.includes(index as 1) || !Object.values<number>(Grade).includes(gradetype)) return;
      const relic = activeOne(index);
      const thecode = relic ? grow(gradetype, relic, parm1) : INACTIVE;
      answer(gradetype, thecode, index, relic);
      if (!thecode) strengthen();
    },
  };
});
