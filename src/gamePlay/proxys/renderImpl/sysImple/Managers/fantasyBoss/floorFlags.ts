/** What the server says of a floor: its additional rewards were bought, its boss was beaten. */
export const BOUGHT = 1;
export const KILLED = 2;

export const has = (flags: number, flag: number): boolean => (flags & flag) !== 0;
