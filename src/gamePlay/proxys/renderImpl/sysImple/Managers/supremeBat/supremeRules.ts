import { MapActType } from '../Others/MapActType';

/** The function that opens it. */
export const FUNCTION = 198;
export const ACT = MapActType.CAMP_SUPREME;
/** The line-up that fights. */
export const TEAM = 30;
/** Its days (0 is Sunday), and the hour at which it begins. */
export const WEEKDAYS: readonly number[] = [1, 3, 5];
export const BEGIN_HOUR = 21;
/** Camps that have a supreme. */
export const CAMPS: readonly number[] = [0, 1, 2, 4, 5];

export const Stage = { WAIT: 0, TRIAL: 1, TOP_8: 2, SEMI_FINAL: 3, FINAL: 4 } as const;
export const RoundStatus = { GUESS: 1, FIGHT: 2, WAIT: 3 } as const;
/** Whether players can sign up. */
export const OpenStatus = { CLOSED: 0, OPEN: 1, SIGNED: 2, RUNS: 3 } as const;
export const FightStatus = { OPEN: 0, LEFT: 1, RIGHT: 2, ABNORMAL: 3 } as const;

/** What "32.24" asks for. */
export const SupremeAsk = {
  MainUI: 0,
  Application: 1,
  Guess: 2,
  Rank: 3,
  MyAllFight: 4,
  BattleMap: 5,
  SupremeInfo: 6,
  LeaveUI: 8,
  GuessHistory: 9,
  CheckApplication: 10,
} as const;
export const SupremeRet = {
  ERR_Success: 0,
  ERR_InvalidParam: 1,
  ERR_HadApplication: 2,
  ERR_InValidOperate: 3,
  ERR_NoGuess: 4,
} as const;
