/*
 * Types what is called on managers elsewhere; partnerPanel is optional, so callers must allow for
 * its absence.
 */
import type { ArenaRobotTpl } from '#game';
import { neighboursOf } from '#game';

interface Neighbours {
  readonly goodTips: { openByID(dwBaseId: number): void };
  readonly partnerPanel?: { showRobot(row: ArenaRobotTpl): void };
}

export const neighbours = neighboursOf<Neighbours>();
