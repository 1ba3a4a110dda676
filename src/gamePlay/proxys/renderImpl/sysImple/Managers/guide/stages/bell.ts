import { CardTool, MyLogicData, PLAIN_TICKET, QueryTools, SysRef, TICKET } from '#game';

/** Guides to the first draws. */
export const DRAW = 1002;
export const SECOND_DRAW = 1021;
/** With what later stages have brought. */
export const LATE_DRAWS = 1030;
/** A single one for whoever has been taught. */
const DRAW_AGAIN = 1057;
/** One more, for whoever stands at a bell that rings for tickets, or for free. */
const DRAW_MORE = 1022;
/** Ten at once, there and from wherever the player is. */
const TEN_MORE = 1048;
const TEN_TICKETS = 1050;
const TEN = 10;
/** To the bell that plain tickets ring. */
const NEAR_DRAWS = 1029;
/** From a bell that nothing rings any more to the one that the tickets are for. */
export const OTHER_BELL = 1049;
/** Whoever has seen one of them has rung. */
export const DRAWS = [DRAW, SECOND_DRAW, LATE_DRAWS, DRAW_AGAIN, DRAW_MORE, TEN_MORE, TEN_TICKETS, NEAR_DRAWS];

/** The player can pay, and has room for whoever comes. */
export const canCall = (item: number, price = 1): boolean =>
  QueryTools.getItemCountByID(item) >= price && CardTool.getCards().length < MyLogicData.data.BagSize;

/** From wherever the player is; 0 without tickets. */
export function guideToBell(): number {
  if (canCall(TICKET, TEN)) return TEN_TICKETS;
  if (canCall(TICKET)) return SysRef.guideManager.isSeen(DRAW) ? DRAW_AGAIN : DRAW;
  return canCall(PLAIN_TICKET) ? NEAR_DRAWS : 0;
}

/** For whoever stands at one of the bells; 0 without tickets, unless this one rings for free. */
export function guideAtBell(): number {
  const { isFar, isNear, ringsFree } = SysRef.summonManager;
  const isPlain = canCall(PLAIN_TICKET);
  if (isNear && isPlain) return DRAW_MORE;
  if (!canCall(TICKET)) return isPlain ? NEAR_DRAWS : ringsFree ? DRAW_MORE : 0;
  if (!isFar) return OTHER_BELL;
  return canCall(TICKET, TEN) ? TEN_MORE : DRAW_MORE;
}
