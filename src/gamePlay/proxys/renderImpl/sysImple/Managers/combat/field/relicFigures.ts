/*
 * Finds the figures of both main characters in a record and how long their entrance takes. The
 * start sequence adds that time to the wait before the first round.
 */
import { ModelConfigTpl } from '#src/game/resource/pattern/resource/templates/ModelConfigTpl';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { ZhuJueWaiXianTpl } from '../../zhujue/ZhuJueWaiXianTpl';
import type { FightRecord } from '../FightRecord';

/** The figure of a side's main character; null when it takes no part. */
export function relicModel(info: FightRecord, isLeft: boolean): number | null {
  const { leftGodweapon, rightGodweapon, leftGodweaponFeature, rightGodweaponFeature } = info;
  const weapon = isLeft ? leftGodweapon : rightGodweapon;
  // A weapon whose values are all 0 or empty counts as none.
  if (!weapon || !Object.values(weapon).some(Boolean)) return null;
  const look = TplTable.getTbl(ZhuJueWaiXianTpl).getTplInfo(isLeft ? leftGodweaponFeature : rightGodweaponFeature);
  return look?.sceneModel || null;
}

/**
 * Sides without a figure drop out, so the list has none, one or two.
 */
export const relicModels = (info: FightRecord): number[] =>
  [true, false].flatMap((isLeft) => relicModel(info, isLeft) ?? []);

/** Ms until the last of them stands ready. */
export const relicEntrance = (info: FightRecord): number =>
  Math.max(
    0,
    ...relicModels(info).map((model) => {
      // Figures with 300 + 200 and 400 + 0 give 500.
      const { start = 0, startDelay = 0 } = ModelConfigTpl.queryByID(model) ?? {};
      return start + startDelay;
    }),
  );
