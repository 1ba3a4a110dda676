/** Global parameters: the ticket for further challenges, free ones a day, and thumbs-up to give a day. */
export const TICKET = 22;
export const FREE = 176;
export const THUMBS = 182; // 跨泽擂台每日点赞次数
/** Line-ups that attack and that defend, in the order of the fights. */
export const ATTACK = [7, 8, 9] as const;
export const DEFENCE = [4, 5, 6] as const;
/** What the second and the third prize card cost; the first one is free. */
export const ROLL_PRICES = [0, 20, 50] as const;
export const rollPrice = (state: number): number => ROLL_PRICES[[0, 1, 2].filter((i) => (state >> i) & 1).length] ?? 0;
