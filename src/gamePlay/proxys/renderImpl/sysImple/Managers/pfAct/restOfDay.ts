import { ServerDate } from '#game';

const DAY = 86_400_000;

/** Ms until the server's next midnight, or the one so many days after that. */
export const restOfDay = (now: number, days = 0): number =>
  new ServerDate(now).startOfDay().ms + (1 + days) * DAY - now;
