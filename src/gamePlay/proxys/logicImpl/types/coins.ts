/** The items that most costs and rewards consist of: 灵贝, 鸣玉, 修为, 情谊 and 灵露. */
export const GOLD = 701001;
export const JADE = 701002;
export const ROLE_EXPERIENCE = 701003;
export const FRIENDSHIP = 701004;
export const HERO_EXPERIENCE = 701013;
/** What heroes are called with: 素帖, 鸣钟帖 and 仙缘帖. */
export const PLAIN_TICKET = 209101;
export const TICKET = 209102;
export const RARE_TICKET = 209103;

/** Currencies go by number, too. `WealthType` has them all. */
export const Coin = { GOLD: 1, JADE: 2 } as const;
