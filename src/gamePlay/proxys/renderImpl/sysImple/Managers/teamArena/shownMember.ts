import { StrTools } from '#game';
import type { pbTeamRaceMemberInfo } from '#netData';
import { TeamArenaRobotTpl } from './TeamArenaRobotTpl';
import { ROBOT } from './teamRules';

/** Anybody of the team arena: players with the mark of their server, robots out of their rows. */
export function shownMember({
  headFrameId,
  headId,
  lev,
  onlyId,
  playVal,
  scoreVal,
  svrPlantId,
  szName,
}: pbTeamRaceMemberInfo) {
  const isRobot = svrPlantId === ROBOT;
  const row = isRobot ? TeamArenaRobotTpl.queryByID(`${onlyId}`) : null;
  if (!isRobot) {
    const name = StrTools.nameWithZone(szName, `${onlyId}`);
    return { isRobot, name, look: headId, frame: headFrameId, lev, points: playVal, power: Number(scoreVal) };
  }
  return {
    isRobot,
    name: row?.name ?? '',
    look: row?.head ?? 1,
    frame: 0,
    lev: row?.level ?? 0,
    points: row?.point ?? 0,
    power: row?.cp ?? 0,
  };
}
