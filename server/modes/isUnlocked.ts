import { closedBy } from '../../src/gamePlay/proxys/renderImpl/sysImple/Managers/funcOpen/openRules';
import type { Player } from '../sample';

/** Whether a function is open to the player, as their client counts it. */
export function isUnlocked(player: Player, id: number): boolean {
  const row = player.row('mydb_FunctionOpen_tbl', id);
  if (!row) return true;
  const gate = {
    openSoon: row['敬请期待|d'],
    daysOpen: row['开服天数|d'],
    reqVip: row['VIP开启等级|d'],
    needPass: 0,
    dwOpenLevel: row['开启等级|d'],
    worldLev: 0,
    maxStar: row['历史最高英雄星级|d'],
    reqCp: 0,
  };
  const { level, power, serverDay: day, vip } = player;
  const star = player.done('heroStar');
  return !closedBy(gate, { level, vip: vip.level, stage: 0, day, worldLev: 0, star, power });
}
