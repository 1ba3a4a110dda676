/** 0 is left, 1 is right; anything else is no result. */
export const isDecided = (winside: number): boolean => winside === 0 || winside === 1;
