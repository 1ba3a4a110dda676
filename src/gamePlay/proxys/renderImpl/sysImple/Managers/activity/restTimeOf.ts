import type { stQueryDetailOAInfo_RET } from '#netData';

const DAY = 86_400;

/** Ms that an entry still runs at a server second. */
export const restTimeOf = (
  { begintime, duretime }: Pick<stQueryDetailOAInfo_RET, 'begintime' | 'duretime'>,
  now: number,
): number => 1000 * Math.max(0, begintime + DAY * duretime - now);
