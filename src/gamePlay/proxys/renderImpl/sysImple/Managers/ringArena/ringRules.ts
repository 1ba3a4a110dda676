/** Global parameter: the ticket for further challenges. */
export const TICKET = 22;
/** Global parameter: free challenges a day. */
export const FREE = 176;
export const THUMBS = 182; // 跨泽擂台每日点赞次数
/** Line-ups that attack, in the order of the fights. */
export const ATTACK = [7, 8, 9] as const;
/** Line-ups that defend, in the order of the fights. */
export const DEFENCE = [4, 5, 6] as const;
/** What the second and the third prize card cost; the first one is free. */
const ROLL_PRICES = [0, 20, 50] as const;
export const rollPrice = (state: number): number => ROLL_PRICES[[0, 1, 2].filter((i) => (state >> i) & 1).length] ?? 0;
