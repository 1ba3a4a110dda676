/** The token that pays a dig, and what one costs in jade without it. */
export const DIG_TOKEN = 640160;
export const DIG_PRICE = 100;
/** The setting for how many a day can be paid so. */
export const DAILY_CAP = 577;
/** Number of this hunt among the hunts. */
export const TOMB = 1;
