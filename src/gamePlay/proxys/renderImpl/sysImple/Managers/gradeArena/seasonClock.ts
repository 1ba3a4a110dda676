import { RTTool, StrTools, Texts, Time, TimerServer } from '#game';

/** Then the rest of a season is counted down. */
const TWO_DAYS = 172_800_000;
const COLOUR = '#3bbf98';
const COUNTED = 1660; // 第&0&赛季
const FROM = '[mo]月[dd]日[hh]时-';
const TO = '[mo]月[dd]日24时';

/** "第3赛季 12月21日00时-12月26日24时"; null in the last two days, which are counted down. */
export function seasonSpan(season: number, begin: number, end: number, now: number): string | null {
  if (end - now <= TWO_DAYS) return null;
  const span = TimerServer.formatByMiniSec(FROM, begin) + TimerServer.formatByMiniSec(TO, end - 1);
  return `${StrTools.getLocalText(Texts.SEASON, [season || 1])}　${RTTool.cStr(span, COLOUR)}`;
}

/** What is left of a season, or that it is over. */
export const seasonRest = (season: number, rest: number, text: string): string =>
  StrTools.getLocalText(COUNTED, [season || 1]) +
  RTTool.cStr(rest > 0 ? text : StrTools.getLocalText(Texts.OVER), COLOUR);

/** Ms for which the server's clock may be behind. */
const BEHIND = 10_000;

/** Ms until a server second; 0 when that is long past. Whoever asks what comes then waits a little longer. */
export function restUntil(second: number): number {
  const rest = 1000 * second - Time.nowMs;
  return rest < -BEHIND ? 0 : Math.max(1000, rest);
}
