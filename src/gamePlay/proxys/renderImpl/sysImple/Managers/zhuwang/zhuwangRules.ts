/** What "65.1" asks for. */
export const ZhuwangAsk = {
  STATE: 0,
  MATCH: 1,
  FIGHT: 2,
  TEAMS: 3,
  ARTS: 4,
  TASK: 5,
  RANKS: 6,
  RECORDS: 7,
} as const;

/** Refusals of "65.1". */
export const ZhuwangRet = {
  LEVEL: 1,
  NO_TRY: 2,
  RESTS: 3,
  NOBODY: 4,
  EMPTY: 5,
  TWICE: 6,
  NO_ART: 7,
  NOT_DONE: 8,
} as const;

/** Fights of a day, a global parameter. */
export const TRIES = 65548001;
export const MAX_TEAMS = 3;
export const PLACES = 6;
/** Arts that are prepared, and the highest quality that each slot of a team takes. */
export const PREPARED = 8;
export const SLOTS = [3, 3, 4] as const;
/** Heroes below this quality aren't lent. */
export const LENT_QUALITY = 3;

/** What a level of each thing adds to a hero: its field and its column in the tiers. */
const GIFTS = [
  ['jewelLev', '异宝等级|d', '1_300|2_30'],
  ['fairyLev', '仙器等级|d', '1_400|2_40|3_12'],
  ['guildCGSkillLev', '家族常规技能等级|d', '1_160|3_6'],
  ['guildDZSkill1Lev', '家族对战技能1等级|d', '24_4'],
  ['guildDZSkill2Lev', '家族对战技能2等级|d', '22_4'],
  ['godStoneSkill1Lev', '神石技能1等级|d', '1_260'],
  ['godStoneSkill2Lev', '神石技能2等级|d', '2_26'],
  ['godStoneSkill3Lev', '神石技能3等级|d', '3_10'],
  ['godStoneSkill4Lev', '神石技能4等级|d', '8_2'],
  ['fuwenSkillLev', '铭文技能等级|d', '23_4'],
] as const;
type Levels = { readonly [F in (typeof GIFTS)[number][0]]: number };
type Columns = { readonly [C in (typeof GIFTS)[number][1]]: number };

/** What they come to at a tier's levels: "1_900|2_90". */
export const giftsAt = (tier: Levels | Columns): string =>
  GIFTS.flatMap(([field, column, gifts]) => {
    const level = field in tier ? (tier as Levels)[field] : (tier as Columns)[column];
    return level ? gifts.split('|').map((gift) => gift.replace(/\d+$/, (value) => `${Number(value) * level}`)) : [];
  }).join('|');

/** The place in a list of ascending tiers that so many points reach. */
export const tierAt = (bottoms: readonly number[], points: number): number =>
  Math.max(
    0,
    bottoms.findLastIndex((bottom) => bottom <= points),
  );
