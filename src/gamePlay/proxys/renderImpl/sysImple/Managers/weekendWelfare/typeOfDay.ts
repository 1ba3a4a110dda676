const SUNDAY = 0;
const FRIDAY = 5;

/** 1 to 3 for Friday to Sunday, 0 for all others. Weekdays count from Sunday, 0. */
export const typeOfDay = (weekday: number): number => (weekday === SUNDAY ? 3 : Math.max(0, weekday - FRIDAY + 1));
