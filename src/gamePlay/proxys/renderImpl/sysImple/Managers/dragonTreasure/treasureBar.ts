import type { JuLongBaoZangTpl } from './JuLongBaoZangTpl';

/** How far the bar reaches that runs from `start` through the middles of the boxes, when so much was recharged in this cycle. */
export function filledTo(
  rows: readonly Pick<JuLongBaoZangTpl, 'costMoney'>[],
  middles: readonly number[],
  start: number,
  recharged: number,
): number {
  const last = rows.findLastIndex(({ costMoney }) => recharged >= costMoney);
  if (last < 0) return 0;
  const next = rows[last + 1];
  if (!next) return middles[last] - start;
  const span = next.costMoney - rows[last].costMoney;
  const part = span ? Math.min(1, (recharged - rows[last].costMoney) / span) : 0;
  return middles[last] - start + (middles[last + 1] - middles[last]) * part;
}
