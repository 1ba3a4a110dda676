/** The pools of the hundred free draws, one a day. */
export const HUNDRED: readonly number[] = [201, 202, 203, 204, 205];
