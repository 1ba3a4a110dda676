import { ChatType } from '../chat/ChatType';
import { MapActType } from '../Others/MapActType';

/** The function that opens it. */
export const FUNCTION = 31;
/** The channel of its barrage. */
export const BARRAGE = ChatType.CHAPION_BULLET;
export const ACT = MapActType.CHAPIONSHIP;
/** Of `CardFormatType`. */
export const TEAM = 2;
/** Two rounds a day for six days: the selection, the last 32 and the last 4. */
export const STAGES: readonly number[] = [7, 3, 2];
/** What bets are paid with. */
export const BET_COIN = 701007;
/** Global parameters: points of a victory, what a bet brings in ten-thousandths, the most of a bet, and gold for worship. */
export const Setting = { POINTS: 88, ODDS: 100, MOST_BET: 417, WORSHIP: 489 } as const;
/** Of the wins in "16.58": the fight before, and the one that is on. */
export const UpdateType = { LAST: 0, UPDATE: 1 } as const;
/** Nobody knows yet who wins. */
export const OPEN = 2;
