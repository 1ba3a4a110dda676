import { TimerDisMode } from '#game';

const DAY = 86_400_000;
const HOUR = 3_600_000;
const MINUTE = 60_000;

/** A duration in the brackets of a format. Hours hold the days, too, and are never cut at 24. */
export function formatByDate(format: string, ms: number): string {
  const days = Math.floor(ms / DAY);
  const values: readonly (readonly [token: string, value: number])[] = [
    ['day', days],
    ['dd', days],
    ['hh', Math.floor(ms / HOUR)],
    ['h', Math.floor(ms / HOUR)],
    ['mm', Math.floor((ms % HOUR) / MINUTE)],
    ['m', Math.floor((ms % HOUR) / MINUTE)],
    ['ss', Math.floor((ms % MINUTE) / 1000)],
    ['s', Math.floor((ms % MINUTE) / 1000)],
  ];
  return values.reduce(
    (text, [token, value]) => text.replaceAll(`[${token}]`, `${value}`.padStart(token.length === 2 ? 2 : 1, '0')),
    format,
  );
}

/** In hours and minutes. */
export function switchChineseTime(ms: number): string {
  const { DISMODE_CHINESE_HOUR2, DISMODE_CHINESE_HOUR_MM6, DISMODE_CHINESE_MM3 } = TimerDisMode;
  if (ms < HOUR) return formatByDate(DISMODE_CHINESE_MM3, ms);
  return formatByDate(ms % HOUR ? DISMODE_CHINESE_HOUR_MM6 : DISMODE_CHINESE_HOUR2, ms);
}
