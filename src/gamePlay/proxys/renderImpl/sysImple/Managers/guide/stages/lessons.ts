import { AutoHuntingTpl, CardTool, FuncOpenTpl, GamePlayTpl, SysRef, TICKET } from '#game';
import { canRank, canRise, fighters, isBadlyDressed } from '../meals';
import { canRiseByStar } from '../risingStar';
import { canCall, DRAW, LATE_DRAWS, SECOND_DRAW } from './bell';
import { DRESS, MEALS, RANKS } from './waysToGrow';

/** The parameter that names the guide of new players. */
const FIRST_GUIDE = 1389; // 新玩家的第一个引导
/** What is said at the first draw: who has drawn alone needs no guide there. */
const DRAWN = 1000;
const FIRST_GEAR = 1006;
const QUICK_HUNT = 1013;
const MAIN_TASK = 1038;
const RANK_TASKS = 1056;
/** To what stages have brought. */
const GIFTS = [1020, 1032, 1033, 1034];
/** To heroes outside the line-up: some take a place in it once they have risen, the others feed the next stars. */
export const BENCH = 1040;
/** To the battle arrays, and what is said there. */
const ARRAYS = 1041;
const AT_ARRAYS = 3023;
/** Stages whose lessons still come after the next victories. */
const REMEMBERED = 4;

const isSeen = (guide: number): boolean => SysRef.guideManager.isSeen(guide);
const canGrow = (): boolean => fighters().some((card) => canRank(card) || canRise(card));
const hasGift = (): boolean => SysRef.huntHeadManager.hasGift;

/** What lessons need: something to take, to wear or to spend, or somebody who hasn't found it alone. */
const needs: Readonly<Record<number, (() => boolean) | undefined>> = {
  [DRAW]: () => !isSeen(DRAWN),
  [SECOND_DRAW]: () => canCall(TICKET),
  [LATE_DRAWS]: () => canCall(TICKET),
  [FIRST_GEAR]: () => fighters().some(isBadlyDressed),
  [QUICK_HUNT]: () => isOpen(QUICK_HUNT) && SysRef.quickHuntManager.restFreeChance > 0,
  [MAIN_TASK]: () => SysRef.mainTaskManager.isDone,
  [RANK_TASKS]: () => isOpen(RANK_TASKS) && SysRef.jueweiManager.hasDone,
  [RANKS]: () => fighters().some(canRank),
  [DRESS]: () => fighters().some(isBadlyDressed),
  [BENCH]: () => CardTool.getCards().some(canRiseByStar),
  [ARRAYS]: () => !isSeen(AT_ARRAYS),
  ...Object.fromEntries(GIFTS.map((guide) => [guide, hasGift])),
  ...Object.fromEntries(MEALS.map((guide) => [guide, canGrow])),
};

/** By the stages cleared; 0 is none. */
export const lessonAfter = (cleared: number): number =>
  cleared ? (AutoHuntingTpl.queryByID(cleared)?.finishGuideID ?? 0) : GamePlayTpl.queryValueByID(FIRST_GUIDE);

/**
 * What the last stages have to teach, and the player hasn't seen; 0 is nothing. Who fights on at once sees the oldest
 * lesson first: each speaks of what the one before it brought.
 */
export function nextLesson(cleared: number): number {
  const oldest = cleared ? Math.max(cleared - REMEMBERED + 1, 1) : 0;
  for (let stage = oldest; stage <= cleared; stage++) {
    const lesson = lessonAfter(stage);
    if (lesson && !isSeen(lesson) && (needs[lesson]?.() ?? isOpen(lesson))) return lesson;
  }
  return 0;
}

/** What it tells of has opened. */
function isOpen(guide: number): boolean {
  const row = FuncOpenTpl.getAll().find(({ idAfterOpen }) => idAfterOpen === guide);
  return !row || SysRef.funcopenManager.sysAvailable(row.funcID);
}
