import { HExpdStageType } from './HExpdStageType';

export interface Stage {
  readonly nType: number;
  readonly nState: number;
}
/** The levels of a floor, the lowest first. */
export type Levels = readonly { readonly info: readonly Stage[] }[];

/** What `nState` says. */
export const StageState = { UNTOUCHED: 0, BEGUN: 1, DONE: 2 } as const;
/** The level that heroes need. */
export const LEAST_LEVEL = 30;
export const FLOORS = 3;
/** The row of global parameters that names the item which revives all. */
export const REVIVAL_ITEM = 145; // 英雄远行复活英雄的道具
/** Days from one beginning to the next. */
export const MARCH_ROUND = 2;

export const isFight = (type: number): boolean =>
  type === HExpdStageType.MOB || type === HExpdStageType.ELITE || type === HExpdStageType.BOSS;

/** Where the player is: the level counts from 1, its stages from 0. */
export function positionIn(levels: Levels): { readonly lev: number; readonly pos: number } {
  const lev = levels.findLastIndex(({ info }) => info.some(({ nState }) => nState !== StageState.UNTOUCHED));
  return { lev: lev + 1, pos: levels[lev]?.info.findLastIndex(({ nState }) => nState !== StageState.UNTOUCHED) ?? 0 };
}

/** The player is there, or can go there: one level up, once nobody bars the way. */
export function canMove(levels: Levels, lev: number, pos: number): boolean {
  const here = positionIn(levels);
  const stage = levels[lev - 1]?.info[pos];
  const own = levels[here.lev - 1]?.info[here.pos];
  if (!stage || !own || stage.nType === HExpdStageType.ABANDONED) return false;
  if (lev === here.lev) return pos === here.pos;
  return lev === here.lev + 1 && !(isFight(own.nType) && own.nState === StageState.BEGUN);
}
