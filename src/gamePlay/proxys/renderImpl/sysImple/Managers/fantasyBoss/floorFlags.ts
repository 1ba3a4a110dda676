/** What the server says of a floor: its additional rewards were bought, its boss was beaten. */
export const FloorFlag = { BOUGHT: 1, KILLED: 2 } as const;

export const has = (flags: number, flag: number): boolean => (flags & flag) !== 0;
