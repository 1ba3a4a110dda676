import { MyLogicData, TimerDisMode, TimerServer } from '#game';
import type { StageNode } from './StageNode';

const DAY = 86_400;

/** How long the player waits for a stage's chapter. */
export function untilOpen({ begintime, tpl }: Pick<StageNode, 'begintime' | 'tpl'>): string {
  const rest = Math.max(0, begintime + DAY * tpl.openDay - MyLogicData.data.srvSysSec);
  const { DISMODE_CHINESE_DAY_HOUR1, DISMODE_CHINESE_HOUR_MM5 } = TimerDisMode;
  return TimerServer.formatByMiniSec(
    rest >= DAY ? DISMODE_CHINESE_DAY_HOUR1 : DISMODE_CHINESE_HOUR_MM5,
    rest * 1000,
    true,
  );
}
