import type { stGodWeaponFeatureInfo } from '#netData';
import type { Answers } from '#sample';
import { sample, tellSkins } from '#sample';
import { RELICS } from './relicRules';

const Result = { MISSING: 2, ACTIVE: 3, TOO_FEW: 4, INACTIVE: 5 } as const;

/** Skins of relics come for an item or by tasks, and some go again. As long as they are there they strengthen all heroes. */
export default sample((player): Answers => {
  const rows = player.table('mydb_shenqipifu_tbl');
  const skins = new Map<number, stGodWeaponFeatureInfo>();
  const tasksOf = (id: number): number[] =>
    (rows.find((row) => row['皮肤ID|d'] === id)?.['激活任务|s'] ?? '').split('|').filter(Boolean).map(Number);
  const owned = rows.flatMap((row) =>
    tasksOf(row['皮肤ID|d']).map((task, bit) => ({ task, bit, skin: row['皮肤ID|d'] })),
  );

  const isActive = ({ nId, nTask }: stGodWeaponFeatureInfo): boolean => nTask === (1 << tasksOf(nId).length) - 1;
  const tell = (): void => tellSkins(player, 'relics', [...skins.values()]);
  const answer = (code: number): void => player.result('3.126', code);
  const changed = (): void => {
    tell();
    player.allStrengthChanged();
  };
  const tellGoals = (what?: string): void => {
    const infos = owned.flatMap(({ bit, skin, task }) => {
      const type = player.row('mydb_chengjiu_tbl', task)!['目标类型|s'];
      if (what && what !== type) return [];
      return { nIndex: task, nVal: player.done(type), nLog: ((skins.get(skin)?.nTask ?? 0) >> bit) & 1 };
    });
    if (infos.length) player.send('9.45', { infos });
  };

  const expire = (): void => {
    const gone = [...skins.values()].filter(({ dwTimesec }) => dwTimesec && dwTimesec <= player.now);
    for (const { nId } of gone) skins.delete(nId);
    if (gone.length) changed();
  };

  return {
    opensWith: 33, // 修行
    login: () => {
      tell();
      tellGoals();
    },
    did: tellGoals,
    rises: tellGoals,
    // Others fight who is away, too.
    newDay: expire,
    passes: expire,
    adds: () => ({
      attrs: [...skins.values()]
        .flatMap((skin) => (isActive(skin) ? player.row('mydb_shenqipifu_tbl', skin.nId)!['附加属性|s'] : []))
        .join('|'),
    }),
    '3.124': ({ nId }) => {
      const row = player.row('mydb_shenqipifu_tbl', nId);
      // The main character's looks are asked for in the same way.
      if (!row) return;
      if (!row['任务类型|d']) return answer(Result.MISSING);
      if (skins.has(nId)) return answer(Result.ACTIVE);
      if (!player.pay(row['激活道具|s'])) return answer(Result.TOO_FEW);
      const dwTimesec = row['激活时间|d'] ? player.now + row['激活时间|d'] : 0;
      skins.set(nId, { nId, dwGwId: 0, nTask: 0, dwTimesec });
      answer(0);
      changed();
    },
    '3.125': ({ nGodWeaponId, nId }) => {
      if (!player.row('mydb_shenqipifu_tbl', nId)) return;
      const skin = skins.get(nId);
      if (!skin || !isActive(skin)) return answer(Result.INACTIVE);
      if (!RELICS.includes(nGodWeaponId as 1)) return;
      for (const other of skins.values()) if (other.dwGwId === nGodWeaponId) other.dwGwId = 0;
      skin.dwGwId = nGodWeaponId;
      answer(0);
      tell();
    },
    '9.44': ({ nIndex }) => {
      const task = owned.find((each) => each.task === nIndex);
      const goal = task && player.row('mydb_chengjiu_tbl', nIndex);
      const skin = task && (skins.get(task.skin) ?? { nId: task.skin, dwGwId: 0, nTask: 0, dwTimesec: 0 });
      if (!goal || !skin || (skin.nTask >> task.bit) & 1) return;
      if (player.done(goal['目标类型|s']) < goal['完成次数|d']) return;
      skin.nTask |= 1 << task.bit;
      skins.set(task.skin, skin);
      player.award(goal['奖励|s']);
      tellGoals();
      if (isActive(skin)) changed();
      else tell();
    },
  };
});
