import type { Cret } from '#src/gamePlay/proxys/logicImpl/materias/Cret';
import { Role } from '#src/gamePlay/proxys/logicImpl/materias/Role';
import type { CombatFieldBase } from '../combat/field/CombatFieldBase';

/** In battles against shared bosses all stand there from the beginning, and only ours show their life. False when there is no place. */
export function standAtOnce({ selfStages, stageDic, tarStages }: CombatFieldBase, cret: Cret): boolean {
  const isOurs = cret instanceof Role;
  const slot = (isOurs ? selfStages : tarStages)[cret.index];
  if (!slot) return false;
  cret.onCombat = true;
  slot.attachCret(cret, !isOurs);
  slot.visible = true;
  stageDic[cret.tmpID] = slot;
  if (!isOurs) slot.showBoss(true);
  return true;
}
