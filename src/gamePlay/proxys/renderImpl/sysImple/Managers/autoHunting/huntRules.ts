/** Seconds for which the yields of a stage are meant. */
export const PERIOD = 60;
const HOUR = 3_600_000;
/** Ms for which rewards gather, without the extra time of the VIP levels. */
export const GATHERING = 8 * HOUR;
/** Ms that a quick hunt brings at once. */
export const QUICK_HUNT = 2 * HOUR;
/** The player's level from which on there are any. */
export const QUICK_HUNT_LEVEL = 15;
/** Seconds after which the chest looks fuller. */
const FULLER = [3600, 4 * 3600];
/** Of quick hunts in a day: free ones, and those by cards. */
export const FREE_HUNTS = 1;
export const CARD_HUNTS = 10;
/** Bonuses are ten-thousandths. */
export const WHOLE = 10_000;
/** Effects of techniques that make hunts bring more. */
export const HuntTechnique = { GOLD: 8, HERO_EXP: 9 } as const;

/** Ms since the hunt began; the server's clock may lie behind. */
export const huntedFor = (starttick: number, now: number): number => Math.max(0, 1000 * (now - starttick));

/** 0 to 2. */
export const chestState = (ms: number): number => FULLER.filter((seconds) => ms / 1000 >= seconds).length;

/** How often the yields of a stage come in that time. */
export const periodsIn = (ms: number): number => Math.ceil(ms / 1000 / PERIOD);

/** Ms that must still be hunted for so much experience; `gathered` have been already. */
export function timeToLearn(exp: number, perPeriod: number, gathered: number): number {
  const periods = Math.ceil(Math.max(exp, 0) / perPeriod);
  return Number.isFinite(periods) ? Math.max(0, 1000 * PERIOD * periods - gathered) : 0;
}
