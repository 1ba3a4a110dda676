import { MapActType } from '../../Others/MapActType';
import type { FightRecord } from '../FightRecord';
import { CombatStatisticsPanel } from '../statistics/CombatStatisticsPanel';
import { neighbours } from './neighbours';

/** The damage that a mode counts, as its victory shows it; null for modes that don't. */
export function totalDamage(mapActType: number, record: FightRecord | null): number | null {
  if (mapActType === MapActType.CLANSECRET) return neighbours.clanSecret?.getDmg() ?? 0;
  if (!record) return null;
  switch (mapActType) {
    case MapActType.WORLD_BOSS:
    case MapActType.CS_BOSS:
      return CombatStatisticsPanel.getMe().getTotalDmg(record);
    case MapActType.NYCSBOSSRANK:
      return neighbours.newCardFrame?.nyCSBoss?._dmg ?? 0;
    case MapActType.NIAN_MONSTER:
      return neighbours.nianMonsterManager?.nianMonsterAct?.getOneDamage() ?? 0;
    case MapActType.FURUINIANSHOU:
      return neighbours.fuRuiNianShouManager?._fuRuiNianShouAct.getOneDamage() ?? 0;
    default:
      // Whoever falls before a boss of many players has hurt it all the same.
      return record.win === false ? CombatStatisticsPanel.getMe().getTotalDmg(record) : null;
  }
}
