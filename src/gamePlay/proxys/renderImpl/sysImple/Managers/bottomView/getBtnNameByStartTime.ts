/*
 * Picks an icon name by ordered checks, so a named icon wins even when openDay is 999, and 'h0'
 * wins over any openDay below that.
 */
import type { ActivityMainTpl } from '../activity/ActivityMainTpl';

const NEVER = 999;

/** The main icon that an activity belongs to; '' is none. */
export function getBtnNameByStartTime(
  row: Pick<ActivityMainTpl, 'belongBtnName' | 'openDay' | 'startTime'> | null,
): string {
  if (!row) return '';
  const { belongBtnName, openDay, startTime } = row;
  if (belongBtnName) return belongBtnName;
  if (openDay >= NEVER || (!startTime && openDay < 0)) return '';
  if (startTime === 'h0') return 'btnHefu';
  return startTime || openDay ? 'btnLimit' : 'btnNewRank';
}
