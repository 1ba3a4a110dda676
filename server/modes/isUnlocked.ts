import { closedBy } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/funcOpen/openRules';
import type { Player } from '../Player';
import { worldLevelOf } from '../players/worldLevelOf';

/** Whether a function is open to the player, as their client counts it. */
export function isUnlocked(player: Player, id: number): boolean {
  const row = player.row('mydb_FunctionOpen_tbl', id);
  if (!row) return true;
  const gate = {
    openSoon: row['敬请期待|d'],
    daysOpen: row['开服天数|d'],
    reqVip: row['VIP开启等级|d'],
    needPass: row['需通过关卡|d'],
    dwOpenLevel: row['开启等级|d'],
    worldLev: row['世界等级|d'],
    maxStar: row['历史最高英雄星级|d'],
    reqCp: row['开启战斗力|d'],
  };
  const { level, power, serverDay: day, vip } = player;
  const reached = {
    level,
    vip: vip.level,
    stage: player.done('stagePass') + 1,
    day,
    worldLev: worldLevelOf(player),
    star: player.done('heroStar'),
    power,
  };
  return !closedBy(gate, reached);
}
