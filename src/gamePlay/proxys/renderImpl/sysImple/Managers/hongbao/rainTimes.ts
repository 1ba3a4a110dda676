/** Seconds of the day at which both rains begin, and how long each lasts. */
interface RainTimes {
  readonly morning: number;
  readonly evening: number;
  readonly lasts: number;
}

export interface Rain {
  readonly isOn: boolean;
  /** The rain that falls, or else the next one, is that of the morning. */
  readonly isAm: boolean;
  /** The second of the day at which it ends, or the next one begins; from midnight on it is more than a day has. */
  readonly until: number;
}

export const DAY = 86_400;
/** Bits of what a player has taken part in today. */
const RainBit = { MORNING: 1, EVENING: 2 } as const;

/** Global parameters: hour and minute of both beginnings, and how long each rain lasts. */
const RainSetting = {
  AM_HOUR: 642,
  AM_MINUTE: 643, // 红包雨上午场开始的分钟
  PM_HOUR: 644,
  PM_MINUTE: 645, // 红包雨晚上场开始的分钟
  LENGTH: 646, // 红包雨每场的秒数
} as const;

export function rainTimes(setting: (id: number) => number): RainTimes {
  const at = (hour: number, minute: number): number => 3600 * setting(hour) + 60 * setting(minute);
  return {
    morning: at(RainSetting.AM_HOUR, RainSetting.AM_MINUTE),
    evening: at(RainSetting.PM_HOUR, RainSetting.PM_MINUTE),
    lasts: setting(RainSetting.LENGTH),
  };
}

/** How the sky is at a second of the day. The last second of a rain is dry already. */
export function rainAt(second: number, { evening, lasts, morning }: RainTimes): Rain {
  if (second < morning) return { isOn: false, isAm: true, until: morning };
  if (second < morning + lasts) return { isOn: true, isAm: true, until: morning + lasts };
  if (second < evening) return { isOn: false, isAm: false, until: evening };
  if (second < evening + lasts) return { isOn: true, isAm: false, until: evening + lasts };
  return { isOn: false, isAm: true, until: DAY + morning };
}

export const bitOf = ({ isAm }: Pick<Rain, 'isAm'>): number => (isAm ? RainBit.MORNING : RainBit.EVENING);
