import { ChatType } from '../chat/ChatType';
import { MapActType } from '../Others/MapActType';
import { FightType } from '../video/FightType';
import { OperType } from '../video/OperType';

/** The function that opens it. */
export const FUNCTION = 90;
/** The channel of its barrage. */
export const BARRAGE = ChatType.CS_CHAPION_BULLET;
export const ACT = MapActType.CS_CHAPION;
/** Of `CardFormatType`. */
export const TEAM = 13;
/** Kind of its stored battles. */
export const FIGHTS = FightType.CS_CHAPION;
/** Where a replay leads back to. */
export const ORIGIN = OperType.CS_CHAPION;
/** Global parameters: points of a victory in the selection, what a bet brings in ten-thousandths, the most of a bet, and gold for worship. */
export const Setting = { POINTS: 585, ODDS: 100, MOST_BET: 417, WORSHIP: 489 } as const;

/** What "31.95" asks for. */
export const CsQuery = {
  ET_MAIN: 1,
  ET_MYLOG: 2,
  ET_MYGUESS: 3,
  ET_RANK: 4,
  ET_TOP: 5,
  ET_GROUP: 6,
  ET_ADVERSARY: 7,
  ET_GUESS: 8,
  ET_CELLDETAIL: 9,
  ET_FIGHTRECORD: 10,
  ET_VIEW: 11,
} as const;

/** What "31.117" tells. */
export const CsNotice = { ET_NONE: 0, ET_OPEN: 1, ET_GUESS: 2, ET_PREPARE: 3 } as const;

/** Results of "31.97". */
export const CsWorship = { ER_NONE: 0, ER_SUCC: 1, ER_TAR: 2, ER_DONE: 3 } as const;
