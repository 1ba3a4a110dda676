import { neighboursOf } from '#game';
import type { ArenaRobotTpl } from './ArenaRobotTpl';

interface Neighbours {
  readonly goodTips: { openByID(dwBaseId: number): void };
  readonly partnerPanel?: { showRobot(row: ArenaRobotTpl): void };
}

export const neighbours = neighboursOf<Neighbours>();
