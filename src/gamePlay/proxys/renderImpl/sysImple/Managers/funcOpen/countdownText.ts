import { TimerDisMode, TimerServer } from '#game';

/** Ms as hours, minutes and seconds; of more than a day, the seconds tell nothing. */
export const countdownText = (ms: number): string =>
  TimerServer.formatByMiniSec(
    ms < TimerServer.oneDay ? '[hh]:[mm]:[ss]' : TimerDisMode.DISMODE_CHINESE_DAY_HOUR1,
    ms,
    true,
  );
