/** Seconds of the day at which both rains begin, and how long each lasts. */
export interface RainTimes {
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
export const RainBit = { MORNING: 1, EVENING: 2 } as const;

/** Parameters: hour and minute of both beginnings, and the length. */
const AM_HOUR = 642;
const AM_MINUTE = 643;
const PM_HOUR = 644;
const PM_MINUTE = 645;
const LENGTH = 646;

export function rainTimes(setting: (id: number) => number): RainTimes {
  const at = (hour: number, minute: number): number => 3600 * setting(hour) + 60 * setting(minute);
  return { morning: at(AM_HOUR, AM_MINUTE), evening: at(PM_HOUR, PM_MINUTE), lasts: setting(LENGTH) };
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
