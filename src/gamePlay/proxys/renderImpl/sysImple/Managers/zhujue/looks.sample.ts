import type { stGodWeaponFeatureInfo } from '#netData';
import type { Answers } from '#sample';
import { sample, tellSkins } from '#sample';

/** Everybody has the first two. */
const COMMON = [1, 2];
/** Who wears a look: relics, which have skins, count from 1. */
const KEEPER = 100;

/** The main character has looks, wears one, and strengthens all heroes by each. */
export default sample((player): Answers => {
  const looks = new Map<number, stGodWeaponFeatureInfo>();
  const own = (nId: number): void => void looks.set(nId, { nId, dwGwId: 0, nTask: 0, dwTimesec: 0 });
  for (const id of COMMON) own(id);
  // At first it looks like the man or the woman of the role.
  looks.get(COMMON.includes(player.look) ? player.look : COMMON[0])!.dwGwId = KEEPER;
  const tell = (): void => tellSkins(player, 'looks', [...looks.values()]);
  return {
    opensWith: 33, // 修行
    login: tell,
    adds: () => ({
      attrs: [...looks.keys()]
        .flatMap((id) => player.row('mydb_huashenwaixian_tbl', id)?.['基础属性|s'] || [])
        .join('|'),
    }),
    casts: () => ({ look: [...looks.values()].find(({ dwGwId }) => dwGwId)!.nId }),
    '3.124': ({ nId }) => {
      const price = player.row('mydb_huashenwaixian_tbl', nId)?.['激活道具ID|s'];
      if (!price || looks.has(nId) || !player.pay(price)) return;
      own(nId);
      player.allStrengthChanged();
      tell();
    },
    '3.125': ({ nId }) => {
      const chosen = looks.get(nId);
      if (!chosen) return;
      for (const look of looks.values()) look.dwGwId = look === chosen ? KEEPER : 0;
      tell();
    },
  };
});
