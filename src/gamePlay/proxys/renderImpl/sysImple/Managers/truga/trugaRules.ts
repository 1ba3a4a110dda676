import { ChatType } from '../chat/ChatType';
import { MapActType } from '../Others/MapActType';
import { FightType } from '../video/FightType';
import { OperType } from '../video/OperType';

/** What "31.188" asks for. */
export const TrugaAsk = {
  MAIN: 1,
  REPORTS: 2,
  GUESSES: 3,
  RANK: 4,
  TOP: 5,
  GROUP: 6,
  OWN: 7,
  GUESS: 8,
  CELL: 9,
} as const;

/** Heroes of a line-up. */
export const TEAM = 6;
/** The round stage in which line-ups may change. */
export const PREPARATION = 1;
export const ACT = MapActType.TRUGA;
export const BARRAGE = ChatType.TRUGA_BULLET;
/** The kind of its stored battles. */
export const FIGHTS = FightType.TRUGA;
/** Where a replay leads back to. */
export const ORIGIN = OperType.TRUGA;
