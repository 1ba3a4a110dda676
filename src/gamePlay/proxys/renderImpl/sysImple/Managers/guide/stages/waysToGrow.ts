import { CardTool, fromTables, GamePlayTpl, JADE, RDBinder, RDType, SysRef } from '#game';
import { canRank, canRise, fighters, isBadlyDressed } from '../meals';
import { canRiseByStar } from '../risingStar';
import { canCall } from './bell';

/** Lessons in raising heroes. The first one names no guide but the parameter that does. */
const LEVELS = 341; // 战败后的引导
export const RANKS = 1023;
export const STARS = 1027;
export const DRESS = 1025;
/** The last heroes of this one are left to the player. */
const ALL = 1019;
/** To the heroes, who have something to grow by. What to tap there was taught before. */
export const MEALS = [1024, 1035, 1036];
const AGAIN_RANKS = 1054;
const AGAIN_STARS = 1055;
/** Tap by tap. */
const LEVELS_BY_HAND = 1051;
const RANKS_BY_HAND = 1052;
const DRESS_BY_HAND = 1053;
export const BY_HAND = [LEVELS_BY_HAND, RANKS_BY_HAND, DRESS_BY_HAND];
/** To the rewards of the day's tasks: tickets, jade and pills. */
export const TASKS = 1037;
/** To what has gathered in the chest since: heroes grow by it. */
export const CHEST = 1031;
/** Ms of hunting that feed somebody. */
const A_MEAL = 300_000;
/** Where copies of heroes come from, for whoever has no tickets but much jade. */
export const TEN_DRAWS = 1028;

const levels = (): number => GamePlayTpl.queryValueByID(LEVELS);

/** What makes those who fight stronger with what the player has, or brings whom their next star takes. */
export interface WayToGrow {
  /** Teaches it. */
  readonly guide: number;
  /** Says a word to whoever was taught it. */
  readonly again?: number;
  /** For whoever stands among the heroes and does nothing. */
  readonly byHand?: number;
  readonly isOpen: () => boolean;
}

/** The first ones help most. */
export const waysToGrow = fromTables((): readonly WayToGrow[] => [
  { guide: RANKS, again: AGAIN_RANKS, byHand: RANKS_BY_HAND, isOpen: () => fighters().some(canRank) },
  { guide: levels(), again: MEALS[0], byHand: LEVELS_BY_HAND, isOpen: () => fighters().some(canRise) },
  { guide: STARS, again: AGAIN_STARS, byHand: STARS, isOpen: () => CardTool.getCards().some(canRiseByStar) },
  { guide: DRESS, byHand: DRESS_BY_HAND, isOpen: () => fighters().some(isBadlyDressed) },
  { guide: TASKS, isOpen: () => RDBinder.isOn(RDType.DAILY_TASK_TAB_1) },
  { guide: CHEST, isOpen: () => SysRef.adventureManager.gathered >= A_MEAL },
  { guide: TEN_DRAWS, isOpen: () => canCall(JADE, SysRef.summonManager.time) },
]);

/** The guide ends among the heroes, with something left to do. */
export const endsAtHeroes = (guide: number): boolean =>
  [ALL, levels(), RANKS, DRESS, ...MEALS, AGAIN_RANKS, AGAIN_STARS].includes(guide);
